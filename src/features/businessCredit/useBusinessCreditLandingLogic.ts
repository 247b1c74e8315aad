import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { NothingToShow } from "@/screen/Refusal";
import { useFocus } from "@/screen/useFocus";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { logTap } from "./logTap";

const { creditSafe, dnb } = AppConstants.Dashboard;

/** Of two single switches, Creditsafe's counts. */
export async function offeredBureaus(isChoiceOffered?: boolean): Promise<string[]> {
  const { credit } = await AccountStore.serviceSections.get();
  if (isChoiceOffered ?? credit?.showCreditSelect) return [creditSafe, dnb];
  if (credit?.showCreditSafe) return [creditSafe];
  return credit?.showDNB ? [dnb] : [];
}

export function useBusinessCreditLandingLogic({ navigation }: PageProps<"BusinessCreditLanding">) {
  const { state, load } = useScreenState({ creditArray: [] as string[] });

  const initialLoad = () => {
    CreditStore.resetBusinessHandOver();
    const listBureaus = async (show: Show<typeof state>) => {
      const creditArray = await offeredBureaus();
      if (creditArray.length === 0) throw new NothingToShow(MessageConstants.Services.noService);
      show({ creditArray });
    };
    void load(undefined, listBureaus, { keepContent: true });
  };
  useFocus(initialLoad);

  const handleCreditTypeSelection = (creditType: string) => {
    const { dnbSelected, creditSafeSelected } = AnalyticsEvents.Business.credit;
    logTap(creditType === dnb ? dnbSelected : creditSafeSelected);
    navigation.navigate("BusinessCreditTabPage", { creditType });
  };

  return { businessCreditLandingState: state, initialLoad, handleCreditTypeSelection };
}
