import type { AlertDetailEntry } from "@/api/useAlertsApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import type { AlertItem } from "@/stores/AlertStore";

const codes = AppConstants.Alerts.ServiceType;
const isOneOf =
  (...serviceTypes: string[]) =>
  ({ serviceType }: { serviceType: string }) =>
    serviceTypes.includes(serviceType);

/** The bureau has to know who is asking before it shows one of these. */
export const isCreditMonitoringAlert = isOneOf(codes.onebcrscr, codes.credit, codes.ews, codes.advancedFraudMonitoring);

const isReportPage = isOneOf(
  codes.credit,
  codes.bwd3BCreditMonitoring,
  codes.bwdAdvancedFraudMonitoring,
  codes.bwdCriminalRecordsMonitoring,
  codes.bwdShortTermLoan,
  codes.bwdSSNTrace,
);

/** What the row of the list says of an alert's kind. */
export const kindOfAlert = (alert: AlertItem) => ({
  isSexOffenderAlert: isOneOf(codes.sexOff, codes.bwdSexOff)(alert),
  isMultipleSexOffenderAlert: isOneOf(codes.bwdSexOff, codes.sexOffFamilyDog)(alert),
  isBWDAlertList: isOneOf(codes.bwdCourtRecordsMonitoring, codes.bwdSmartSSNTracker)(alert),
  isBWDMultipleAlertList: isOneOf(codes.bwdPaydayLoanMonitoring)(alert),
});

/** What the first entry of the details says of it. Fails over a bureau's record that can't be read. */
export function kindOfEntry(entry: AlertDetailEntry, isBWDUser: boolean) {
  const content = entry.alertDetails?.rawContentUrl ?? "";
  const isVQAlert = entry.providerItemType === "Response.VQAlertResponse.Data.Report.Record";
  const isCreditAlert = isReportPage(entry);
  return {
    isVQAlert,
    bundleComponent: (isVQAlert ? JSON.parse(content)?.BundleComponents?.BundleComponent : undefined) as unknown,
    isBreachAlert: !isVQAlert && !!entry.alertBreachDetails,
    isCreditAlert,
    isExpiredCreditAlert: isCreditAlert && !isBWDUser && !ConfigService.isCorvaneBusinessApp() && !content,
  };
}
