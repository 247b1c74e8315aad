import { inBackground } from "@/screen/inBackground";
import { useLoadUntilShown } from "@/screen/useLoadUntilShown";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { contactViaEmail, contactViaPhone, contactViaSMS } from "@/utils/links";
import { logScanTap } from "./logScanTap";

const noContacts = { contactEmail: "", contactPhone: "", contactSMS: "", accountId: "" };

async function readContacts() {
  const account = (await AccountStore.accountInfo.get())?._unifiedAccountInfo;
  const partner = await AccountStore.getPartner();
  if (!account || !partner) return noContacts;
  return {
    contactEmail: partner.restorationEmail || "",
    contactPhone: AccountStore.partnerPhone || "",
    contactSMS: partner.smsPhoneNumber || "",
    accountId: account.memberShipNumber,
  };
}

export function useDetailScanLogic({ route }: PageProps<"DetailScan">) {
  const htgDetail = route.params?.scanDetail;
  const { state, update, load } = useScreenState({
    ...noContacts,
    htgScanNotificationFlag: true,
    showSMSDialog: false,
  });

  const initialLoad = () =>
    load(CrashContexts.sideMenu.htgScanPage.initialLoad, async (show) => {
      const isOn = !htgDetail || (await HtgScanStore.getHtgScanTypeNotificationFlagWithEmail(htgDetail.scanElement));
      show({ ...(await readContacts()), htgScanNotificationFlag: isOn });
    });
  useLoadUntilShown(state, initialLoad);

  const handleSwitchChange = (isOn: boolean) => {
    if (htgDetail) inBackground(HtgScanStore.setHtgScanNotificationOnToggle(isOn, htgDetail.scanElement));
    update({ htgScanNotificationFlag: isOn });
  };

  const handleEmailTap = () => {
    logScanTap("scanDetailEmail");
    contactViaEmail(state.contactEmail, state.accountId);
  };

  const handleSMSDialogButton = () => {
    logScanTap("scanDetailPhone");
    update({ showSMSDialog: false });
    contactViaSMS(state.contactSMS, state.accountId);
  };

  return {
    htgDetail,
    detailScanState: { ...state, showContactSMS: state.contactSMS !== "" },
    initialLoad,
    handleSwitchChange,
    handleEmailTap,
    handlePhoneTap: () => contactViaPhone(state.contactPhone),
    handleSMSTap: () => update({ showSMSDialog: true }),
    handleSMSDialogButton,
  };
}
