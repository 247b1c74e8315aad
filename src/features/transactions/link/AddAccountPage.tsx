import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Loader } from "@/ui/dialogs/Loader";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { openUrl } from "@/utils/links";
import { ConnectWidget } from "./ConnectWidget";
import { useAddAccountLogic } from "./useAddAccountLogic";

export function AddAccountPage(props: PageProps<"AddAccount">) {
  const { addAccountState: state, mxScheme, hideLoader, handleStepChange } = useAddAccountLogic(props);
  return (
    <BaseContainer finishedLoading={state.finishedLoading}>
      {state.widgetUrl ? (
        <ConnectWidget
          url={state.widgetUrl}
          messageScheme={mxScheme}
          onLoad={hideLoader}
          onStepChange={handleStepChange}
          onOpenLink={openUrl}
        />
      ) : (
        <EmptyViewWithTitle title={state.errorText || MessageConstants.Common.noData} />
      )}
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
