import { deviceRisk } from "@/platform/modules/deviceRisk";
import type { RiskAnswer } from "@/platform/modules/riskLibrary";

/** By the names of the library's constants, which have "TAS_RESULT_" in front. */
const resultTexts = {
  SUCCESS: "success",
  GENERAL_ERROR: "general error",
  INTERNAL_ERROR: "internal error",
  WRONG_ARGUMENTS: "incorrect arguments",
  DRA_ITEM_NOT_FOUND: "dra item not found",
  NO_POLLING: "no polling",
  TIMEOUT: "time out",
  NOT_INITIALIZED: "Tas not initialized",
  ALREADY_INITIALIZED: "Tas already initialized",
  ARCH_NOT_SUPPORTED: "Architecture is not supported",
  INCORRECT_SETUP: "Tas setup is incorrect",
  INTERNAL_EXCEPTION: "internal exception occurred",
  INSUFFICIENT_PERMISSIONS: "app has insufficient permissions to run",
  MISSING_PERMISSIONS_IN_FOLDER: "app folder is missing permissions",
  DISABLED_BY_CONFIGURATION: "disabled by configuration",
  NETWORK_ERROR: "network error",
  CONNECTION_INTERNAL_TIMEOUT: "connection internal timeout",
  PINPOINT_CERTIFICATE_PROBLEM: "pinpoint certification problem",
  INVALID_CONFIGURATION: "invalid configuration",
  DEVICE_IS_COMPROMISED: "The device is compromised",
  WRONG_DEVICE_KEY_METHOD: "Wrong device key method",
};

/** The bridge's own code for a call that failed, in the form of iOS on both platforms. */
const failed = { tasResult: ["-2"] };

/** What stands for an item that couldn't be read: a success without a name. */
const getDefaultRiskAssessmentForIOS = () => ({
  tasResult: ["0"],
  value: ["0"],
  lastCalculated: [""],
  name: [""],
  additionalData: [""],
});
const getDefaultRiskAssessmentForAndroid = () => ({
  tasResult: 0,
  value: 0,
  lastCalculated: "",
  name: "",
  additionalData: "",
});

/** The library's answer as it is. */
const answerOr = (otherwise: RiskAnswer, name: string, ...given: unknown[]) =>
  deviceRisk.call(name, ...given).catch(() => otherwise);

/** An operation that answers the result and `fields`, or nothing when it fails. */
const copying =
  (name: string, ...fields: string[]) =>
  (...given: unknown[]): Promise<RiskAnswer | undefined> =>
    deviceRisk
      .call(name, ...given)
      .then((answer) => Object.fromEntries(["tasResult", ...fields].map((field) => [field, answer[field]])))
      .catch(() => undefined);

const thirdOrZero =
  (operation: ReturnType<typeof copying>) => (first: unknown, second: unknown, third?: unknown, fourth?: unknown) =>
    operation(first, second, third ?? 0, fourth);

const TasBridgeShared = {
  setUserId: copying("TasSetUserId"),
  raGetStatus: copying("TasRaGetStatus", "lastPinpointResponse", "state"),
  setPUID: copying("TasSetPUID"),

  tasResultToString(code: number | string) {
    const constants = deviceRisk.constants();
    const known = Object.entries(resultTexts).find(([name]) => constants[`TAS_RESULT_${name}`] === Number(code));
    return known?.[1] ?? "undefined error";
  },
};

/** The one door to the risk library. No operation fails: its answer tells. */
export const TasBridge = {
  ...TasBridgeShared,

  initialize: (...given: unknown[]) => answerOr(failed, "TasInitialize", ...given),
  waitForBackgroundOps: (milliseconds: number) => answerOr(failed, "TasWaitForBackgroundOps", milliseconds),
  draRecalcRiskAssessment: (mode: number) => answerOr(failed, "TasDraRecalcRiskAssessment", mode),
  getRiskAssessment: () => answerOr({ ...failed, tasObject: null }, "TasDraGetRiskAssessment"),
  getRiskItemCount: (handle: unknown) => answerOr({ ...failed, numOfRisks: [0] }, "TasDraGetRiskItemCount", handle),
  getRiskAssessmentItemByIndex: (handle: unknown, index: number) =>
    answerOr(getDefaultRiskAssessmentForIOS(), "TasDraGetRiskAssessmentItemByIndex", handle, index),
  getRiskAssessmentItemByName: (handle: unknown, name: string) =>
    answerOr(getDefaultRiskAssessmentForAndroid(), "TasDraGetRiskAssessmentItemByName", handle, name),
  releaseRiskAssessment: (handle: unknown) =>
    deviceRisk
      .call("TasDraReleaseRiskAssessment", handle)
      .then(({ tasResult }) => tasResult)
      .catch(() => ({ tasResult: -2 })),

  // The rest of the library's interface, which a scan doesn't need.
  finalize: copying("TasFinalize"),
  startBackgroundOps: copying("TasStartBackgroundOps"),
  getCurrentVersion: copying("TasGetCurrentVersion", "major", "minor", "build", "apiLevel", "confVer", "lastUpdated"),
  getDeviceKey: copying("TasGetDeviceKey", "deviceKey"),
  getSecuredDeviceKey: copying("TasGetSecuredDeviceKey", "deviceKey"),
  raCreateSession: copying("TasRaCreateSession", "tasObject"),
  raDestroySession: copying("TasRaDestroySession"),
  raGetRiskAssessment: thirdOrZero(
    copying("TasRaGetRiskAssessment", "recommendation", "reasonId", "reason", "riskScore", "resolutionId"),
  ),
  raCreateActivityData: copying("TasRaCreateActivityData", "raActivityData"),
  raDestroyActivityData: copying("TasRaDestroyActivityData"),
  raActivityAddData: copying("TasRaActivityAddData"),
  raNotifyUserActivity: thirdOrZero(copying("TasRaNotifyUserActivity")),
  resetAppId: copying("TasResetAppId", "tasObject"),
};
