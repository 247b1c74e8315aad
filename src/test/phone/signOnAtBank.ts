/** Chooses the one customer on the bank's page. */
export async function signOnAtBank(page: string) {
  const [, link = ""] = (await (await fetch(page)).text()).match(/href="(\/bank\/signed-on[^"]*)"/) ?? [];
  const { headers } = await fetch(new URL(link.replaceAll(/&(amp|#38);/g, "&"), page).href, { redirect: "manual" });
  return headers.get("location") ?? undefined;
}
