/*
 * Plays the account aggregator's site, where a user links a bank or reconnects one. Opening the
 * address returns a page whose script reports each step to the app, through the app's scheme or,
 * inside a frame, through a message to the parent. Pressing the link button posts to the same
 * address; that call uses up the personal page and lets `link` change the account's finances in
 * memory.
 */
import { escapeHtml, json, notFound, page } from "./pages";
import type { PageCall, Reply } from "./route";
import { limitsFor } from "./seed/finances";
import { type Account, addDays, type Day, type PersonalPage } from "./world";

type BankLink = PersonalPage & { kind: "bank link" };

/**
 * Each account that links gets this very object, so changing it through one account would change
 * it for the others.
 */
const newBank = { id: "I9", name: "Harbor Bank" };

/** Links an invented bank with one account, or brings a lost connection back. */
function link({ finances }: Account, reconnects: string | null, today: Day) {
  // `reconnects` is the id of a bank account, from which its institution is found. Null or an
  // unknown id leaves `lost` undefined, and the function goes on to link the new bank.
  const lost = finances.bankAccounts.find(({ id }) => id === reconnects)?.institutionId;
  // A connection belongs to the institution, so its other accounts come back along with the one
  // asked for.
  for (const account of finances.bankAccounts) if (account.institutionId === lost) account.isDisconnected = false;
  // Stops after a reconnection, and also if Harbor Bank is already there, which keeps "I9" and
  // "A9" from being added twice.
  if (lost || finances.institutions.some(({ id }) => id === newBank.id)) return;
  finances.institutions.push(newBank);
  finances.bankAccounts.push({
    id: "A9",
    institutionId: newBank.id,
    name: "Harbor Checking",
    nickname: "",
    lastFour: "5699",
    type: "CHECKING",
    balance: 780.4,
    isDisconnected: false,
  });
  const purchases = [5, 19].map((ago) => ({
    accountId: "A9",
    day: addDays(today, -ago),
    description: "Harbor Ferries",
    category: "Travel",
    amount: 18.5,
    isCredit: false,
  }));
  // Keeps the newest first; days compare correctly as text because the year leads, then month and
  // day.
  finances.transactions = [...finances.transactions, ...purchases].sort((one, other) =>
    other.day.localeCompare(one.day),
  );
  finances.limits.push(...limitsFor(["A9"]));
}

/** The aggregator's page: two buttons, and the messages that the app listens for. */
export function bankLinkPage(
  { rest, world, form, origin }: PageCall,
  { account, reconnects, scheme }: BankLink,
): Reply {
  // Only the post takes the page out of `personalPages`; showing it does not, so it can be
  // reloaded before the button is pressed.
  if (form.action === "link") {
    // The address serves once.
    if (!world.personalPages.delete(rest)) return notFound;
    link(account, reconnects, world.today);
    return json({});
  }
  const bank = reconnects ? "your bank" : newBank.name;
  return page(
    reconnects ? "Reconnect your account" : "Link an account",
    `<p>An invented aggregator: no bank is asked, and no password.</p>
<button id="link">${reconnects ? "Reconnect" : "Link"} ${escapeHtml(bank)}</button>
<button id="bank">Sign in at the bank's own site</button>
<script>
  // In a browser's frame nobody sees where this page goes, so it sends the address instead.
  const tell = (name, metadata = {}) => {
    const address = ${JSON.stringify(scheme)} + "://" + name + "?metadata=" + encodeURIComponent(JSON.stringify(metadata));
    if (parent === window) location.href = address;
    else parent.postMessage(address, "*");
  };
  // Not before: going elsewhere would end the loading.
  addEventListener("load", () => {
    tell("load");
    setTimeout(() => tell("connect/loaded"), 100);
  });
  const link = async () => {
    await fetch("", { method: "POST", body: new URLSearchParams({ action: "link" }) });
    tell("connect/stepChange", { current: "connected" });
  };
  document.getElementById("link").onclick = link;
  // The app says how the sign-in at the bank's own site ended.
  addEventListener("message", ({ data }) => JSON.parse(data).type === "oauthComplete/success" && link());
  document.getElementById("bank").onclick = () => tell("connect/oauthRequested", { url: "${escapeHtml(origin)}/bank-site" });
</script>`,
  );
}
