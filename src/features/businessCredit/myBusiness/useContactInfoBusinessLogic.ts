import { logTap } from "@/features/businessCredit/logTap";
import { useLanguage } from "@/screen/useLanguage";
import { BusinessStore } from "@/stores/BusinessStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { isCreditSafe } from "@/utils/businessBureaus";
import { contactFields } from "./businessFields";
import { useBusinessForm } from "./useBusinessForm";

export function useContactInfoBusinessLogic({ navigation, route }: PageProps<"ContactInfoBusiness">) {
  useLanguage();
  const { selectedCreditType, nameAndAddress, personalInfo } = route.params;
  const review = () => {
    const profile = { ...BusinessStore.profile(), ...nameAndAddress };
    navigation.navigate("ReviewBusiness", { selectedCreditType, profile });
  };
  const rows = contactFields(isCreditSafe(selectedCreditType), personalInfo?._unifiedAccountInfo);
  const form = useBusinessForm(rows, review, { followsReturnKey: false });

  const handleContinueButton = () => {
    logTap(AnalyticsEvents.Business.credit.reviewBusiness);
    form.submit();
  };

  return { form, handleContinueButton };
}
