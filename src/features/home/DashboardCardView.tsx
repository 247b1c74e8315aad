import type { ReactNode } from "react";
import { FlatList, View } from "react-native";
import { RefreshControl } from "@/platform/components/RefreshControl";
import type { GetStartedFlow } from "@/stores/accountRecords";
import type { DashboardCard } from "@/stores/TransactionStore";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { DashboardItem } from "./cards/DashboardItem";
import { GetStarted } from "./getStarted/GetStarted";

interface DashboardCardViewProps {
  /** Scrolls away with the cards: sideways or in large letters it would leave them no room. */
  banner: ReactNode;
  dashboardData: DashboardCard[];
  showGetStarted: boolean;
  allFlowsData: GetStartedFlow[];
  completedFlowData: GetStartedFlow[];
  toggleGetStarted: (hidden: boolean) => void;
  pullToRefresh: { isRefreshing: boolean; onRefresh: () => unknown };
}

export function DashboardCardView({ banner, dashboardData, showGetStarted, ...props }: DashboardCardViewProps) {
  const styles = useStyles(dashboardCardViewStyles);
  const { isRefreshing, onRefresh } = props.pullToRefresh;
  const hasContent = dashboardData.length > 0 || showGetStarted;
  return (
    <FlatList
      data={dashboardData}
      keyExtractor={({ title }) => title}
      showsVerticalScrollIndicator={false}
      refreshControl={hasContent ? <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} /> : undefined}
      ListHeaderComponent={
        <>
          {banner}
          <View style={[styles.column, styles.top]}>
            {showGetStarted && props.allFlowsData.length > 0 && (
              <GetStarted
                allFlowsArray={props.allFlowsData}
                completedFlowsArray={props.completedFlowData}
                getStartedHidden={props.toggleGetStarted}
              />
            )}
          </View>
        </>
      }
      renderItem={({ item }) => (
        <View style={styles.column}>
          <DashboardItem dashboardData={item} />
        </View>
      )}
    />
  );
}

const dashboardCardViewStyles = ({ sideInset, scaleX, scaleY }: OrientationContextProperties) => ({
  column: { marginHorizontal: sideInset + scaleX(20) },
  top: { marginTop: scaleY(10) },
});
