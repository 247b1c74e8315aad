import { BaseContainer } from "@/features/page/BaseContainer";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import type { PageProps } from "@/tables/routes";
import { Loader } from "@/ui/dialogs/Loader";
import { useStyles } from "@/ui/theme/useStyles";
import { BillingFields } from "./BillingFields";
import { commonBillStyles } from "./commonBillStyles";
import { ScanCardBar } from "./ScanCardBar";
import { useBWDBillingLogic } from "./useBWDBillingLogic";

/** The second brand's editor: a card, and a zip code in the place of an address. */
export function BWDBillingPage(props: PageProps<"ManageBwdBilling">) {
  const styles = useStyles(commonBillStyles);
  const { billingState, card, rows, scanCard } = useBWDBillingLogic(props);
  return (
    <BaseContainer finishedLoading>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        <ScanCardBar onPress={scanCard} />
        <BillingFields group={card} rows={rows} />
      </KeyboardAwareScrollView>
      <Loader loaderVisible={billingState.processing} />
    </BaseContainer>
  );
}
