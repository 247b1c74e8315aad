import { observer } from "mobx-react-lite";
import { L3DialogPage } from "@/features/credit/identityCheck/L3DialogPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { GlobalStore } from "@/stores/GlobalStore";
import { SSNModalPage } from "./SSNModalPage";
import { type IdentityDialogsProps, useBaseContainerLogic } from "./useBaseContainerLogic";

/** Lies over a page that asks for them. The business edition's own popup goes before. */
export const IdentityDialogs = observer((props: IdentityDialogsProps) => {
  const dialogs = useBaseContainerLogic(props);
  if (GlobalStore.showBusinessPopup) return null;
  if (dialogs.showSSNModal) {
    return (
      <SSNModalPage
        title={MessageConstants.ssn.ssnTitle}
        showConfirmSSN={props.showConfirmSSN}
        showSINFlow={props.showSINFlow}
        SSNFlowCompleted={dialogs.handleSSNContinueButton}
      />
    );
  }
  if (!dialogs.showL3Modal) return null;
  return (
    <L3DialogPage
      isAlertDetailFlow={props.isFromAlertDetail}
      isFromCreditFlow={props.isFromCreditFlow}
      isVQCreditUser={props.isVQCreditUser}
      ssnValue={props.ssnValue || "0"}
      dobValue={props.dobValue ?? ""}
      l3FlowCompleted={() => {
        dialogs.hideL3Modal();
        props.l3FlowCompleted?.();
      }}
      dismissL3Flow={(retry) => {
        dialogs.hideL3Modal();
        props.dismissL3Flow?.(retry);
      }}
    />
  );
});
