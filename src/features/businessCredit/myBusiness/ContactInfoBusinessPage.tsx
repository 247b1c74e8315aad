import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { FormFields } from "@/ui/form/FormFields";
import { MyBusinessPage } from "./MyBusinessPage";
import { useContactInfoBusinessLogic } from "./useContactInfoBusinessLogic";

export function ContactInfoBusinessPage(props: PageProps<"ContactInfoBusiness">) {
  const { form, handleContinueButton } = useContactInfoBusinessLogic(props);
  const { stepTwoOfThree, nameAddress } = MessageConstants.myBusiness;
  return (
    <MyBusinessPage
      step={stepTwoOfThree}
      title={nameAddress.title}
      buttonTitle={nameAddress.reviewForm}
      onContinue={handleContinueButton}
      onCancel={() => props.navigation.goBack()}
    >
      <FormFields form={form} />
    </MyBusinessPage>
  );
}
