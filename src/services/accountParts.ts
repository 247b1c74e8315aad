import { AccountApi } from "@/api/AccountApi";
import {
  applyCountryCode,
  copySectionSwitches,
  requestSections,
  takeAccount,
  takePartner,
} from "@/api/accountRequests";
import { RegistrationApi } from "@/api/RegistrationApi";
import { I18nService } from "@/i18n/I18nService";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { type AccountPart, AccountStore, accountParts } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { BusinessStore } from "@/stores/BusinessStore";
import { CreditStore } from "@/stores/CreditStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { AccountUtils } from "@/utils/AccountUtils";
import { showAnew } from "@/utils/changes";
import { inTime } from "@/utils/inTime";
import { outdateOpenPages } from "@/utils/outdateOpenPages";
import { NavigationService } from "./NavigationService";

/** Milliseconds that a sign-in or an unlock waits for the account. What arrives later is put in place then. */
export const longestWait = 4000;

interface Circumstances {
  /** Told by the sign-in, before the partner's record is there. */
  partnerId?: number;
  /** What the services depend on. */
  beforeServices?: Promise<unknown>;
}

const { checkPinNextScreen: label } = CrashContexts.pin;
const isLoaded = (part: AccountPart) => AccountStore.loadedParts.includes(part);

/** Each notes its own success. One that lacks what another one brings asks for nothing. */
const requests: Record<AccountPart, (circumstances: Circumstances) => Promise<unknown>> = {
  account: () => AccountApi.getPersonalInfoFromConsolidation(false, false),
  partner: () => AccountApi.getPartnerDetails(),
  languages: async ({ partnerId }) => {
    const stored = partnerId ?? (await AccountStore.getPartner())?.partnerId;
    if (stored === undefined) await ask("partner");
    const known = stored ?? (await AccountStore.getPartner())?.partnerId;
    if (known !== undefined) await RegistrationApi.getPartnerLanguage(known);
  },
  callingCode: async () => {
    await Promise.all([ask("account"), ask("partner")]);
    if (!isLoaded("account") || !isLoaded("partner")) return;
    await applyCountryCode(AccountStore.country);
    AccountStore.noteLoaded("callingCode");
  },
  sections: () => requestSections(AccountApi),
  services: async ({ beforeServices }) => {
    await beforeServices;
    await AccountApi.getServiceDetail();
  },
};

const beginSession = () => ({
  isOver: AuthenticationStore.watchSignOut(),
  underWay: new Map<AccountPart, Promise<unknown>>(),
  /** What the open pages were drawn by. */
  shown: "",
});
let session = beginSession();

/** What has arrived, and for the rest what an earlier run has stored. */
async function putInPlace() {
  // Who has chosen a language for the sign-in keeps it until the account is known.
  const isKnown = isLoaded("account") || AccountStore.memberId !== "";
  if (isKnown || !I18nService.isRegionChosen()) await AccountUtils.showAccountRegion();
  await AccountUtils.setTabsByServiceAPIValue();
  await BusinessStore.setCreditProvider();
}

async function readShown() {
  const { accountInfo, myServices, serviceSections, isTranslateAvailable, isSupportInternational } = AccountStore;
  const stored = [accountInfo.get(), AccountStore.getPartner(), myServices.get(), serviceSections.get()];
  return JSON.stringify([...(await Promise.all(stored)), isTranslateAvailable, isSupportInternational]);
}

async function showToOpenPages() {
  const { isOver, shown } = session;
  const present = await readShown();
  if (present === shown || isOver()) return;
  session.shown = present;
  CreditStore.forgetScoreAnswers(); // Which scores are asked for depends on the services.
  if (NavigationService.isFrameOpen()) showAnew(outdateOpenPages);
}

/**
 * A failure is recorded, and the second one in a row left to whoever asks next. A request that a bad network has
 * swallowed counts as failed, though its answer is taken whenever it comes.
 */
async function request(part: AccountPart, circumstances: Circumstances) {
  const { isOver } = session;
  const show = async () => {
    if (!isOver()) await attempt(label, putInPlace, silent);
    if (!isOver()) await attempt(label, showToOpenPages, silent);
  };
  const load = () => requests[part](circumstances).then(show);
  for (let tries = 2; tries > 0 && !isOver() && !isLoaded(part); tries -= 1) {
    if (await attempt(label, () => inTime(load(), longestWait), silent)) return;
  }
  await show();
}

/** Whoever asks at the same time shares the request. Never fails. */
function ask(part: AccountPart, circumstances: Circumstances = {}): Promise<unknown> {
  if (session.isOver()) session = beginSession();
  const { underWay } = session;
  if (isLoaded(part)) return Promise.resolve();
  const end = underWay.get(part) ?? request(part, circumstances).finally(() => underWay.delete(part));
  underWay.set(part, end);
  return end;
}

/**
 * Asks for what the app has to know of the account and what hasn't arrived yet in this run. Ends when the answers are
 * there, or else after the longest wait: the app goes on with what is stored.
 */
export async function loadAccount(parts: readonly AccountPart[] = accountParts, circumstances: Circumstances = {}) {
  await inTime(Promise.all(parts.map((part) => ask(part, circumstances))), longestWait).catch(() => {});
}

/**
 * At a start the app's memory is empty: what an earlier run has stored of the account serves until the answers arrive. So
 * the PIN check is in the user's language, and nobody is without a region.
 */
export async function recallAccount() {
  if (AccountStore.memberId || AccountStore.loadedParts.length > 0) return;
  const partner = await AccountStore.getPartner();
  if (partner) takePartner(partner);
  takeAccount(await AccountStore.accountInfo.get());
  copySectionSwitches(await AccountStore.serviceSections.get());
  await AccountStore.takeRegion(await AccountStore.region.get());
  await AccountUtils.showAccountRegion();
}

/** The partner's record: where none is stored, it is asked for. Fails without one. */
export async function findPartner() {
  if (!(await AccountStore.getPartner())) await loadAccount(["partner"]);
  return AccountStore.partnerDetails.get();
}
