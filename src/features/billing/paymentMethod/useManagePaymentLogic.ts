/*
 * Runs the payment editor: it loads partner, account, terms and states, then has the payment and
 * address fields checked and saved together. The Save button and the last return keys lead to
 * handleContinueButton. A card is sent from there at once, while a bank account first opens the
 * terms and is sent by handleEFTSave.
 */
import { AccountApi } from "@/api/AccountApi";
import { legalDocument } from "@/api/legalDocument";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { useServicesApi } from "@/api/useServicesApi";
import { useLoadUntilShown } from "@/screen/useLoadUntilShown";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import type { PartnerDetails, UnifiedAccountInfo } from "@/stores/accountRecords";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { requiredList } from "@/utils/requiredList";
import { isSameAddress, isSameMethod } from "./paymentRecord";
import { useAddressFields } from "./useAddressFields";
import { useBillingSave } from "./useBillingSave";
import { usePaymentFields } from "./usePaymentFields";

export function useManagePaymentLogic({ route }: PageProps<"ManagePayment">) {
  const { paymentInfo } = route.params;
  const { getPersonalInfoFromConsolidation } = useServicesApi();
  const { getTermsAndConditions, getStateList } = useEnrollmentApi();
  const { state, update, load, runLast } = useScreenState({
    partnerInfoObj: undefined as PartnerDetails | undefined,
    account: null as UnifiedAccountInfo | null,
    stateArray: [] as string[],
    htmlContent: "",
    isSameAsContact: false,
    showTermsAndCondition: false,
  });
  const payment = usePaymentFields(paymentInfo, state.partnerInfoObj?.partnerId, handleContinueButton);
  const address = useAddressFields(paymentInfo.billingAddress, state.stateArray, handleContinueButton);
  const save = useBillingSave(paymentInfo, runLast, handleContinueButton);

  const initialLoad = () =>
    load(CrashContexts.sideMenu.managePaymentPage.initialLoad, async (show) => {
      // The loads run one after another and show comes last, so a failure on the way leaves none
      // of them in the state.
      const partnerInfoObj = await AccountStore.getPartner();
      const account = (await getPersonalInfoFromConsolidation(false, false))._unifiedAccountInfo;
      const htmlContent = legalDocument(await getTermsAndConditions(""), "EFT");
      const stateArray = requiredList((await getStateList()).States?.Options ?? []);
      // Starts with the address on file; the account is still needed for the country of its phone.
      address.showAddress(account, false);
      show({ partnerInfoObj, account, htmlContent, stateArray });
    });
  useLoadUntilShown(state, initialLoad);

  const handleSaveAPICall = () => {
    // Taken once, so the request and the later comparison with the record use the same values.
    const [method, place] = [payment.takePayment(), address.takeAddress()];
    return save(
      () => AccountApi.saveBillingInfo(method, payment.isCCSelected, place),
      (record) => isSameMethod(record, method) && isSameAddress(record.billingAddress, place),
    );
  };

  // A function declaration, since the hooks above are given it before this line is reached.
  function handleContinueButton() {
    // Stops at the payment fields if they fail, so errors in the address show only after those
    // pass.
    if (!payment.isPaymentFormDataValid() || !address.group.isValid()) return;
    if (payment.isCCSelected) void handleSaveAPICall();
    else update({ showTermsAndCondition: true });
  }

  const closeTerms = () => update({ showTermsAndCondition: false });

  const handleEFTSave = () => {
    closeTerms();
    return handleSaveAPICall();
  };

  const handleSwitchChange = (isSameAsContact: boolean) => {
    update({ isSameAsContact });
    // Gets the new value directly, because the state keeps the old one until the next draw. Both
    // directions refill all the fields, so an address typed by hand is lost. Before the account
    // has loaded, only the switch moves.
    if (state.account) address.showAddress(state.account, isSameAsContact);
  };

  return { paymentState: state, initialLoad, payment, address, handleSwitchChange, closeTerms, handleEFTSave };
}
