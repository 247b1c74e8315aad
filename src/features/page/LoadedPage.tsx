import type { PropsWithChildren } from "react";
import type { ScreenState } from "@/screen/useScreenState";
import { Loader } from "@/ui/dialogs/Loader";
import { BaseContainer, type BaseContainerProps } from "./BaseContainer";

interface LoadedPageProps extends BaseContainerProps {
  state: ScreenState<object>;
  /** Gives the error view its button. */
  onRetry?: () => unknown;
}

/**
 * A page by its `useScreenState`: spinner, error view or content, and the loader over them while a tap is answered. An
 * error view may have its own taps: those of the header.
 */
export const LoadedPage = ({ state, onRetry, children, ...others }: PropsWithChildren<LoadedPageProps>) => (
  <>
    <BaseContainer
      finishedLoading={state.finishedLoading}
      hasError={state.hasError}
      errorMessage={state.errorText}
      showErrorButton={!!onRetry}
      onRefreshCall={onRetry}
      {...others}
    >
      {children}
    </BaseContainer>
    <Loader loaderVisible={state.processing && state.finishedLoading} />
  </>
);
