import { BusinessApi } from "@/api/BusinessApi";
import { AppConstants } from "@/config/AppConstants";
import { logTap } from "@/features/businessCredit/logTap";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { BusinessStore, type ProfileField } from "@/stores/BusinessStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { isCreditSafe } from "@/utils/businessBureaus";

function reviewRows() {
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
  if (!BusinessStore.isCreditSafeFlow) rows.push([duns, "duns"]);
  return rows.map(([label, field]) => ({ label, value: BusinessStore[field] }));
}

async function fileProfile(CreditProvider: string) {
  // Without a record of the account the store gives empty names.
  const person = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?._personalAccountInformation;
  const { duns, getAddBusinessData } = BusinessStore;
  const isAccepted = await BusinessApi.createSalesForceCaseForBusiness({
    ...getAddBusinessData,
    CreditProvider,
    ...((person?.firstName || person?.lastName) && { FirstName: person.firstName, LastName: person.lastName }),
    ...(!isCreditSafe(CreditProvider) && duns !== "" && { DunsNumber: duns }),
  });
  if (!isAccepted) throw new Refusal(MessageConstants.Common.error);
}

export function useReviewBusinessLogic({ navigation }: PageProps<"ReviewBusiness">) {
  const { state, run } = useScreenState({});

  const handleContinueButton = async () => {
    const { creditSafe, dnb } = AppConstants.Dashboard;
    const selectedCreditType = BusinessStore.isCreditSafeFlow ? creditSafe : dnb;
    if (!(await run(undefined, () => fileProfile(selectedCreditType)))) return;
    logTap(AnalyticsEvents.Business.credit.connectBusiness);
    navigation.navigate("ConnectBusiness", { selectedCreditType });
  };

  return { reviewBusinessState: state, rows: reviewRows(), handleContinueButton };
}
