/*
 * Lists the account's services under their category names, each with a check mark. The logic hook
 * loads the categories and LoadedPage gets its state, with the same load handed over for a retry.
 * In the cancel flow a title saying that there is no service takes the place of the list.
 */
import { useContext } from "react";
import { View as PlatformView, SectionList } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Colors } from "@/tables/Colors";
import { Text } from "@/ui/base/Text";
import { CheckMark } from "@/ui/icons/CheckMark";
import { useIconSize } from "@/ui/icons/useIconSize";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { useThemeMode } from "@/ui/theme/useThemeMode";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { useServicePageLogic } from "./useServicePageLogic";

export function ServicePage() {
  const styles = useStyles(serviceStyles);
  // The cancel flow shows its flag without any categories, so the flag is looked at before the
  // list is built. SectionList wants the items of a section under data, which is why services is
  // renamed on the way.
  const { serviceState: state, handleUserService } = useServicePageLogic();
  return (
    <LoadedPage state={state} onRetry={handleUserService}>
      {state.isBWDCancelFlow ? (
        <EmptyViewWithTitle title={MessageConstants.Services.noService} />
      ) : (
        <SectionList
          sections={state.serviceCategories.map(({ categoryName, services }) => ({ categoryName, data: services }))}
          initialNumToRender={30}
          stickySectionHeadersEnabled={false}
          contentContainerStyle={styles.list}
          renderSectionHeader={({ section }) => (
            <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
              {section.categoryName}
            </Text>
          )}
          renderSectionFooter={() => <PlatformView style={styles.gap} />}
          renderItem={({ item }) => (
            <>
              <PlatformView accessible style={styles.row}>
                <Text medium style={styles.name}>
                  {item.displayName}
                </Text>
                <SimpleCheckMark />
              </PlatformView>
              <ListViewItemSeparator />
            </>
          )}
        />
      )}
    </LoadedPage>
  );
}

/**
 * Takes no props: a service is in this list because the account has it, so the mark doesn't depend
 * on the item.
 */
function SimpleCheckMark() {
  const { scaleX, scaleY } = useContext(OrientationContext);
  const { iconSize } = useIconSize();
  const fill = useThemeMode().isLight ? Colors.lightModeGreen : Colors.darkModeGreen;
  // Width and height are scaled by their own factors, so the mark need not be square on the
  // screen.
  return <CheckMark fill={fill} width={scaleX(iconSize)} height={scaleY(iconSize)} />;
}

/**
 * Rows stand further apart in landscape, 20 against 10 before scaling. The name takes 90% of the
 * row and leaves the last tenth to the check mark. The gap is drawn as a section's footer, so it
 * also follows the last category.
 */
const serviceStyles = ({ isLandscape, pageMargin, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    list: { paddingTop: scaleY(20), paddingHorizontal: pageMargin },
    heading: { fontSize: scaleFont(14), marginBottom: scaleY(10) },
    gap: { height: scaleY(20) },
    row: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      marginVertical: scaleY(isLandscape ? 20 : 10),
    },
    name: { width: "90%", fontSize: scaleFont(12) },
  }) as const;
