import type { GatewayClient } from "./Api";
import { useGatewayApi } from "./useApiClient";

export interface BreachSummary {
  /** 0 to 100. */
  customerBreachScore: number;
  isDetectedBreachAvailable: boolean;
}

export interface BreachScoreAndFactors {
  body: {
    normalizedScore: number;
    totalNumberOfBreaches: number;
    topIdentityRisks: { id: number | string; name: string }[];
    numberOfActionsCompleted: number;
    totalActions: number;
  };
}

/** A breach that was detected or saved. */
export interface ListedBreach {
  breachId: number | string;
  organization: string;
  /** "YYYY-MM-DD" */
  breachDate: string;
  /** 1 to 10. */
  score: number;
  status?: string;
}

export interface FoundBreach {
  breach_ID: number | string;
  organization: string;
  /** "YYYY-MM-DD" */
  date_Of_Breach: string;
  score: number;
  status: string;
}

export interface BreachAlertItem {
  alertId: string;
  serviceType: string;
  status: string;
}

export interface BreachDetails {
  hasError: boolean;
  body: {
    breachID: number | string;
    organizationName: string;
    /** "YYYY-MM-DD" */
    dateOfBreach: string;
    score: number;
    /** `popup`: HTML. */
    harmList: { id: number | string; name: string; popup: string }[];
    credentialList: string[];
    inSavedBreachList: boolean;
    inDetectedBreachList: boolean;
  };
  alertItemRequest?: BreachAlertItem[];
}

export interface BreachAction {
  id: number | string;
  name: string;
  /** Null while the action is open; missing counts as completed. */
  localcompleted?: unknown;
  /** `takeAction`: HTML; `additionalResource`: texts with links as "[label](address)". */
  content: { description: string; takeAction: string; additionalResource: string[] };
}

export interface BreachActions {
  totalOpenActionsCount: number;
  body: { fiActionTodos: { action: BreachAction; options: { fiActionQueueId: number | string }[] }[] };
}

export interface BreachIdsRequest {
  breachIDs: (number | string)[];
  source: number;
}

export interface DetectedBreachUpdate {
  alertItemRequest: BreachAlertItem[];
  breachId: number | string;
  /** One of `AppConstants.breachStatus`. */
  breachStatus: string;
}

interface Outcome {
  isSuccess: boolean;
  errors: string[];
}

/** The breach product, which the back end knows by its former name. */
export class BreachApi {
  constructor(private readonly client: GatewayClient) {}

  getBreachSummaryDetails = () => this.send<BreachSummary>("getBreachSummaryDetails");

  getBreachScoreAndFactors = () => this.send<BreachScoreAndFactors>("getScoreAndFactors");

  getBreachesByName = (name: string) => this.send<{ body: FoundBreach[] }>("getPremiumSearchBreachesByName", { name });

  getBreachActions = () => this.send<BreachActions>("getfiActionToDoList");

  getBreachDetailsById = (id?: number | string) =>
    this.send<BreachDetails>("getPremiumBreachesById", { id: id?.toString() });

  getDetectedBreaches = () => this.send<{ detectedBreachDetailsList: ListedBreach[] }>("getDetectedBreaches");

  getSavedBreaches = () => this.send<{ savedBreachesList: ListedBreach[] }>("getSavedBreaches");

  deleteSavedBreachById = ({ breachIDs, source }: BreachIdsRequest) =>
    this.send<Outcome>("deletePremiumBreachesByBreachId", { BreachIDs: breachIDs, Source: source });

  saveBreachById = ({ breachIDs, source }: BreachIdsRequest) =>
    this.send<Outcome>("savePremiumBreachesByBreachId", { BreachIDs: breachIDs, Source: source });

  completeBreachAction = (fiActionQueueId: number[], { id, name }: Pick<BreachAction, "id" | "name">) =>
    this.send<Outcome>("createCompletedAction", { fiActionQueueId, id, name });

  updateDetectedBreach = ({ alertItemRequest, breachId, breachStatus }: DetectedBreachUpdate) =>
    this.send<Outcome>("updateDetectedBreachStatus", { alertItemRequest, breachId, breachStatus });

  /** A route that takes nothing is sent its own name. */
  private send<Answer>(action: string, body?: object) {
    const route = `api/exposurelens/${action}`;
    return this.client.internalPost<Answer>({ endpoint: `corvane:${route}`, body: body ?? route });
  }
}

export const useBreachApi = () => useGatewayApi(BreachApi);
