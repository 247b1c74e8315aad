import { buildSettings } from "@/platform/buildSettings";
import type { RiskAnswer } from "@/platform/modules/riskLibrary";
import type { RiskItem } from "@/stores/mobileScan";
import { TasBridge } from "./TasBridge";

const androidElements = [
  "device.emulator",
  "virtual.env",
  "malware.sms_stealers",
  "plat.android.apprestrict",
  "os.ver_up_to_date",
  "malware.any",
  "os.rooted.hiders",
  "os.rooted",
];
const alreadyInitialized = -9;
const recalculationMode = 2;

/** iOS answers each field as a list of one text. */
const plain = (field: unknown) => (Array.isArray(field) ? field[0] : field);
/** Not by `Number`, to which null and an empty text are 0: success, and no risk. */
const numberOf = (field: unknown) => Number.parseFloat(plain(field));
const resultOf = ({ tasResult }: RiskAnswer) => numberOf(tasResult);
const succeeds = async (step: Promise<RiskAnswer>) => resultOf(await step) === 0;

async function initialize(option: number) {
  const { RISK_VENDOR_ID, RISK_APPLICATION_ID } = buildSettings;
  const result = resultOf(await TasBridge.initialize(RISK_VENDOR_ID, RISK_APPLICATION_ID, "Ironvale", option, 1));
  return result === 0 || result === alreadyInitialized;
}

/** One read after the other. An item without a name or without a value wasn't read, whatever its result says. */
async function readItems<Key>(keys: Key[], read: (key: Key) => Promise<RiskAnswer>) {
  const items: RiskItem[] = [];
  for (const key of keys) {
    const answer = await read(key);
    const item = {
      initialized: true,
      itemName: plain(answer.name),
      itemValue: numberOf(answer.value),
      itemValueTag: 0,
      lastCalculated: plain(answer.lastCalculated) ?? "",
      additionalData: plain(answer.additionalData) ?? "",
    };
    if (resultOf(answer) === 0 && item.itemName && !Number.isNaN(item.itemValue)) items.push(item);
  }
  return items;
}

/** What the risk library finds; nothing when one of its steps fails. */
export async function scanItemsForAndroid() {
  const isReady =
    (await initialize(4)) &&
    (await succeeds(TasBridge.draRecalcRiskAssessment(recalculationMode))) &&
    (await succeeds(TasBridge.waitForBackgroundOps(15_000)));
  const assessment = isReady && (await TasBridge.getRiskAssessment());
  if (!assessment || resultOf(assessment) !== 0) return [];
  const handle = assessment.tasObject;
  const names = (await succeeds(TasBridge.getRiskItemCount(handle))) ? androidElements : [];
  const items = await readItems(names, (name) => TasBridge.getRiskAssessmentItemByName(handle, name));
  await TasBridge.releaseRiskAssessment(handle);
  return items;
}

/** On iOS the library waits before it recalculates, lists its items itself and wants no handle back. */
export async function scanItemsForIOS() {
  const isReady =
    (await initialize(0)) &&
    (await succeeds(TasBridge.waitForBackgroundOps(2000))) &&
    (await succeeds(TasBridge.draRecalcRiskAssessment(recalculationMode)));
  const assessment = isReady && (await TasBridge.getRiskAssessment());
  if (!assessment || resultOf(assessment) !== 0) return [];
  const handle = assessment.tasObject;
  const count = await TasBridge.getRiskItemCount(handle);
  const length = resultOf(count) === 0 ? numberOf(count.numOfRisks) : 0;
  const indexes = Array.from({ length }, (_item, index) => index);
  return readItems(indexes, (index) => TasBridge.getRiskAssessmentItemByIndex(handle, index));
}
