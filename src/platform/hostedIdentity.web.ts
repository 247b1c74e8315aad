import { buildSettings } from "@/platform/buildSettings";
import { http } from "@/platform/http";
import type { IdentityClient, WebSignOn } from "./hostedIdentity";
import { scripted } from "./scripting/scripted";

/** The local back end vouches for the address that was typed: a browser can't play the service's own domain. */
export const identityService = scripted("hostedIdentity", {
  async authorize({ email }: WebSignOn): Promise<{ idToken: string }> {
    const query = new URLSearchParams({ email });
    const answer = await http.request(`https://${buildSettings.LOCAL_BACK_END}/control/identity-token?${query}`);
    if (answer.status !== 200) throw new Error("The identity service refused the sign-on");
    return (await answer.json()) as { idToken: string };
  },
  async clearSession() {},
});

export const hostedIdentity = (_domain: string, _clientId: string): IdentityClient => ({
  authorize: (options) => identityService.authorize(options),
  clearSession: () => identityService.clearSession(),
});
