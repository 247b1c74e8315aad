/*
 * Chooses what the get started page shows for a bureau and carries out its buttons. On opening it
 * either looks for the account's own business or, for a profile already submitted, reads its
 * status from the account's services. A yes registers the company and then checks the bureau; a no
 * opens the search form with the bureau as its parameter. A successful registration is announced
 * through a flag of CreditStore, not through this state.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import type { BusinessSearchResult } from "@/api/BusinessApi";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { logTap } from "@/features/businessCredit/logTap";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { checkBureau, registerBusiness } from "@/services/businessLinks";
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

  // The page has no error view: a search that fails has found nothing.
  const chooseFace = useLatest(() =>
    load(undefined, async (show) => {
      // This branch shows only a company, so isSubmitted keeps its initial false and the page
      // falls back to the invitation if none was found.
      if (!isProfileSubmitted(creditType)) return show({ company: await findOwnBusiness(creditType) });
      const { withheldStatus } = getProfileStatus(await AccountStore.myServices.get(), creditType);
      return show({ isSubmitted: true, businessProgressStatus: withheldStatus });
    }),
  );
  // The empty list makes this run once, when the page appears. An effect mustn't return a promise,
  // hence the void.
  useEffect(() => void chooseFace(), []);

  const handleIsAddMyBusinessFlow = async (company: BusinessSearchResult) => {
    logTap(events.yesMyBusiness);
    // The check has its own silent attempt, so its failure doesn't count against a registration
    // that has succeeded. A registration that throws skips the check and fails the whole run.
    const register = async () => {
      await registerBusiness(company, creditType);
      await attempt(labels.getStartedGetScore, () => checkBureau(creditType), silent);
    };
    // The flag goes up only after a run that succeeded: a refused or broken registration must not
    // look like an added business.
    if (await run(labels.getStartedAddMyBusiness, register)) CreditStore.isAddCreditBusiness.isAddCreditBusiness = true;
  };

  const handleNotMyBusiness = () => {
    logTap(events.notMyBusiness);
    navigation.navigate("MyBusiness", { screen: "AddBusiness", params: { selectedCreditType: creditType } });
  };

  return { businessGetStartedState: state, handleIsAddMyBusinessFlow, handleNotMyBusiness };
}
