import type { PropsWithChildren } from "react";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { ScreenState } from "@/screen/useScreenState";

interface BillingPageProps {
  state: ScreenState<object>;
  onRetry: () => unknown;
}

/** Offers another try after a failure, but not under a notice such as that there is no plan. */
export const BillingPage = ({ state, onRetry, children }: PropsWithChildren<BillingPageProps>) => (
  <LoadedPage state={state} onRetry={state.errorText === MessageConstants.Common.error ? onRetry : undefined}>
    {children}
  </LoadedPage>
);
