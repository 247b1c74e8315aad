import type { BusinessCreditReport } from "@/stores/creditRecords";
import { Api, gatewayHost } from "./Api";

export interface BusinessScoreTracker {
  IsSuccess: boolean;
  /** `CreatedDate`: "MM/DD/YYYY h:mm:ss A"; `Value`: "Not Rated" or "--" when there is none. */
  Score: { CreatedDate: string; Value: string }[];
}

export interface BusinessCreditHistoryEntry {
  alertID: string;
  /** "MM/DD/YYYY" */
  alertDate: string;
  alertType: string;
  /** Tells the bureau: `AppConstants.Alerts.ServiceType`. */
  serviceType: string;
}

/** Reports and scores of the business bureaus. `CreditProvider`: `AppConstants.Dashboard`. */
class Client extends Api {
  /** A list whose first entry counts. Without `reportId` it is the latest report. */
  getGetBusinessCreditReportList = (CreditProvider: string, reportId?: string) => {
    const body = reportId ? { CreditProvider, ReportPK: reportId } : { CreditProvider };
    return this.send<BusinessCreditReport[]>("GetBusinessCreditReport", body);
  };

  getGetOrderNewBusinessCreditReportList = (CreditProvider: string) =>
    this.send<BusinessCreditReport[]>("OrderNewBusinessCreditReport", { CreditProvider });

  getGetBusinessCreditScoreTrackerList = (CreditProvider: string, MaxLimit: string) =>
    this.send<BusinessScoreTracker>("GetBusinessCreditScoreTracker", { CreditProvider, MaxLimit });

  getSMBCreditHistory = () => {
    const route = "api/SmallBusinessCreditReport/GetSMBCreditHistory";
    return this.send<BusinessCreditHistoryEntry[]>("GetSMBCreditHistory", route);
  };

  private send<Answer>(action: string, body: object | string) {
    const endpoint = `${this.apiPrependValue}:api/SmallBusinessCreditReport/${action}`;
    return this.internalPost<Answer>({ endpoint, body });
  }
}

export const BusinessCreditViewApi = new Client(gatewayHost);
