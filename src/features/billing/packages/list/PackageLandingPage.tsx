/*
 * Loads the package list and hands it to the business or the consumer page, with LoadedPage given
 * the load state and the retry.
 */
import { useNavigation } from "@react-navigation/native";
import { LoadedPage } from "@/features/page/LoadedPage";
import type { Navigation } from "@/tables/routes";
import { BusinessPackagePage } from "./BusinessPackagePage";
import { MyCorvanePackagePage } from "./MyCorvanePackagePage";
import { usePackageLandingLogic } from "./usePackageLandingLogic";

export function PackageLandingPage() {
  const navigation = useNavigation<Navigation>();
  const { landingState: state, initialLoad } = usePackageLandingLogic();
  // The chosen page is mounted only once there is a response, so its hook can read the response
  // without checking for it.
  const ListPage = state.showBusinessPage ? BusinessPackagePage : MyCorvanePackagePage;
  return (
    <LoadedPage state={state} onRetry={initialLoad}>
      {state.response && <ListPage navigation={navigation} response={state.response} />}
    </LoadedPage>
  );
}
