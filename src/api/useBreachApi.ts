import type { BreachRow, BreachSummary } from "@/stores/BreachStore";
import type { GatewayClient } from "./Api";
import { useGatewayApi } from "./useApiClient";

export interface SafetyFactors {
  /** 1 to 100; 0 or missing while there is no score. */
  normalizedScore?: number;
  totalNumberOfBreaches?: number;
  /** The gravest first. */
  topIdentityRisks?: { id: number | string; name: string }[];
  numberOfActionsCompleted?: number;
  totalActions?: number;
}

export interface BreachScoreAndFactors {
  body?: SafetyFactors;
}

/** A breach that was detected or saved. */
export interface BreachRecord {
  breachId: number | string;
  organization: string;
  /** "YYYY-MM-DD" */
  breachDate: string;
  /** 1 to 10. */
  score?: number;
  status?: string;
}

export interface BreachAlertItem {
  alertId: string;
  serviceType: string;
  status: string;
}

export interface BreachHarm {
  id: number;
  name: string;
  /** HTML. */
  popup: string;
}

export interface BreachDetails {
  body: {
    breachID: number | string;
    organizationName: string;
    /** "YYYY-MM-DD" */
    dateOfBreach: string;
    score?: number;
    harmList?: BreachHarm[];
    credentialList?: string[];
    inSavedBreachList: boolean;
    inDetectedBreachList: boolean;
  };
  /** Only the first counts. */
  alertItemRequest?: BreachAlertItem[];
}

/** An entry of the action plan. */
export interface BreachAction {
  action: {
    id: number | string;
    name: string;
    /** Null while the action is open; missing counts as completed. */
    localcompleted?: unknown;
    /** HTML; the resources may hold links as "[label](address)". */
    content?: { description?: string; takeAction?: string; additionalResource?: string[] };
  };
  options: { fiActionQueueId: number | string }[];
}

export interface BreachActions {
  totalOpenActionsCount?: number;
  body?: { fiActionTodos?: BreachAction[] };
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

export interface Outcome {
  isSuccess?: boolean;
  errors?: string[];
}

/** The breach product, which the back end knows by its former name. */
export class BreachApi {
  constructor(private readonly client: GatewayClient) {}

  getBreachSummaryDetails = () => this.send<BreachSummary>("getBreachSummaryDetails");

  getBreachScoreAndFactors = () => this.send<BreachScoreAndFactors>("getScoreAndFactors");

  getBreachesByName = (name: string) => this.send<{ body?: BreachRow[] }>("getPremiumSearchBreachesByName", { name });

  getBreachActions = () => this.send<BreachActions | null>("getfiActionToDoList");

  getBreachDetailsById = (id?: number | string) =>
    this.send<Partial<BreachDetails> & { hasError?: boolean }>("getPremiumBreachesById", { id: id?.toString() });

  getDetectedBreaches = () => this.send<{ detectedBreachDetailsList?: BreachRecord[] | null }>("getDetectedBreaches");

  getSavedBreaches = () => this.send<{ savedBreachesList?: BreachRecord[] | null }>("getSavedBreaches");

  deleteSavedBreachById = ({ breachIDs, source }: BreachIdsRequest) =>
    this.send<Outcome>("deletePremiumBreachesByBreachId", { BreachIDs: breachIDs, Source: source });

  saveBreachById = ({ breachIDs, source }: BreachIdsRequest) =>
    this.send<Outcome>("savePremiumBreachesByBreachId", { BreachIDs: breachIDs, Source: source });

  completeBreachAction = (fiActionQueueId: number[], { id, name }: Pick<BreachAction["action"], "id" | "name">) =>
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
