import { MessageConstants } from "@/i18n/MessageConstants";
import type { AlertDetailRow } from "./alertDetailRows";
import { bureauAlertKinds } from "./bureauAlertKinds";
import { childOf, getDate, hasChild, memberOf } from "./bureauValues";

/** In the order of their rows. Each ends the name of its detail element in its own way. */
const bureaus = [
  { code: "VQC", suffix: "AlertsDetail" },
  { code: "QNB", suffix: "AlertDetail" },
  { code: "HVX", suffix: "AlertDetail" },
  { code: "VQCAN", suffix: "AlertDetails" },
];

function handleAllVQAlertByType(detail: unknown, code: string) {
  for (const { name, nested, rows } of bureauAlertKinds) {
    const outer = childOf(detail, name);
    const element = nested ? childOf(outer, code + nested) : outer;
    if (element !== undefined) return rows(element, code);
  }
  return [];
}

function getVQDataArray(component: unknown, { code, suffix }: (typeof bureaus)[number]): AlertDetailRow[] {
  const alerts = ["GetAlertsResponseSuccess", "Alerts", "AlertType"].reduce(memberOf, component);
  const alert = childOf(alerts, `${code}Alert`);
  const detail = childOf(alert, code + suffix);
  if (memberOf(component, "Type") !== `${code}AlertDetails` || detail === undefined) return [];
  const rows = handleAllVQAlertByType(detail, code);
  const available = childOf(alert, "AvailableDate") ?? "";
  if (available === "" || hasChild(detail, "GenericAlert")) return rows;
  return [{ key: MessageConstants.Alerts.alertDate, value: getDate(available) }, ...rows];
}

/** The rows of all bureau alerts in one component or a list of them. Whatever it can't read gives no row, or "N/A". */
export function getVQAlertDataArray(bundle: unknown) {
  const components = [bundle].flat();
  return bureaus.flatMap((bureau) => components.flatMap((component) => getVQDataArray(component, bureau)));
}
