import { os } from "@/platform/os";

/** Plain values on Android; on iOS each field is a list that holds one text. */
export type RiskAnswer = Record<string, unknown>;

/** The phone's risk library. */
export interface DeviceRisk {
  /** Whether it is the vendor's, which reads the phone's state and storage. */
  isLinked(): boolean;
  /** Calls a function of the library by its name, such as "TasInitialize". */
  call(name: string, ...given: unknown[]): Promise<RiskAnswer>;
  /** The library's constants: "TAS_RESULT_SUCCESS" and the like. */
  constants(): Record<string, number>;
}

export interface AssessedItem {
  name: string;
  /** 0 is good, above 0 a risk. */
  value: number;
  /** Seconds since 1970. */
  lastCalculated: string;
  additionalData: string;
}

const results = { TAS_RESULT_SUCCESS: 0, TAS_RESULT_DRA_ITEM_NOT_FOUND: -4 };

const inForm = (answer: RiskAnswer): RiskAnswer =>
  os === "ios" ? Object.fromEntries(Object.entries(answer).map(([key, value]) => [key, [`${value}`]])) : answer;

const success = (fields?: object) => inForm({ tasResult: results.TAS_RESULT_SUCCESS, ...fields });
const read = (item?: AssessedItem) =>
  item ? success(item) : inForm({ tasResult: results.TAS_RESULT_DRA_ITEM_NOT_FOUND });

/** The functions that a phone scan calls, answered from what `assess` finds. Any other item is "not found". */
export function riskLibrary(assess: () => Promise<AssessedItem[]>): Omit<DeviceRisk, "isLinked"> {
  let items: AssessedItem[] = [];
  return {
    async call(name, ...[, wanted]) {
      switch (name) {
        case "TasInitialize":
        case "TasDraRecalcRiskAssessment":
        case "TasWaitForBackgroundOps":
        case "TasDraReleaseRiskAssessment":
          return success();
        case "TasDraGetRiskAssessment":
          items = await assess();
          return success({ tasObject: "assessment" });
        case "TasDraGetRiskItemCount":
          return success({ numOfRisks: items.length });
        case "TasDraGetRiskAssessmentItemByIndex":
          return read(items[Number(wanted)]);
        case "TasDraGetRiskAssessmentItemByName":
          return read(items.find((item) => item.name === wanted));
        default:
          throw new Error(`The risk library has no function ${name}`);
      }
    },
    constants: () => results,
  };
}
