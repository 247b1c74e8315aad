import type { ReactNode } from "react";
import { View } from "react-native";
import type { DailyScans, TopRisk } from "@/api/HandsetThreatBoardApi";
import { SectionTitle } from "@/features/workforce/SectionTitle";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { AreaChart } from "@/ui/charts/AreaChart";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListRow } from "@/ui/views/ListRow";
import { PageNotice } from "@/ui/views/PageNotice";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { dailyScansChart } from "./boardRules";
import { RiskIcon } from "./RiskIcon";
import type { Block } from "./useBoardBlock";

/** Stands for what couldn't be loaded. */
export function BoardFailure({ retry, isInScroller }: Pick<Block<unknown>, "retry"> & { isInScroller?: boolean }) {
  const { Common, handsetThreatBoard } = MessageConstants;
  const button = { title: Common.tryAgain, onPress: retry };
  return <PageNotice isInScroller={isInScroller} text={handsetThreatBoard.dataNotAvailable} button={button} />;
}

/** Stands for a block that has no content. */
export function BlockStatus({ hasFailed, retry }: Pick<Block<unknown>, "hasFailed" | "retry">) {
  const styles = useStyles(workforceStyles);
  if (hasFailed) return <BoardFailure isInScroller retry={retry} />;
  return (
    <View style={styles.notice}>
      <SpinnerView small />
    </View>
  );
}

interface BlockCardProps<Content> extends Block<Content> {
  title?: string;
  testID: string;
  children: (content: Content) => ReactNode;
}

function BlockCard<Content>({ title, content, testID, children, ...status }: BlockCardProps<Content>) {
  const styles = useStyles(workforceStyles);
  return (
    <Card testID={testID} containerStyle={styles.lines}>
      {!!title && <SectionTitle>{title}</SectionTitle>}
      {content ? children(content) : <BlockStatus {...status} />}
    </Card>
  );
}

const counts = ["devices", "scans", "risks"] as const;

export function SummaryBlock(block: Block<Record<(typeof counts)[number], number>>) {
  const styles = useStyles(workforceStyles);
  return (
    <BlockCard {...block} testID="board_summary">
      {(summary) => (
        <View style={styles.line}>
          {counts.map((count) => (
            <View key={count} accessible style={styles.rest}>
              <Text
                semiBold
                redPalette={count === "risks" && summary.risks > 0}
                style={[styles.figure, styles.centred]}
              >
                {summary[count]}
              </Text>
              <Text subTabTitle style={[styles.label, styles.centred]}>
                {MessageConstants.handsetThreatBoard[count]}
              </Text>
            </View>
          ))}
        </View>
      )}
    </BlockCard>
  );
}

export function DailyScansBlock(block: Block<DailyScans[]>) {
  return (
    <BlockCard {...block} title={MessageConstants.handsetThreatBoard.dailyScans} testID="board_chart">
      {(days) => <AreaChart {...dailyScansChart(days)} isCount />}
    </BlockCard>
  );
}

export function TopRisksBlock(block: Block<TopRisk[]>) {
  const texts = MessageConstants.handsetThreatBoard;
  const drawRisk = ({ scanElement, scanName, count, employees }: TopRisk, index: number, risks: TopRisk[]) => (
    <ListRow
      key={scanElement}
      icon={<RiskIcon />}
      title={scanName}
      subtitle={`${employees} ${employees === 1 ? texts.employee : texts.employees}`}
      value={`${texts.count}: ${count}`}
      last={index === risks.length - 1}
    />
  );
  return (
    <BlockCard {...block} title={texts.topRisks} testID="board_risks">
      {(risks) =>
        risks.length > 0 ? <View>{risks.map(drawRisk)}</View> : <EmptyViewWithTitle noFlex title={texts.noRisksFound} />
      }
    </BlockCard>
  );
}
