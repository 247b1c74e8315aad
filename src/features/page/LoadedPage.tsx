import type { PropsWithChildren } from "react";
import type { ScreenState } from "@/screen/useScreenState";
import { Loader } from "@/ui/dialogs/Loader";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { BaseContainer, type BaseContainerProps } from "./BaseContainer";

interface LoadedPageProps extends BaseContainerProps {
  state: ScreenState<object>;
  /** Loads once more: the error view has a button for it. */
  onRetry: () => unknown;
}

/**
 * A page by its `useScreenState`: spinner, error view, empty view or content, and the loader over them while a tap is
 * answered. An error view may have its own taps: those of the header.
 */
export const LoadedPage = ({ state, onRetry, children, ...others }: PropsWithChildren<LoadedPageProps>) => (
  <>
    <BaseContainer
      finishedLoading={state.finishedLoading}
      hasError={state.hasError && !state.isEmpty}
      errorMessage={state.errorText}
      showErrorButton
      onRefreshCall={onRetry}
      {...others}
    >
      {state.hasError && state.isEmpty ? <EmptyViewWithTitle title={state.errorText} /> : children}
    </BaseContainer>
    <Loader loaderVisible={state.processing && state.finishedLoading} />
  </>
);
