import { View as PlatformView, TouchableOpacity } from "react-native";
import type { RssFeedItem } from "@/api/useRssFeedApi";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { Image } from "@/ui/icons/Image";
import { useStyles } from "@/ui/theme/useStyles";
import { RowArrow } from "@/ui/views/RowArrow";
import { educationCenterListStyles } from "./educationCenterListStyles";

export function EducationCenterItem({ rssFeed, onItemPress }: { rssFeed: RssFeedItem; onItemPress: () => void }) {
  const styles = useStyles(educationCenterListStyles);
  const { title, imageUrl } = rssFeed;
  return (
    <PlatformView>
      <PlatformView style={styles.row}>
        <PlatformView aria-hidden style={styles.pictureArea}>
          {!!imageUrl && <Image source={{ uri: imageUrl }} style={styles.picture} />}
        </PlatformView>
        <TouchableOpacity
          style={styles.textArea}
          accessibilityRole={AppAccessibilityRole.button}
          accessibilityLabel={title}
          accessibilityHint={AccessibilityConstants.EducationCenter.educationCenterListItemHint}
          onPress={onItemPress}
        >
          <Text bold numberOfLines={4} adjustsFontSizeToFit={false} style={styles.title}>
            {title}
          </Text>
          <RowArrow />
        </TouchableOpacity>
      </PlatformView>
      <View placeholders viewStyle={styles.divider} />
    </PlatformView>
  );
}
