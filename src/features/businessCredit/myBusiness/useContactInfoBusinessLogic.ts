import { logTap } from "@/features/businessCredit/logTap";
import { useLanguage } from "@/screen/useLanguage";
import { BusinessStore } from "@/stores/BusinessStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { contactFields } from "./businessFields";
import { useBusinessForm } from "./useBusinessForm";

export function useContactInfoBusinessLogic({ navigation, route }: PageProps<"ContactInfoBusiness">) {
  useLanguage();
  const rows = contactFields(BusinessStore.isCreditSafeFlow, route.params.personalInfo?._unifiedAccountInfo);
  const form = useBusinessForm(rows, () => navigation.navigate("ReviewBusiness"), { followsReturnKey: false });

  const handleContinueButton = () => {
    logTap(AnalyticsEvents.Business.credit.reviewBusiness);
    form.submit();
  };

  return { form, handleContinueButton };
}
