import { TransactionStore } from "@/stores/TransactionStore";
import type { GatewayClient } from "./Api";
import { useGatewayApi } from "./useApiClient";

export interface FinancialAccount {
  "account-id": string;
  "account-name": string;
  "account-nickname"?: string | null;
  "account-number": string;
  "account-type": string;
  /** The type as people read it. */
  "display-account-type": string;
  "account-balance": number | string;
  /** The connection to one institution, which may hold several accounts. */
  memberId: string;
  memberName: string;
  smallLogoUrl?: string | null;
  isDisconnected: boolean;
}

export interface TransactionRecord {
  "transaction-type"?: string | null;
  description: string;
  "category-name": string;
  "account-nickname"?: string | null;
  "account-name": string;
  /** "MM/DD/YYYY" */
  "transaction-date": string;
  amount: string | number;
}

export interface TransactionHistoryResponse {
  "status-code": string;
  message: string;
  /** At most ten. */
  data?: TransactionRecord[];
  metadata: { "num-total": number | string };
}

export interface MonthlyTransactions {
  "regular-transactions": number | string;
  month: string;
  year: string | number;
}

export interface AlertPreferenceType {
  "setting-type": string;
  "setting-name": string;
}

export interface AlertPreferenceSetting {
  "setting-id": string;
  "setting-type": string;
  /** Dollars. */
  "setting-value": string | null;
  "monitor-id": string;
  /** "Global" for all accounts. */
  "monitor-name": string;
  "monitor-nickname": string | null;
  /** "1" or "0", as is `off`. */
  active: string;
  off: string;
  "account-details": Partial<FinancialAccount>;
}

export interface AlertPreferenceSaveEntry {
  "alert-setting-id": string;
  active: string;
  value: number;
  type: string;
  "monitor-id": string;
}

export interface WidgetAddress {
  isSuccess: boolean;
  widgetUrl: { url: string };
}

/** Linked financial accounts. An outside aggregator connects them, in a web page of its own. */
export class TransactionsApi {
  constructor(private readonly client: GatewayClient) {}

  /** One page of the filtered transactions: of all accounts, or of the given one. */
  getActivity = (offset: string, account?: Pick<FinancialAccount, "account-id" | "account-type">) => {
    const { filterAccountId, filterAccountType } = TransactionStore.filter;
    const { startDate, endDate } = account ? TransactionStore.accountFilter : TransactionStore.filter;
    return this.send<TransactionHistoryResponse>("financial-account/transaction-history", {
      offset,
      "bank-account-type-id": account?.["account-type"] || filterAccountType,
      "start-date": startDate,
      "end-date": endDate,
      "account-id": account?.["account-id"] || filterAccountId,
    });
  };

  getStats = () => this.send<{ data: MonthlyTransactions[] }>("financial-account/stats");

  getAccountSummary = async () => {
    const answer = await this.send<{ data?: FinancialAccount[] }>("financial-account/account-summary");
    for (const account of answer.data ?? [])
      account["display-account-type"] = account["account-type"]?.replace("_", " ");
    return answer;
  };

  /** Removes an institution with all its accounts. */
  deleteFinancialInstitution = (id: string) => this.send<{ isSuccess: boolean }>("mx/deleteMember", { id });

  saveNickName = (AccountId: string, nickname: string) => {
    type Answer = { "status-code": string; message: string };
    return this.send<Answer>("financial-account/account-nickname", { AccountId, nickname });
  };

  /** "month number/year", oldest first. */
  getTransactionalMonths = () => this.send<string[]>("financial-account/transaction-months");

  getAlertPreference = () => this.send<{ data?: AlertPreferenceSetting[] }>("financial-account/get-alert-preference");

  getAlertPreferenceTypes = () =>
    this.send<{ data?: AlertPreferenceType[] }>("financial-account/getAlertPreferenceTypes");

  setAlertPreferences = (settings: AlertPreferenceSaveEntry[]) => {
    const body = { "alert-if-duplicate": false, "alert-settings": settings };
    return this.send<{ "status-code": string }>("financial-account/setAlertPreferences", body);
  };

  getUserWidgetURL = (uiMessageWebviewUrlScheme: string, colorScheme: string) =>
    this.send<WidgetAddress>("mx/getUserWidgetURL", {
      disableInstitutionSearch: false,
      updateCredentials: false,
      isMobileWebview: true,
      colorScheme,
      uiMessageWebviewUrlScheme,
    });

  getReconnectAccountWidgetURL = (accountId: string) => this.send<WidgetAddress>(`mx/account/${accountId}/reconnect`);

  /** "Activated" once an institution is linked. */
  getUserStatus = () => this.send<{ isSuccess: boolean; userStatus: string }>("mx/getUserStatus");

  /** Makes the back end fetch what the aggregator's page has added. */
  getUserData = () => this.send<unknown>("mx/getUserData");

  /** A route that takes nothing is sent its own name. */
  private send<Answer>(path: string, body?: object) {
    const route = `api/${path}`;
    return this.client.internalPost<Answer>({ endpoint: `corvane:${route}`, body: body ?? route });
  }
}

export const useTransactionsApi = () => useGatewayApi(TransactionsApi);
