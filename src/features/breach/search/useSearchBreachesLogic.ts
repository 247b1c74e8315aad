import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useBreachApi } from "@/api/useBreachApi";
import { AppConstants } from "@/config/AppConstants";
import { openBreachDetails } from "@/features/breach/openBreachDetails";
import { MessageConstants } from "@/i18n/MessageConstants";
import { keyboard } from "@/platform/keyboard";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { silent } from "@/screen/notify";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { type BreachRow, BreachStore } from "@/stores/BreachStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { latest, onChange } from "@/utils/changes";
import { requiredList } from "@/utils/requiredList";

interface Search {
  inputText: string;
  /** The last answer, if it found something. */
  breach: { body: BreachRow[] } | undefined;
  /** In the place of results: that nothing was found, or that the search failed. */
  emptyMessage: string;
  /** The last search was started with too short a text. */
  searchBarError: boolean;
}

const logTap = buttonTaps(AnalyticsCategories.ExposureRadar);
const noResults = { breach: undefined, emptyMessage: "", searchBarError: false };

const isLongEnough = (text: string) => text.length > AppConstants.Validation.Search.minLength;

function searchAtMount(): Search {
  const { isFromSearchDetailPage, breachSearchData, breachSearchInputText } = BreachStore;
  if (!isFromSearchDetailPage) return { ...noResults, inputText: "" };
  return { ...noResults, inputText: breachSearchInputText, breach: breachSearchData };
}

export function useSearchBreachesLogic() {
  const api = useBreachApi();
  const navigation = useNavigation();
  const { state, update, run } = useScreenState(searchAtMount());
  useEffect(() => {
    BreachStore.isFromSearchDetailPage = false;
  }, []);

  const handleInputText = (inputText: string) => {
    if (state.processing) return;
    update(inputText === "" || isLongEnough(inputText) ? { ...noResults, inputText } : { inputText });
  };

  const findBreaches = async () => requiredList((await api.getBreachesByName(state.inputText)).body);

  // The details of a result may have changed it, and may have been left before the change was made.
  const renewResults = () => {
    if (!state.breach || !isLongEnough(state.inputText)) return;
    const renew = async () => {
      const body = await latest(findBreaches);
      update(({ breach, inputText }) => (breach && inputText === state.inputText ? { breach: { body } } : {}));
    };
    void attempt(CrashContexts.breach.searchBreach, renew, silent);
  };
  useFocus(renewResults);
  const handleChange = useLatest(() => navigation.isFocused() && renewResults());
  useEffect(() => onChange(handleChange), []);

  const getBreaches = async () => {
    if (!isLongEnough(state.inputText)) return update({ ...noResults, searchBarError: true });
    const search = async () => {
      logTap(AnalyticsEvents.breach.search);
      keyboard.dismiss();
      const body = await findBreaches();
      const found = body.length > 0 ? { breach: { body } } : { emptyMessage: MessageConstants.Breach.emptyBreaches };
      update({ ...noResults, ...found });
    };
    await run(CrashContexts.breach.searchBreach, search, (emptyMessage) => update({ ...noResults, emptyMessage }));
  };

  const handleBreachSelection = (breach: BreachRow) => {
    logTap(AnalyticsEvents.breach.view);
    BreachStore.breachSearchData = state.breach;
    BreachStore.breachSearchInputText = state.inputText;
    openBreachDetails(navigation, breach);
  };

  return { breachSearchState: state, handleInputText, getBreaches, handleBreachSelection };
}
