import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { openUrl } from "@/utils/links";
import { ConnectWidget } from "./ConnectWidget";
import { useAddAccountLogic } from "./useAddAccountLogic";

export function AddAccountPage(props: PageProps<"AddAccount">) {
  const {
    addAccountState: state,
    handleInitialLoad,
    mxScheme,
    hideLoader,
    handleStepChange,
  } = useAddAccountLogic(props);
  return (
    <LoadedPage besideNotch state={state} onRetry={handleInitialLoad}>
      {state.widgetUrl ? (
        <ConnectWidget
          url={state.widgetUrl}
          messageScheme={mxScheme}
          onLoad={hideLoader}
          onStepChange={handleStepChange}
          onOpenLink={openUrl}
        />
      ) : (
        <EmptyViewWithTitle title={MessageConstants.Common.noData} />
      )}
    </LoadedPage>
  );
}
