import type { AmountDetails } from "@/api/AccountApi";
import { AccountApi } from "@/api/AccountApi";
import type { BillingAddress, PaymentInfo } from "@/api/billingRequests";
import { useServicesApi } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import {
  changePlan,
  fetchAmountDetails,
  getHeldPackage,
  isPartnerOfferOpen,
  isSamePlan,
  notRefusedPlainly,
  postNumberOfEmployees,
  upgradeDowngradeRequest,
} from "@/features/billing/packages/packageChange";
import { getCostDetails, hasPrice } from "@/features/billing/packages/packagePrices";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { alertUser, type Notify, silent } from "@/screen/notify";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { getTermsTitle } from "@/services/partnerBranding";
import { AccountStore } from "@/stores/AccountStore";
import type { PartnerDetails } from "@/stores/accountRecords";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps, Routes } from "@/tables/routes";
import { openUrl } from "@/utils/links";

const labels = CrashContexts.sideMenu.servicePage.servicePaymentPage;
const events = AnalyticsEvents.manageAccount.services;
const logTap = buttonTaps(AnalyticsCategories.PackageUpgradeDowngrade);

function computeBillingAddressText(address?: BillingAddress | null) {
  if (!address) return "";
  return [
    `${address.address1 ?? ""}, ${address.address2 ?? ""}`,
    `${address.city ?? ""},${address.state?.selection ?? ""} ${address.zipCode ?? ""}`,
    address.phone ?? "",
  ].join("\n");
}

/** Of what will be charged: the record of somebody who pays by bank may still hold a card. */
function getCreditCardNumber({ paymentMethod, creditCard, eft }: PaymentInfo) {
  const isCard = creditCard && paymentMethod?.selection !== "EFT";
  return (isCard ? creditCard.cardNumber : eft?.accountNumber) ?? "";
}

/** A paid order ends on its thanks, whatever the billing line holds. */
const textOf = (given: unknown) => (typeof given === "string" ? given : "");

function changeTypeOf({ isContractChangeFlow, isPurchaseFlow }: Routes["ServicePayment"]) {
  const { partnerCancelPurchaseType, purchaseChangeType, changeChangeType } = AppConstants.UpgradeDowngradeType;
  if (isContractChangeFlow) return partnerCancelPurchaseType;
  return isPurchaseFlow ? purchaseChangeType : changeChangeType;
}

export function useServicePaymentLogic({ navigation, route }: PageProps<"ServicePayment">) {
  const { packageDetails, isContractChangeFlow = false, isCreditComplianceView = false } = route.params;
  const api = useServicesApi();
  const { state, update, load, runLast } = useScreenState({
    paymentInfo: null as PaymentInfo | null,
    packageAmountDetails: undefined as AmountDetails | undefined,
    partner: undefined as PartnerDetails | undefined,
    /** The figures on show may be those of an earlier address. */
    isPricing: true,
    isSelected: false,
    showTermsAndCondition: false,
  });
  const { paymentInfo, packageAmountDetails, partner } = state;
  const isPellmontUser = partner?.partnerId === AppConstants.partnerID.pellmontBankPartnerId;
  const canCharge = isPellmontUser || (state.isSelected && !state.isPricing && !!paymentInfo?.paymentMethod?.selection);

  const handleInitialLoad = () => {
    update({ isPricing: true, isSelected: false });
    void load(
      labels.paymentDetails,
      async (show) => {
        if (!hasPrice(packageDetails)) throw new Error("The package has no price");
        const paymentInfo = await AccountApi.getPaymentDetails();
        if (!paymentInfo) throw new Error("The payment record is missing");
        const amounts = await fetchAmountDetails(paymentInfo, packageDetails);
        const partner = await AccountStore.getPartner();
        show((held) => ({
          paymentInfo,
          partner,
          packageAmountDetails: amounts ?? held.packageAmountDetails,
          isPricing: false,
          isSelected: false,
        }));
      },
      { keepContent: true },
    );
  };
  useFocus(handleInitialLoad);

  const showTermsCondition = () => {
    if (!partner) return;
    if (partner.partnerId === AppConstants.partnerID.bwdPartnerId) openUrl(AppConstants.legalUrls.corvaneTerms);
    else if (partner.termsOfUseLegalDocumentLabel) openUrl(partner.termsOfUseLegalDocumentLink);
    else update({ showTermsAndCondition: true });
  };

  const chargeAccountForPackages = async () => {
    if (!canCharge || !(isPellmontUser || paymentInfo?.billingAddress)) return;
    let billingText = "";
    const isBought = async () => {
      if (isContractChangeFlow && (await isPartnerOfferOpen(api))) return false;
      const held = await getHeldPackage(api);
      if (!held || !isSamePlan(held, packageDetails)) return false;
      billingText = textOf(held.BillingText);
      return true;
    };
    const charge = async () => {
      const change = await upgradeDowngradeRequest(packageDetails, changeTypeOf(route.params), packageAmountDetails);
      const send = async () => {
        const answer = notRefusedPlainly(await api.upgradeDowngradePackages(change));
        billingText = textOf(answer.BillingText) || textOf(answer.billingText);
        return answer;
      };
      await changePlan(api, labels.upgradeDowngradePackages, send, isBought);
      const fillInEmployees = async () => {
        if (await AccountStore.isNoOfEmployeesPopupToBeShown()) inBackground(postNumberOfEmployees());
      };
      await attempt(labels.upgradeDowngradePackages, fillInEmployees, silent);
    };
    const tellFailure: Notify = (message, refused) => {
      if (refused) logTap(events.upgradeFailed);
      alertUser(message, refused);
    };
    if (!(await runLast(labels.upgradeDowngradePackages, charge, tellFailure))) return;
    logTap(events.upgradeSuccess);
    // Where no details lie below, they take this page's place.
    navigation.popTo("PackageDetails", {
      billingText,
      purchaseDone: true,
      packageInfo: packageDetails,
      isContractChangeFlow,
    });
  };

  const terms = partner?.legalDocuments?.find(({ type }) => type === "TermsAndConditions")?.value ?? "";
  return {
    paymentState: { ...state, isPellmontUser, canCharge, htmlContent: terms.replace("<br> <ul>", "</p><br><ul>") },
    termsTitle: partner?.legalDocuments ? getTermsTitle(false, partner) : "",
    billingAddress: computeBillingAddressText(paymentInfo?.billingAddress),
    creditCardNumber: paymentInfo ? getCreditCardNumber(paymentInfo) : "",
    costDetails: getCostDetails(packageDetails, packageAmountDetails),
    isCreditComplianceView,
    handleInitialLoad,
    setSelection: (isSelected: boolean) => update({ isSelected }),
    showTermsCondition,
    closeTerms: () => update({ showTermsAndCondition: false }),
    agreeToTerms: () => update({ showTermsAndCondition: false, isSelected: true }),
    chargeAccountForPackages,
  };
}

export type ServicePaymentLogic = ReturnType<typeof useServicePaymentLogic>;
