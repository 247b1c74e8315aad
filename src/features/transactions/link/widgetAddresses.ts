/** Hermes and the browsers take the addresses of an app's own scheme apart differently. */
function partsOf(address: string) {
  const [, scheme = "", place = "", query = ""] = /^([a-z][\w.+-]*):\/*([^?#]*)(?:\?([^#]*))?/i.exec(address) ?? [];
  return { scheme: scheme.toLowerCase(), place: place.replace(/\/$/, ""), query: new URLSearchParams(query) };
}

/** Whatever their queries and fragments. */
export function isSamePage(address: string, other: string) {
  const [first, second] = [partsOf(address), partsOf(other)];
  return first.scheme === second.scheme && first.place === second.place;
}

/** The widget talks by going to "scheme://connect/stepChange?metadata={…}". Anything else gives nothing. */
export function readWidgetMessage(address: string, messageScheme: string) {
  const { scheme, place, query } = partsOf(address);
  if (scheme !== (messageScheme || "mx")) return undefined;
  try {
    const metadata: Record<string, unknown> = { ...JSON.parse(query.get("metadata") ?? "{}") };
    return { type: place.startsWith("mx/") ? place : `mx/${place}`, metadata };
  } catch {
    return undefined;
  }
}

/** What the widget is told when a bank's sign-in page leads back to the app. Any other link gives nothing. */
export function readOAuthOutcome(link: string) {
  const { place, query } = partsOf(link);
  const [host, ...path] = place.split("/");
  if (host !== "oauth_complete" && !path.join("/").includes("oauth_complete")) return undefined;
  if (query.get("status") !== "success") return { type: "oauthComplete/error", metadata: {} };
  return { type: "oauthComplete/success", metadata: { member_guid: query.get("member_guid") } };
}
