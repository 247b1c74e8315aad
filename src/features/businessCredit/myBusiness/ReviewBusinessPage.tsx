import { LabelledValue } from "@/features/businessCredit/LabelledValue";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { MyBusinessPage } from "./MyBusinessPage";
import { useReviewBusinessLogic } from "./useReviewBusinessLogic";

export function ReviewBusinessPage(props: PageProps<"ReviewBusiness">) {
  const { reviewBusinessState: state, rows, handleContinueButton } = useReviewBusinessLogic(props);
  const { myBusiness, Common } = MessageConstants;
  return (
    <MyBusinessPage
      processing={state.processing}
      step={myBusiness.stepThreeOfThree}
      title={myBusiness.confirmBusinessInfo.title}
      buttonTitle={Common.submit}
      onContinue={handleContinueButton}
      onCancel={() => props.navigation.goBack()}
    >
      {rows.map((row) => (
        <LabelledValue key={row.label} {...row} />
      ))}
    </MyBusinessPage>
  );
}
