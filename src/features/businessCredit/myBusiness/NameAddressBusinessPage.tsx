import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { FormFields } from "@/ui/form/FormFields";
import { MyBusinessPage } from "./MyBusinessPage";
import { useNameAddressBusinessLogic } from "./useNameAddressBusinessLogic";

export function NameAddressBusinessPage(props: PageProps<"NameAddress">) {
  const { nameAddressBusinessState: state, form } = useNameAddressBusinessLogic(props);
  const { stepOneOfThree, nameAddress, continueToNextStep } = MessageConstants.myBusiness;
  return (
    <MyBusinessPage
      finishedLoading={state.finishedLoading}
      step={stepOneOfThree}
      title={nameAddress.title}
      buttonTitle={continueToNextStep}
      onContinue={form.submit}
    >
      <FormFields form={form} />
    </MyBusinessPage>
  );
}
