import { ScrollView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { SupportPhoneLink } from "./SupportPhoneLink";

interface ErrorUIForCreditProps {
  /** Every status but that of a thin file counts as a bureau that is down. */
  vqStatus?: string;
  onRefreshCall?: () => unknown;
  buttonTitle?: string;
}

/** Stands in the place of a tab's content while the bureau has nothing to give. */
export function ErrorUIForCredit({ vqStatus, onRefreshCall, buttonTitle }: ErrorUIForCreditProps) {
  const styles = useStyles(errorStyle);
  const { Common, Credit } = MessageConstants;
  const isFileThin = vqStatus === AppConstants.Credit.Status.vqThinError;
  return (
    <ScrollView contentContainerStyle={styles.container}>
      <Text accessible style={styles.errorText}>
        {isFileThin ? Credit.preThinErrorMessage : Credit.preVQDownErrorMessage}
        <SupportPhoneLink style={styles.underLineTitle} />
        {Credit.postThinErrorMessage}
      </Text>
      <FontCap size="larger">
        <Button
          buttonPrimary
          noExternalMargin
          title={buttonTitle || Common.tryAgain}
          titleStyle={styles.errorText}
          onPress={() => onRefreshCall?.()}
        />
      </FontCap>
    </ScrollView>
  );
}

function errorStyle({ isLandscape, pageMargin, scaleX, scaleFont }: OrientationContextProperties) {
  const errorText = { fontSize: scaleFont(isLandscape ? 18 : 17) };
  return {
    container: { paddingHorizontal: pageMargin, paddingVertical: scaleX(15) },
    errorText,
    underLineTitle: { ...errorText, textDecorationLine: "underline" },
  } as const;
}
