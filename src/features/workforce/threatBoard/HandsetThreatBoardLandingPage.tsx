/*
 * Lays out the board: pickers for month and year stay on top, and below them one list scrolls with
 * the summary blocks as its header and the devices as its rows. State and handlers come from
 * `useThreatBoardLogic`; the page itself only decides which blocks, notices or failures to show. A
 * tap on a device goes through the logic to the details page, and the sort button opens the action
 * sheet that is mounted once at the end.
 */
import { FlatList, View } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/page/BaseContainer";
import { ChoiceButton } from "@/features/workforce/ChoiceButton";
import { SectionTitle } from "@/features/workforce/SectionTitle";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { BlockStatus, BoardFailure, DailyScansBlock, SummaryBlock, TopRisksBlock } from "./BoardBlocks";
import { DeviceRow } from "./DeviceRow";
import { PeriodPicker } from "./PeriodPicker";
import type { Block } from "./useBoardBlock";
import { useThreatBoardLogic } from "./useThreatBoardLogic";

export function HandsetThreatBoardLandingPage(props: PageProps<"HandsetThreatBoardLanding">) {
  const styles = useStyles(workforceStyles);
  // The blocks are taken out by name because they are spread into their views; `logic` keeps the
  // rest, such as the choices and their handlers.
  const { summary, days, topRisks, devices, hasNoScans, ...logic } = useThreatBoardLogic(props);
  const texts = MessageConstants.handsetThreatBoard;
  // A position in `monthOptions` is used as the month number, both to show the choice and to set
  // it, so the list must run from January at 0 to December at 11.
  const { monthOptions } = AppConstants.handsetThreatBoard;
  /** In a month without scans one notice stands for all the empty blocks. */
  const isShown = ({ content, hasFailed }: Block<unknown[]>) => !hasNoScans || hasFailed || !!content?.length;

  // The failure view replaces the list only when every one of these has failed. A single block
  // that is still loading or has content keeps the list, with the failed ones among the others.
  const all = [summary, days, topRisks, devices];
  const retryAll = () => {
    // `void` drops the results: the blocks load side by side and none waits for another.
    for (const block of all) void block.retry();
  };
  // As the list's header, these scroll along with the rows and stay when there are none. The
  // device block comes last so that its title and sort button stand right above the rows. If the
  // summary counts 4 scans but the device list is empty, `hasNoScans` is false and this block
  // shows its own notice; if the month has no scans, the block is hidden and the list's empty view
  // speaks instead.
  const blocks = (
    <View style={styles.blocks}>
      <SummaryBlock {...summary} />
      {isShown(days) && <DailyScansBlock {...days} />}
      {isShown(topRisks) && <TopRisksBlock {...topRisks} />}
      {isShown(devices) && (
        <View testID="board_devices">
          <View style={styles.ends}>
            <SectionTitle>{texts.deviceList}</SectionTitle>
            <ChoiceButton
              sorts
              text={texts[logic.order]}
              accessibilityHint={AccessibilityConstants.Common.selectDropDownHint}
              testID="device_sort"
              onPress={logic.handleSortTap}
            />
          </View>
          <ListViewItemSeparator />
          {!devices.content && <BlockStatus {...devices} />}
          {devices.content?.length === 0 && <EmptyViewWithTitle noFlex title={texts.noScansTookPlace} />}
        </View>
      )}
    </View>
  );

  return (
    <BaseContainer finishedLoading>
      <View style={[styles.ends, styles.bar]}>
        <PeriodPicker
          title={texts.selectMonth}
          options={monthOptions}
          chosen={monthOptions[logic.month] ?? ""}
          testID="board_month"
          onChoose={(_name, month) => logic.handleMonthChoice(month)}
        />
        <PeriodPicker
          title={texts.selectYear}
          options={logic.years.map(String)}
          chosen={`${logic.year}`}
          testID="board_year"
          onChoose={(year) => logic.handleYearChoice(Number(year))}
        />
      </View>
      {all.every(({ hasFailed }) => hasFailed) ? (
        <BoardFailure retry={retryAll} />
      ) : (
        <FlatList
          data={logic.sortedDevices}
          keyExtractor={({ ChildIronvaleID, DeviceId }) => `${ChildIronvaleID} ${DeviceId}`}
          renderItem={({ item }) => <DeviceRow device={item} onPress={logic.handleDeviceTap} />}
          ItemSeparatorComponent={ListViewItemSeparator}
          ListHeaderComponent={blocks}
          ListEmptyComponent={
            hasNoScans ? (
              <EmptyViewWithTitle title={texts.noScansTookPlace} subtitle={texts.selectDifferentSearchPeriod} />
            ) : null
          }
          contentContainerStyle={[styles.page, styles.belowBar, styles.wholePage]}
        />
      )}
      <ActionSheet {...logic.sheet} />
    </BaseContainer>
  );
}
