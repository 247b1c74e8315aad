import { useEffect } from "react";
import { buttonTaps } from "@/screen/buttonTaps";
import { useScreenState } from "@/screen/useScreenState";
import { findPartner } from "@/services/accountParts";
import type { PartnerDetails } from "@/stores/accountRecords";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { openUrl } from "@/utils/links";
import { type LegalRow, legalRows } from "./legalRows";

const logTap = buttonTaps(AnalyticsCategories.LegalDocuments);
const { initialLoad } = CrashContexts.sideMenu.legalDocuments;

export function useLegalDocumentLandingLogic({ navigation }: PageProps<"LegalLanding">) {
  const { state, load } = useScreenState<{ partner?: PartnerDetails }>({});

  // No error view: the service's own documents are always there.
  useEffect(() => void load(initialLoad, async (show) => show({ partner: await findPartner() })), [load]);

  const handleRowTap = (row: LegalRow) => {
    logTap(row.event);
    if ("url" in row) openUrl(row.url);
    else navigation.navigate("DocumentContent", { title: row.title, html: row.html });
  };

  return { finishedLoading: state.finishedLoading, rows: legalRows(state.partner), handleRowTap };
}
