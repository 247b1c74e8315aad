import { useContext } from "react";
import { View } from "react-native";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { TabIcon, TabLabelContext } from "@/ui/icons/TabIcon";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";

interface EmptyViewWithTitleProps {
  title: string;
  subtitle?: string;
  /** Stands for a part of a page: it takes only the height of its texts and has no icon. */
  noFlex?: boolean;
}

const emptyViewStyles = ({ pageMargin, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    area: {
      justifyContent: "center",
      alignItems: "center",
      paddingHorizontal: pageMargin,
      paddingVertical: scaleY(15),
      rowGap: scaleY(10),
    },
    wholePage: { flex: 1 },
    icon: scaleFont(40),
    title: { textAlign: "center", fontSize: scaleFont(18) },
    subtitle: { textAlign: "center", fontSize: scaleFont(14) },
  }) as const;

/** What a page or a list without entries shows: the icon of its tab above the words. */
export function EmptyViewWithTitle({ title, subtitle, noFlex }: EmptyViewWithTitleProps) {
  const styles = useStyles(emptyViewStyles);
  return (
    <View accessible style={[styles.area, !noFlex && styles.wholePage]}>
      {!noFlex && <PageIcon size={styles.icon} />}
      <Text style={styles.title}>{title}</Text>
      {!!subtitle && (
        <Text subTabTitle style={styles.subtitle}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}

function PageIcon({ size }: { size: number }) {
  const tab = useContext(TabLabelContext);
  if (tab) return <TabIcon subTabTitle iconName={tab} focused={false} iconSize={size} />;
  return <AppThemeIcon materialIcon overrideIconColor subTabTitle name={Icons.materialIcon.infoOutline} size={size} />;
}
