import { os } from "@/platform/os";
import { type Scripted, scripted } from "@/platform/scripting/scripted";
import type { DeviceRisk, RiskAnswer } from "./deviceRisk";

export interface RiskItem {
  name: string;
  /** 0 is good, above 0 a risk. */
  value: number;
  lastCalculated: string;
  additionalData: string;
}

const good = (name: string): RiskItem => ({ name, value: 0, lastCalculated: "1735732800", additionalData: "" });

const soundPhone = () =>
  [
    "device.emulator",
    "virtual.env",
    "malware.sms_stealers",
    "plat.android.apprestrict",
    "os.ver_up_to_date",
    "malware.any",
    "os.rooted.hiders",
    "os.rooted",
  ].map(good);

const handle = "assessment";

/** Each platform's library answers in its own form. */
const inForm = (answer: RiskAnswer): RiskAnswer =>
  os === "ios" ? Object.fromEntries(Object.entries(answer).map(([key, value]) => [key, [`${value}`]])) : answer;

const results = ["SUCCESS", "GENERAL_ERROR", "INTERNAL_ERROR", "WRONG_ARGUMENTS", "DRA_ITEM_NOT_FOUND"];

const library: Scripted<DeviceRisk> = scripted<DeviceRisk>("deviceRisk", {
  async call(name, ...given) {
    const { items } = deviceRisk;
    const read = (item: RiskItem | undefined) => inForm(item ? { tasResult: 0, ...item } : { tasResult: -4 });
    switch (name) {
      case "TasDraGetRiskAssessment":
        return inForm({ tasResult: 0, tasObject: handle });
      case "TasDraGetRiskItemCount":
        return inForm({ tasResult: 0, numOfRisks: items.length });
      case "TasDraGetRiskAssessmentItemByIndex":
        return read(items[Number(given[1])]);
      case "TasDraGetRiskAssessmentItemByName":
        return read(items.find((item) => item.name === given[1]));
      default:
        return inForm({ tasResult: 0 });
    }
  },
  constants: () => Object.fromEntries(results.map((name, index) => [`TAS_RESULT_${name}`, index ? -index : 0])),
});

/** A phone without any risk; a test puts others into `items`. */
export const deviceRisk: Scripted<DeviceRisk> & { items: RiskItem[] } = Object.assign(library, { items: soundPhone() });
