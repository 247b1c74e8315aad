import type { AlertDetailEntry } from "@/api/useAlertsApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";

/** One labelled line of an alert's details. The value is HTML. */
export interface AlertDetailRow {
  key: string;
  value: string;
}

/** A list of the server's, which may be missing. */
export const listOf = <Item>(list: Item[] | null | undefined) => (Array.isArray(list) ? list : []);

/** Every pair, the empty ones too. */
export const getAllKeyValues = (labelled: object | null | undefined): AlertDetailRow[] =>
  Object.entries(labelled ?? {}).map(([key, value]) => ({ key, value: typeof value === "object" ? "" : `${value}` }));

/** The pairs that hold a text. */
export const getKeyValueArrayForBwdAlert = (labelled: object | null | undefined): AlertDetailRow[] =>
  Object.entries(labelled ?? {})
    .filter(([, value]) => typeof value === "string" && value !== "")
    .map(([key, value]) => ({ key, value }));

export const getKeyValueArray = (alertDetails: AlertDetailEntry["alertDetails"]) =>
  getKeyValueArrayForBwdAlert(alertDetails?.alertItemDetails);

/** The whole record, and what of it is for its card. */
export function getKeyValueArrayForMultipleSexOffenderAlert(record: object) {
  const keyValueArray = getKeyValueArrayForBwdAlert(record);
  const keyValueToShow = keyValueArray.filter(({ key }) => ["Name", "Address", "Address 1"].includes(key));
  return { keyValueArray, keyValueToShow };
}

const riskBands = [
  { from: 1, upTo: 3, name: "lowRisk" },
  { from: 4, upTo: 6, name: "moderateRisk" },
  { from: 7, upTo: 10, name: "highRisk" },
] as const;

function getScoreLabelStatus(score: number) {
  const band = riskBands.find(({ from, upTo }) => from <= score && score <= upTo);
  const { Breach, Common } = MessageConstants;
  return band ? `    ${Breach[band.name]} (${score} ${Common.of} 10)` : "";
}

/** Adds the breach of an entry that has one, in the order in which the server names its parts. */
export function getBreachKeyValues({ alertBreachDetails: breach }: AlertDetailEntry, rows: AlertDetailRow[]) {
  if (!breach) return rows;
  const actions = listOf(breach.actionList?.actionList).filter((action) => action?.name);
  const values = {
    organizationName: `${breach.organizationName ?? ""}`,
    score: `${breach.score ?? ""} ${getScoreLabelStatus(breach.score)}`,
    actionList: actions.map(({ name }) => `• ${name}`).join("\n\n"),
  };
  const names = Object.keys(breach).filter((name): name is keyof typeof values => Object.hasOwn(values, name));
  const breachRows = names.map((name) => ({ key: MessageConstants.Alerts[name], value: values[name] }));
  return [...rows, ...breachRows.filter(({ value }) => value)];
}

const { Key, Type } = AppConstants.Alerts;

function inDollars(figure: string) {
  const isNumber = figure !== "" && !Number.isNaN(Number(figure));
  return `$${isNumber ? Number(figure).toLocaleString(undefined, { minimumFractionDigits: 2 }) : figure}`;
}

/** The values come as "measure|figure". The last one's measure chooses the texts. */
export function getNegativeDataAlertValues(allRows: AlertDetailRow[]) {
  const changes = allRows
    .filter(({ key }) => key === Key.newValue || key === Key.previousValue)
    .map(({ key, value }) => ({ key, parts: value.split("|") }))
    .filter(({ parts }) => parts.length === 2);
  const rows = changes.map(({ key, parts: [measure, figure = ""] }) => ({
    key,
    value: measure === Type.dfa ? inDollars(figure) : figure,
  }));
  const measure = (["dfa", "dfc"] as const).find((name) => Type[name] === changes.at(-1)?.parts[0]);
  const { Alerts } = MessageConstants;
  const texts = measure && {
    message: Alerts[`${measure}NegativeDataMessage`],
    term: Alerts[`${measure}MessageBold`],
    explanation: Alerts[`${measure}Message`],
  };
  return { rows, texts };
}
