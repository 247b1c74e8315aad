/** Answers of the credit services, in their own spelling. */

export interface BureauScore {
  abbreviation: string;
  /** `AppConstants.Credit.vqVantageScore` for the parent bureau. */
  type: string;
  "risk-score": string | number;
  "population-rank": string | number;
  /** "YYYY-MM-DD" */
  "inquiry-date": string;
  "score-factor-list": string[];
}

export interface CreditScoreResponse {
  /** Trouble at the parent bureau: one of `AppConstants.Credit.Status`. */
  "vq-status"?: string;
  scores?: BureauScore[];
  /** "MM/DD/YYYY" */
  "update-date"?: string;
  "next-update-date"?: string;
  creditReport?: ParentBureauReport;
}

export interface ParentBureauReport {
  summary: AccountSummary[];
  history: Tradeline[];
  personalInformation: { bureau: string; borrowerName: string; birth: string }[];
  addressInformation: { bureau: string; address: string }[];
  recentInquiries: { bureau: string; requestor: string; "date-requested": string; "inquery-type": string }[];
  contactInformation: { bureau: string; name: string; address: string; telephone: string }[];
}

export interface AccountSummary {
  /** "Merge" for the sum of all bureaus. */
  "credit-bureau": string;
  "total-accounts": number;
  "open-accounts": number;
  "closed-accounts": number;
  "total-balances": number;
  "total-monthly-payments": number;
  "delinquent-accounts": number;
  "inquiries-last-2-years": number;
  "number-public-records": number;
}

export interface Tradeline {
  /** The same account at several bureaus has one key. */
  mappingKey: string;
  creditorName: string;
  bureau: string;
  accountNumber?: string;
  dateOpened?: string;
  dateClosed?: string;
  dateReported: string;
  accountStatus: string;
  highBalance: number;
  monthlyPayment: number;
  currentBalance: number;
  amountPastDue: number;
  monthlyHistoryList: { year: number; month: number; status: string }[];
}

export interface BusinessCreditReport {
  IsSuccess: boolean;
  HasError: boolean;
  Errors: string[];
  /** Begins "MM/DD/YYYY". */
  CreatedDate: string;
  /** Dun & Bradstreet only. */
  RegistrationStatus?: string;
  /** The report's sections by their key. */
  businessCompanyReport: Record<string, unknown> & { credit_score_and_limit?: BusinessScore };
}

export interface BusinessScore {
  current_score: string;
  current_rating: string;
  current_risk_rating: string;
  current_recommended_credit_limit: string;
  previous_score: string;
  previous_rating: string;
  previous_risk_rating: string;
  previous_recommended_credit_limit: string;
  paydex_score: string;
  trade_experience_count: string;
}
