import { authorizeByCode } from "@/platform/authorizationCode";
import type { OAuthRequest } from "@/platform/oauth";

/** Petra's way through the page of the partner bank, for `device.oauth.authorize`. */
export const signOnAsPetra = (request: OAuthRequest) =>
  authorizeByCode(request, async (address) => {
    const page = new URL(address.replace("https:", "http:").replace("/authorize", "/signed-on"));
    page.searchParams.set("customer", "petra@household.example");
    return (await fetch(page.href, { redirect: "manual" })).headers.get("location") ?? "";
  });
