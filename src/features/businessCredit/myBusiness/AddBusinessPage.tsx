/*
 * Shows the fields for searching a company inside the frame of MyBusinessPage. The hook loads and
 * owns the form, and the page passes its submit to the frame's button, so the search runs through
 * the form. The title depends on the bureau in the route, which the page reads without a check: it
 * has to be opened with selectedCreditType.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { FormFields } from "@/ui/form/FormFields";
import { useStyles } from "@/ui/theme/useStyles";
import { isCreditSafe } from "@/utils/businessBureaus";
import { MyBusinessPage } from "./MyBusinessPage";
import { myBusinessStyle } from "./myBusinessStyle";
import { useAddBusinessLogic } from "./useAddBusinessLogic";

/** The search form. */
export function AddBusinessPage(props: PageProps<"AddBusiness">) {
  const styles = useStyles(myBusinessStyle);
  const { addBusinessState: state, form } = useAddBusinessLogic(props);
  const { titleCreditProfile, titleDNB, instructionText, searchButton } = MessageConstants.myBusiness.addBusiness;
  return (
    <MyBusinessPage
      finishedLoading={state.finishedLoading}
      processing={state.processing}
      title={isCreditSafe(props.route.params.selectedCreditType) ? titleCreditProfile : titleDNB}
      buttonTitle={searchButton}
      onContinue={form.submit}
      onCancel={() => props.navigation.goBack()}
    >
      <Text style={styles.paragraph}>{instructionText}</Text>
      <FormFields form={form} />
    </MyBusinessPage>
  );
}
