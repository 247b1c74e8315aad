import { useNavigation } from "@react-navigation/native";
import type { CreditorHistory } from "./sectionRecords";

export function useCreditHistoryLandingLogic() {
  const navigation = useNavigation();
  const handleReportSelection = ({ listTitle: title, summaryDetails: summaryDetail }: CreditorHistory) =>
    navigation.navigate("CreditSummaryLanding", { title, summaryDetail, isFromHistory: true });
  return { handleReportSelection };
}
