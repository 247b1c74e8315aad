import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clipboard } from "@/platform/clipboard";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { findPartner } from "@/services/accountParts";
import { AccountStore } from "@/stores/AccountStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { contactViaEmail, contactViaPhone, contactViaSMS, openUrl } from "@/utils/links";

export type ContactKind = "email" | "phone" | "sms" | "feedback";

const logTap = buttonTaps(AnalyticsCategories.Support);
const noContacts = { email: "", phone: "", partnerSMSNumber: "", memberId: "", partnerLanguagePreference: "" };

async function readContacts() {
  const account = (await AccountStore.accountInfo.get())?._unifiedAccountInfo;
  const partner = await findPartner();
  if (!account || !partner) return noContacts;
  return {
    email: partner.restorationEmail ?? "",
    phone: AccountStore.partnerPhone || AppConstants.support.defaultPhoneNumber,
    partnerSMSNumber: partner.smsPhoneNumber ?? "",
    memberId: account.memberShipNumber ?? "",
    partnerLanguagePreference: account._languagePreference?.displayName ?? "",
  };
}

export function useSupportLandingLogic() {
  const { state, load, update } = useScreenState({ ...noContacts, isSMSPopUpShown: false });
  const reload = useReload(AccountStore, "isSupportTabNeedsToReload", () =>
    load(undefined, async (show) => show(await readContacts())),
  );

  const { contactVia, contactViaChat, addFeedback, ...texts } = MessageConstants.support;
  const rows: { kind: ContactKind; label: string }[] = [
    { kind: "email", label: contactVia + texts.contactViaEmail },
    { kind: "phone", label: contactVia + texts.contactViaPhone },
  ];
  if (state.partnerSMSNumber) rows.push({ kind: "sms", label: contactVia + contactViaChat });
  // The survey exists in English only.
  if (state.partnerLanguagePreference === AppConstants.language.english.displayName) {
    rows.push({ kind: "feedback", label: addFeedback });
  }

  const contacts = {
    email: () => contactViaEmail(state.email, state.memberId),
    phone: () => contactViaPhone(state.phone),
    sms: () => update({ isSMSPopUpShown: true }),
    feedback: () => openUrl(AppConstants.support.feedbackLink),
  };

  const handleContactTapped = (kind: ContactKind) => {
    logTap(AnalyticsEvents.support[kind]);
    contacts[kind]();
  };

  const handleSendSMS = () => {
    contactViaSMS(state.partnerSMSNumber, state.memberId);
    update({ isSMSPopUpShown: false });
  };

  const handleCopyTap = () => inBackground(clipboard.setText(state.memberId));

  return { supportState: state, retry: () => reload(), rows, handleContactTapped, handleSendSMS, handleCopyTap };
}
