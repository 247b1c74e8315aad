import type { MessageBanner } from "@/api/AccountApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { View } from "@/ui/base/View";
import { useStyles } from "@/ui/theme/useStyles";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { dashboardLandingStyles } from "./dashboardLandingStyles";

const closeParagraphs = { p: { marginTop: 4, marginBottom: 0 } };

export function DashboardBanner({ banner, onDismiss }: { banner: MessageBanner; onDismiss: () => void }) {
  const styles = useStyles(dashboardLandingStyles);
  return (
    <View sectionSecondaryBackground enforceChildProperties viewStyle={styles.banner}>
      {!!banner.title && (
        <Text semiBold style={styles.bannerTitle}>
          {banner.title}
        </Text>
      )}
      <HtmlTheme source={banner.message ?? ""} style={styles.bannerText} tagsStyles={closeParagraphs} />
      {!!banner.allowDismiss && (
        <TextLink
          align="right"
          title={MessageConstants.Common.dismiss}
          titleStyle={styles.dismissText}
          containerStyle={styles.dismissLink}
          onPress={onDismiss}
        />
      )}
    </View>
  );
}
