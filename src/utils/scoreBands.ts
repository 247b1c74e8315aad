import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Colors } from "@/tables/Colors";

interface Band {
  from: number;
  upTo: number;
}

/** What lies between two bands or outside them belongs to `otherwise`. */
const bandOf = <Row extends Band>(score: number, bands: readonly Row[], otherwise: Row) =>
  bands.find(({ from, upTo }) => from <= score && score <= upTo) ?? otherwise;

const topCreditBand = { from: 781, upTo: Infinity, text: "excellent", scoreColor: Colors.lightModeGreen } as const;
const creditBands = [
  { from: -Infinity, upTo: 600, text: "veryPoor", scoreColor: Colors.lightModeRed },
  { from: 601, upTo: 657, text: "poor", scoreColor: Colors.lightModeOrange },
  { from: 658, upTo: 719, text: "fair", scoreColor: Colors.lightModeGreen },
  { from: 720, upTo: 780, text: "good", scoreColor: Colors.lightModeGreen },
  topCreditBand,
] as const;

/** The band of a credit score. A missing score counts as the top one. */
export function getScoreValues(score: number) {
  const { text, scoreColor } = bandOf<(typeof creditBands)[number]>(score, creditBands, topCreditBand);
  return { lenderText: MessageConstants.Credit[text], scoreColor };
}

const leastProtected = { from: 0, upTo: 49, name: "Least" } as const;
const protectionBands = [
  leastProtected,
  { from: 50, upTo: 89, name: "Slightly" },
  { from: 90, upTo: 100, name: "Most" },
] as const;

const protectionName = (score: number) =>
  bandOf<(typeof protectionBands)[number]>(score, protectionBands, leastProtected).name;

const protectionCategory = (name: ReturnType<typeof protectionName>) =>
  MessageConstants.Breach[`${name.toLowerCase() as Lowercase<typeof name>}ProtectedCategory`];

/** The category of a safety score, with the colours of the gauge's arcs. */
export function getScoreDataOutOfHundred(score: number) {
  const name = protectionName(score);
  return {
    riskCategory: protectionCategory(name),
    graphColors: AppConstants[`exposureRadar${name}ProtectedGraphColors`],
  };
}

/** The same, with the colours of the ring that holds the gauge's pointer. */
export function getScoreDataOutOfHundredForPointer(score: number) {
  const name = protectionName(score);
  return {
    riskCategory: protectionCategory(name),
    graphColors: AppConstants[`exposureRadar${name}ProtectedGraphColorsForPointer`],
  };
}

const lowRisk = {
  from: 1,
  upTo: 3,
  name: "lowRisk",
  light: Colors.lightModeGreen,
  dark: Colors.darkModeGreen,
} as const;
const riskBands = [
  lowRisk,
  { from: 4, upTo: 6, name: "moderateRisk", light: Colors.lightModeOrange, dark: Colors.darkModeOrange },
  { from: 7, upTo: 10, name: "highRisk", light: Colors.lightModeRed, dark: Colors.darkModeRed },
] as const;

/** The level of a single breach. */
export function getScoreDataOutOfTen(score: number, isLightMode = false) {
  const { name, light, dark } = bandOf<(typeof riskBands)[number]>(score, riskBands, lowRisk);
  return {
    riskColor: isLightMode ? light : dark,
    riskCategory: MessageConstants.Breach[`${name}Category`],
    riskSeverity: MessageConstants.Breach[name],
  };
}
