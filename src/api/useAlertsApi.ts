import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { AlertItem } from "@/stores/AlertStore";
import { AccountUtils } from "@/utils/AccountUtils";
import { readDate } from "@/utils/dates";
import type { GatewayClient } from "./Api";
import { useGatewayApi } from "./useApiClient";

/** Values by their labels. */
type LabelledValues = Record<string, string>;

export interface AlertDetailEntry {
  alertId: string;
  title: string;
  type: string;
  status: string;
  serviceType: string;
  /** "Response.VQAlertResponse.Data.Report.Record" for a bureau's record. */
  providerItemType: string;
  isOpenCase: boolean;
  /** HTML. */
  messageContent?: {
    tooltip: string;
    introMessageAlert: string;
    introMessageOpenCase: string;
    introMessageResolvedCase: string;
    alertHelpContent: { content: string };
  };
  alertDetails?: {
    /** The address of a report's page, or a bureau's record as JSON. */
    rawContentUrl: string;
    alertItemDetails: LabelledValues;
    alertItemDetailsList: LabelledValues[];
    alertItemDetailsListList: Record<"addresses" | "loans" | "inquiries", LabelledValues[]>;
    sexOffenderAlertItemDetails: LabelledValues[];
  };
  alertBreachDetails?: {
    breachId: number | string;
    organizationName: string;
    /** 1 to 10. */
    score: number;
    actionList: { actionList: { name: string }[] };
  };
}

export interface AlertDetailResponse {
  hasError: boolean;
  /** One for each id of the alert. */
  _unifiedAlertDetails: AlertDetailEntry[];
}

/** In milliseconds. An alert whose date can't be read counts as older than all others. */
function dayOf({ createdDate }: AlertItem) {
  const date = createdDate ?? "";
  const pattern = /^\d{4}-/.test(date) ? "YYYY-MM-DD" : MessageConstants.Common.dateFormat;
  return readDate(date, pattern).valueOf() || 0;
}

function newestFirst(alerts: AlertItem[]) {
  const dated = alerts.map((alert) => ({ alert, day: dayOf(alert) }));
  return dated.sort((one, other) => other.day - one.day).map(({ alert }) => alert);
}

/** What an outside vendor is told about its alert. */
function vendorUpdate({ alertStatus }: AlertItem, markRead: boolean) {
  const { mine, goodAlertMine, archived, notMine, notMineResolved } = AppConstants.Alerts.StatusToSave;
  const update = { isRead: markRead, isArchived: null, isOpenCased: null, isResolved: null };
  if (!markRead && [mine, goodAlertMine, archived].includes(alertStatus)) return { ...update, isArchived: true };
  if (!markRead && alertStatus === notMine) return { ...update, isOpenCased: true };
  if (!markRead && alertStatus === notMineResolved) return { ...update, isResolved: true };
  return { ...update, isArchived: false, isOpenCased: false, isResolved: false };
}

function alertUpdate(alert: AlertItem, markRead: boolean) {
  const { alertID, isBWDAlert, isMelissaAlert, bwdAlertType } = alert;
  const serviceType = isBWDAlert ? null : alert.serviceType;
  const ownAccount = isBWDAlert && { isChildUser: false, childEmailAddress: "" };
  const item = (alertId: string, status: string) => ({ isBWDAlert: Boolean(isBWDAlert), alertId, status, serviceType });
  if (alertID.includes(",")) {
    const alertItemRequest = alertID.split(",").map((id) => item(id, alert.alertStatus));
    return { alertItemRequest, ...ownAccount };
  }
  const status = isBWDAlert && markRead ? AppConstants.Alerts.StatusToSave.read : alert.alertStatus;
  return {
    alertItemRequest: [{ ...item(alertID, status), ...(isBWDAlert && { bwdAlertType }), isMelissaAlert }],
    ...(isMelissaAlert && { alertUpdateRequest: vendorUpdate(alert, markRead) }),
    ...ownAccount,
  };
}

export class AlertsApi {
  constructor(private readonly client: GatewayClient) {}

  /**
   * Newest first. A list of a thousand alerts or more stays as the server sent it, and so does one that failed: its first
   * row says so.
   */
  getConsolidatedUserAlertList = async () => {
    const alerts = await this.client.internalPost<AlertItem[]>({
      endpoint: `${this.client.apiPrependValue}:api/alerts/getAlertsForConsolidatedUser`,
      body: {
        statusList: null,
        categoryList: ["NONCREDIT", "CREDIT", "TRANSMONITOR", "BIZCREDIT"],
        forActiveServicesOnly: false,
      },
    });
    const isSorted = Array.isArray(alerts) && alerts.length < 1000 && !alerts[0]?.hasError;
    return isSorted ? newestFirst(alerts) : alerts;
  };

  getAlertDetail = async ({
    alertID,
    isBWDAlert,
    serviceType,
    bwdAlertType,
    isChildUser,
    childEmailAddress,
  }: AlertItem) => {
    const ServiceType = isBWDAlert ? null : serviceType;
    const BWDAlertType = isBWDAlert ? bwdAlertType : null;
    return this.client.internalPost<AlertDetailResponse>({
      endpoint: "corvane:api/alerts/getAlertDetails",
      body: {
        AlertData: [{ AlertID: alertID, ServiceType, BWDAlertType }],
        isChildUser,
        childEmailAddress: childEmailAddress ?? "",
        languageIdForMobile: await AccountUtils.getLanguageIdForMobile(),
      },
    });
  };

  /** Answers whether the alert has its new status. */
  updateAlert = async (alert: AlertItem, markRead = false) => {
    const endpoint = "corvane:api/alerts/updateAlertItem";
    const body = alertUpdate(alert, markRead);
    type Answer = { isIVXSuccess?: boolean; isBWDSuccess?: boolean };
    const { isIVXSuccess, isBWDSuccess } = await this.client.internalPost<Answer>({ endpoint, body });
    const isTransaction = body.alertItemRequest[0]?.serviceType === AppConstants.Alerts.ServiceType.mxAlertServiceType;
    return Boolean(isIVXSuccess || (isTransaction && isBWDSuccess));
  };
}

export const useAlertsApi = () => useGatewayApi(AlertsApi);
