import { ScrollView, View } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { CommonStyles } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { TextMessageDialog } from "@/ui/dialogs/TextMessageDialog";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { ListRow } from "@/ui/views/ListRow";
import { useSupportLandingLogic } from "./useSupportLandingLogic";

export function SupportLandingPage() {
  const styles = useStyles(supportStyles);
  const { supportState: state, retry, rows, handleContactTapped, ...handlers } = useSupportLandingLogic();
  const { support, Common } = MessageConstants;
  const spoken = AccessibilityConstants;
  return (
    <LoadedPage state={state} onRetry={retry}>
      <ScrollView contentContainerStyle={styles.container}>
        {rows.map(({ kind, label }) => (
          <ListRow
            key={kind}
            title={label}
            titleStyle={styles.label}
            accessibilityRole={AppAccessibilityRole.link}
            accessibilityLabel={label}
            accessibilityHint={spoken.Common.doubleTapToTextHint + label}
            onPress={() => handleContactTapped(kind)}
          />
        ))}
        <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
          {support.bottomTitle}
        </Text>
        <View style={styles.memberLine}>
          <Text style={styles.memberId}>{support.memberId + state.memberId}</Text>
          <TextLink
            title={support.copyToClipboard}
            titleStyle={styles.copyText}
            containerStyle={styles.copyLink}
            accessibilityLabel={spoken.Support.copyToClipboardLinkLabel}
            accessibilityHint={spoken.Support.copyToClipboardLinkHint}
            onPress={handlers.handleCopyTap}
          />
        </View>
      </ScrollView>
      <TextMessageDialog
        isVisible={state.isSMSPopUpShown}
        buttonText={Common.ok.toUpperCase()}
        onPress={handlers.handleSendSMS}
      />
    </LoadedPage>
  );
}

function supportStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY, scaleFont } = orientation;
  return {
    container: CommonStyles(orientation).getContainerStyle(15),
    label: { fontSize: scaleFont(isLandscape ? 25 : 15), marginVertical: scaleY(5) },
    heading: { fontSize: scaleFont(12), marginTop: scaleY(30), marginBottom: scaleY(5) },
    memberLine: { flexDirection: "row", alignItems: "center" },
    memberId: { width: "55%", fontSize: scaleFont(14) },
    copyLink: { width: "45%" },
    copyText: { opacity: 0.7, textAlign: "right" },
  } as const;
}
