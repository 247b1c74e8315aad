/*
 * Turns a tap on a dashboard card's link into a logged event and an action, mostly a navigation.
 * The link's own text is the key, compared with the message texts as they stand at the tap, so
 * both must be in the same language. The event is logged before the action runs, and a text that
 * fits no row causes neither.
 */
import { useNavigation } from "@react-navigation/native";
import { openCreditTab } from "@/features/home/openCreditTab";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { NavigationService } from "@/services/NavigationService";
import { AlertStore } from "@/stores/AlertStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { contactViaPhone } from "@/utils/links";

const logTap = buttonTaps(AnalyticsCategories.Dashboard);
const events = AnalyticsEvents.dashboard;

export function useDashboardItemLogic() {
  const navigation = useNavigation();

  const openCredit = () => {
    // Set before the navigation starts, so code that runs during it already finds the flag up.
    AlertStore.isCreditFromDashboard = true;
    openCreditTab(navigation);
  };

  /** The link's text tells what it does. The first row that fits decides. */
  const onButtonPress = (actionTitle: string, actionValue?: string) => {
    const { Dashboard: texts, Common } = MessageConstants;
    const { navigate } = navigation;
    const reads = (text: string) => actionTitle === text;
    // The table is rebuilt at each tap, but an `act` runs only for the row that is picked. The
    // `call` row looks for its word anywhere in the title, because the rest of that title can
    // vary; without an `actionValue` it logs its event and dials nothing.
    const actions: [fits: boolean, event: string, act: () => unknown][] = [
      [reads(texts.reviewAlerts), events.reviewAlert, () => navigate("Alerts", { screen: "AlertsLanding", pop: true })],
      [reads(texts.viewCreditReport), events.viewCreditReport, openCredit],
      [reads(texts.viewCreditScore), events.viewCreditScore, openCredit],
      [reads(texts.viewCreditFreeze), events.viewCreditFreeze, openCredit],
      [
        reads(texts.readMore),
        events.viewEducationCenter,
        () => navigate("EducationCenter", { screen: "EducationLanding" }),
      ],
      [
        reads(texts.viewExposureRadar),
        events.viewExposureRadar,
        () => navigate("ExposureRadar", { screen: "BreachLanding" }),
      ],
      [reads(texts.manageEmployees), events.viewEmployees, () => navigate("Employees", { screen: "EmployeeLanding" })],
      [reads(texts.viewMore), events.viewHandsetThreatBoard, () => NavigationService.navigate("HandsetThreatBoard")],
      [actionTitle.includes(Common.call), events.cyberSupportCall, () => actionValue && contactViaPhone(actionValue)],
      [
        reads(texts.reviewTransactions),
        events.reviewTransactions,
        () => navigate("Transaction", { screen: "TransactionsLanding" }),
      ],
    ];
    const action = actions.find(([fits]) => fits);
    if (!action) return;
    const [, event, act] = action;
    logTap(event);
    act();
  };

  return { onButtonPress };
}
