import { type AuthorizationRequest, type AuthorizationResult, authorizeByCode } from "./authorizationCode";
import { chrome, systemBrowser } from "./signOnBrowser";

export interface OAuthRequest extends AuthorizationRequest {
  /** Another browser than the system's own page (iOS). */
  iosCustomBrowser?: "chrome" | "safari";
}

export interface OAuth {
  /** Fails when the user closes the page or the service refuses. */
  authorize(request: OAuthRequest): Promise<AuthorizationResult>;
}

export const oauth: OAuth = {
  authorize: (request) =>
    authorizeByCode(request, request.iosCustomBrowser === "chrome" ? chrome : systemBrowser({ isPrivate: false })),
};
