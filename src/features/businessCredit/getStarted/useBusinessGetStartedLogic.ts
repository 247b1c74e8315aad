import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { BusinessApi, type BusinessSearchResult } from "@/api/BusinessApi";
import { AppConstants } from "@/config/AppConstants";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { logTap } from "@/features/businessCredit/logTap";
import { allSpellings, checkLink } from "@/features/businessCredit/reportRules";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { findOwnBusiness } from "@/services/findOwnBusiness";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { getProfileStatus, isProfileSubmitted } from "@/utils/businessBureaus";

interface Face {
  /** The company that the bureau has found for the account. */
  company?: BusinessSearchResult;
  isSubmitted: boolean;
  /** The status of a submitted profile, if it has steps to show. */
  businessProgressStatus: string;
}

const labels = CrashContexts.businessCredit;
const events = AnalyticsEvents.Business.credit;

export function useBusinessGetStartedLogic({ creditType }: BureauProps) {
  const navigation = useNavigation();
  const { state, load, run } = useScreenState<Face>({ isSubmitted: false, businessProgressStatus: "" });
  const getServices = () => AccountStore.myServices.get();

  // The page has no error view: a search that fails has found nothing.
  const chooseFace = useLatest(() =>
    load(undefined, async (show) => {
      if (!isProfileSubmitted(creditType)) return show({ company: await findOwnBusiness(creditType) });
      const { withheldStatus } = getProfileStatus(await getServices(), creditType);
      return show({ isSubmitted: true, businessProgressStatus: withheldStatus });
    }),
  );
  useEffect(() => void chooseFace(), []);

  const handleIsAddMyBusinessFlow = async (company: BusinessSearchResult) => {
    logTap(events.yesMyBusiness);
    const register = async () => {
      if (!(await BusinessApi.registerBusiness(company, creditType))) throw new Refusal(MessageConstants.Common.error);
      const check = {
        getServices,
        spellings: allSpellings(),
        unlinkedByOtherError: Object.values(AppConstants.Dashboard),
      };
      await attempt(labels.getStartedGetScore, () => checkLink(creditType, check), silent);
    };
    if (await run(labels.getStartedAddMyBusiness, register)) CreditStore.isAddCreditBusiness.isAddCreditBusiness = true;
  };

  const handleNotMyBusiness = () => {
    logTap(events.notMyBusiness);
    navigation.navigate("MyBusiness", { screen: "AddBusiness", params: { selectedCreditType: creditType } });
  };

  return { businessGetStartedState: state, handleIsAddMyBusinessFlow, handleNotMyBusiness };
}
