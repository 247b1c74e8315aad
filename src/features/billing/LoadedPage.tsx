import type { PropsWithChildren } from "react";
import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { ScreenState } from "@/screen/useScreenState";

interface LoadedPageProps {
  state: ScreenState<object>;
  onRetry: () => unknown;
}

/** Offers another try after a failure, but not under a notice such as that there is no plan. */
export const LoadedPage = ({ state, onRetry, children }: PropsWithChildren<LoadedPageProps>) => (
  <BaseContainer
    finishedLoading={state.finishedLoading}
    hasError={state.hasError}
    errorMessage={state.errorText}
    showErrorButton={state.errorText === MessageConstants.Common.error}
    onRefreshCall={onRetry}
  >
    {children}
  </BaseContainer>
);
