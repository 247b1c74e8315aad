import { SectionBand } from "@/features/transactions/SectionBand";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { getIconSize } from "@/utils/icons";
import type { HistoryState } from "./useTransactionHistory";

interface HistoryHeaderProps {
  history: HistoryState;
  filterText: string;
  onFilterPress: () => void;
}

export const HistoryHeader = ({ history, filterText, onFilterPress }: HistoryHeaderProps) => (
  <SectionBand
    title={
      // What couldn't be loaded doesn't read as none.
      MessageConstants.transactions.transactions +
      (history.hasError && history.totalRecords === 0 ? "" : ` (${history.totalRecords})`)
    }
    button={
      !history.hideFilter && {
        text: filterText,
        icon: <AppThemeIcon materialIcon name={Icons.materialIcon.filterList} size={getIconSize(20)} />,
        hint: AccessibilityConstants.Common.openFilterButtonHint,
        onPress: onFilterPress,
      }
    }
  />
);
