import { logTap } from "@/features/businessCredit/logTap";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useIsOpen } from "@/screen/useIsOpen";
import { useScreenState } from "@/screen/useScreenState";
import { fileBusinessProfile } from "@/services/businessLinks";
import { AccountStore } from "@/stores/AccountStore";
import { type BusinessProfile, type ProfileField, profileCase } from "@/stores/BusinessStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { isCreditSafe } from "@/utils/businessBureaus";

function reviewRows(profile: BusinessProfile, isCreditSafeForm: boolean) {
  const { Common, Enrollment, myBusiness } = MessageConstants;
  const { street, city, state, zipCode } = Enrollment.register;
  const { phoneNumber, website, fileNumber, ein, duns } = myBusiness.contactInfoBusiness;
  const rows: [label: string, field: ProfileField][] = [
    [Common.businessName, "businessName"],
    [street, "street"],
    [city, "city"],
    [state, "state"],
    [zipCode, "zipCode"],
    [phoneNumber, "phoneNumber"],
    [Common.email, "emailAddress"],
    [website, "website"],
    [fileNumber, "chartFileNo"],
    [ein, "empIdNo"],
  ];
  if (!isCreditSafeForm) rows.push([duns, "duns"]);
  return rows.map(([label, field]) => ({ label, value: profile[field] }));
}

async function fileProfile(profile: BusinessProfile, bureau: string) {
  // Without a record of the account the store gives empty names.
  const person = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?._personalAccountInformation;
  const body = {
    ...profileCase(profile, bureau),
    ...((person?.firstName || person?.lastName) && { FirstName: person.firstName, LastName: person.lastName }),
    ...(!isCreditSafe(bureau) && profile.duns !== "" && { DunsNumber: profile.duns }),
  };
  await fileBusinessProfile(body, bureau);
}

export function useReviewBusinessLogic({ navigation, route }: PageProps<"ReviewBusiness">) {
  const { profile, selectedCreditType } = route.params;
  const { state, runLast } = useScreenState({});
  const isOpen = useIsOpen();

  const handleContinueButton = async () => {
    if (!(await runLast(undefined, () => fileProfile(profile, selectedCreditType)))) return;
    logTap(AnalyticsEvents.Business.credit.connectBusiness);
    if (isOpen()) navigation.navigate("ConnectBusiness", { selectedCreditType });
  };

  return {
    reviewBusinessState: state,
    rows: reviewRows(profile, isCreditSafe(selectedCreditType)),
    handleContinueButton,
  };
}
