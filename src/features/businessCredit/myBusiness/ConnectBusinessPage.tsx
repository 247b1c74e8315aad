/*
 * Tells that a profile was filed, with an instruction chosen by the bureau in the route, so
 * selectedCreditType has to be passed. Opening it also runs useConnectBusinessLogic, which asks
 * for the report and the profile's status and updates CreditStore, so it does more than show a
 * text.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { isCreditSafe } from "@/utils/businessBureaus";
import { MyBusinessPage } from "./MyBusinessPage";
import { myBusinessStyle } from "./myBusinessStyle";
import { useConnectBusinessLogic } from "./useConnectBusinessLogic";

/** Confirms a filed profile. It leads only to the dashboard. */
export function ConnectBusinessPage(props: PageProps<"ConnectBusiness">) {
  const styles = useStyles(myBusinessStyle);
  const { connectBusinessState: state, handleBackButton } = useConnectBusinessLogic(props);
  const { myBusiness, businessCredit } = MessageConstants;
  const { title, subTitle, creditSafeInstruction, dnbInstruction } = myBusiness.connectBusiness;
  // Null on both sides leaves the header without buttons.
  useHeader({ title: businessCredit.addBusiness, left: null, right: null });
  // The handler is named for going back, but it is what the continue button runs. No cancel
  // handler is passed, unlike on the search form.
  return (
    <MyBusinessPage
      finishedLoading={state.finishedLoading}
      title={title}
      buttonTitle={myBusiness.submitBusinessInfo.continue}
      onContinue={handleBackButton}
    >
      <Text semiBold style={styles.body}>
        {subTitle}
      </Text>
      <Text style={[styles.body, styles.block]}>
        {isCreditSafe(props.route.params.selectedCreditType) ? creditSafeInstruction : dnbInstruction}
      </Text>
      <ListViewItemSeparator />
    </MyBusinessPage>
  );
}
