import { useContext } from "react";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { PageNotice } from "@/ui/views/PageNotice";
import { SupportPhoneLink } from "./SupportPhoneLink";

interface ErrorUIForCreditProps {
  /** Every status but that of a thin file counts as a bureau that is down. */
  vqStatus?: string;
  onRefreshCall: () => unknown;
}

/** Stands in the place of a tab's content while the bureau has nothing to give. */
export function ErrorUIForCredit({ vqStatus, onRefreshCall }: ErrorUIForCreditProps) {
  const { isLandscape, scaleFont } = useContext(OrientationContext);
  const { Common, Credit } = MessageConstants;
  const isFileThin = vqStatus === AppConstants.Credit.Status.vqThinError;
  const fontSize = isLandscape ? 18 : 17;
  const text = (
    <>
      {isFileThin ? Credit.preThinErrorMessage : Credit.preVQDownErrorMessage}
      <SupportPhoneLink style={{ fontSize: scaleFont(fontSize), textDecorationLine: "underline" }} />
      {Credit.postThinErrorMessage}
    </>
  );
  return <PageNotice text={text} fontSize={fontSize} button={{ title: Common.tryAgain, onPress: onRefreshCall }} />;
}
