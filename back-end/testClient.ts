import { readBuildSettings } from "../build-settings";
import { codes, password } from "./seed/accounts";
import type { BackEnd } from "./server";

const { CLIENT_ID, CLIENT_SECRET } = readBuildSettings({}, {}) as Record<string, string>;

export interface Answer {
  status: number;
  // biome-ignore lint/suspicious/noExplicitAny: a test reads what it expects, and fails where that is missing.
  body: any;
}

async function read(response: Response): Promise<Answer> {
  const content = await response.text();
  return { status: response.status, body: content && JSON.parse(content) };
}

/** Speaks to the back end as the app does, in as few words as a test should need. */
export function testClient({ url }: Pick<BackEnd, "url">) {
  const post = (path: string, body: unknown, headers = {}) =>
    fetch(`${url}${path}`, {
      method: "POST",
      headers: { "Content-Type": "application/json", ...headers },
      body: JSON.stringify(body),
    }).then(read);

  const grant = (fields: Record<string, string>) =>
    fetch(`${url}/identity/connect/token`, {
      method: "POST",
      headers: { "Content-Type": "application/x-www-form-urlencoded" },
      body: new URLSearchParams({
        client_id: CLIENT_ID ?? "",
        client_secret: CLIENT_SECRET ?? "",
        scope: "openid profile offline_access email",
        ...fields,
      }).toString(),
    }).then(read);

  /** With the gateway's calls of one session; a route that takes no body is given none. */
  const gateway =
    (accessToken: string) =>
    (endpoint: string, ...body: [] | [unknown]) =>
      post(
        "/MobileBusinessAPI/api/v1/MobileApi/ProcessRequest/",
        { endpoint, body: body[0] },
        { Authorization: `Bearer ${accessToken}` },
      );

  const signIn = async (name: string) => {
    const { body } = await grant({ grant_type: "password", username: `${name}@household.example`, password });
    return gateway(body.access_token);
  };

  return { url, post, grant, gateway, signIn, codes };
}
