import { Fragment } from "react";
import { ScrollView, type ScrollViewProps, TouchableOpacity, View } from "react-native";
import type { MonitoringRow } from "@/features/monitoring/MonitoringRow";
import type { MonitoringType } from "@/features/monitoring/MonitoringType";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { View as ThemedView } from "@/ui/base/View";
import { useStyles } from "@/ui/theme/useStyles";
import { monitoringStyle } from "./monitoringStyle";
import { SectionLine } from "./SectionLine";
import type { TabBlock, TabSection } from "./tabSections";

interface MonitoredSectionsProps extends Pick<ScrollViewProps, "refreshControl"> {
  sections: TabSection[];
  showDetailPage: (type: MonitoringType, block: number) => void;
  onAddPress: (type: MonitoringType) => void;
  handleDeleteSocialMedia?: (monitorId: MonitoringRow["socialMediaId"], network: string) => void;
}

/** The body of both tabs. The limits keep it short. */
export function MonitoredSections({ sections, refreshControl, ...actions }: MonitoredSectionsProps) {
  const styles = useStyles(monitoringStyle);

  const drawBlock = (type: MonitoringType, block: TabBlock, place: number) => {
    const open = () => actions.showDetailPage(type, place);
    const lines = block.lines.map((line, position) => (
      <SectionLine
        // biome-ignore lint/suspicious/noArrayIndexKey: cards and accounts share their title
        key={position}
        line={line}
        onOpen={open}
        onDisconnect={() => actions.handleDeleteSocialMedia?.(line.row.socialMediaId, line.row.title)}
      />
    ));
    if (!block.opensPage || lines.length === 0) return lines;
    return (
      <TouchableOpacity accessible={false} focusable={false} activeOpacity={0.6} onPress={open}>
        {lines}
      </TouchableOpacity>
    );
  };

  return (
    <ScrollView contentContainerStyle={styles.container} refreshControl={refreshControl}>
      {sections.map(({ type, title, canAdd, blocks }) => (
        <View key={type} testID={type}>
          <View style={styles.header}>
            <Text
              bold
              accessibilityRole={AppAccessibilityRole.header}
              style={[styles.headerTitle, canAdd && styles.headerTitleBesideButton]}
            >
              {title}
            </Text>
            {canAdd && (
              <Button
                buttonPrimary
                noMargin
                title={MessageConstants.Common.addPlus}
                titleStyle={styles.addText}
                containerStyle={styles.addButton}
                accessibilityLabel={AccessibilityConstants.Common.addButtonLabel}
                accessibilityHint={`${AccessibilityConstants.Vault.addButtonHint}${title}`}
                onPress={() => actions.onAddPress(type)}
              />
            )}
          </View>
          {blocks.map((block, position) => (
            <Fragment key={block.title ?? type}>
              {position > 0 && <ThemedView placeholders viewStyle={styles.blockDivider} />}
              {!!block.title && (
                <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.blockTitle}>
                  {block.title}
                </Text>
              )}
              {drawBlock(type, block, position)}
            </Fragment>
          ))}
          <ThemedView placeholders viewStyle={styles.divider} />
        </View>
      ))}
    </ScrollView>
  );
}
