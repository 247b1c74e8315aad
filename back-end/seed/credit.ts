import { addDays, type Bureau, type CreditFile, type Day, type Tradeline } from "../world";

/** The bureaus never quite agree: what the others add to the first one's score. */
export const differences: Record<Bureau, number> = { Veltrum: 0, Halvorix: 9, Quenbridge: -6 };
export const bureaus = Object.keys(differences) as Bureau[];

/** The services under which reports are made, and the days after which the next one may be had. */
const reportEvery: Record<string, number> = {
  "SVCLVL-VQ-DCRDRPT-SCORE": 1,
  "SVCLVL-VQ-MCRDRPT-3B-SCORE": 30,
  "SVCLVL-VQ-QCRDRPT-SCORE": 90,
  "SVCLVL-VQ-CA-QCRDRPT-SCORE": 90,
  "SVCLVL-HVX-ACRDRPT-3B-SCORE": 365,
  "three-bureau-credit-report": 30,
};
export const daysBetweenReports = (serviceCode: string) => reportEvery[serviceCode] ?? 30;
export const coversThreeBureaus = (serviceCode: string) => /3B|three-bureau/.test(serviceCode);
export const reportServicesIn = (codes: string[]) => codes.filter((code) => code in reportEvery);

type Row = [
  creditor: string,
  opened: number,
  limit: number,
  payment: number,
  balance: number,
  lateMonths: number[],
  reportedTo: Bureau[],
];
const rows: Row[] = [
  ["Lantern Savings Card", -2600, 8000, 85, 1240.5, [], bureaus],
  ["Fairport Home Loans", -1900, 240000, 1310, 198400, [9], bureaus],
  ["Quarry Auto Finance", -900, 21000, 389, 9320, [4, 5], bureaus],
  ["Millpond Store Card", -430, 1500, 25, 0, [], ["Veltrum", "Quenbridge"]],
];

const seedTradelines = (today: Day): Tradeline[] =>
  rows.map(([creditor, opened, limit, payment, balance, lateMonths, reportedTo], index) => ({
    id: `${index + 1}`,
    creditor,
    phone: `585555016${index}`,
    address: `${10 + index} Bank Square, Fairport, NY 14450`,
    lastFour: `${4410 + index}`,
    reportedTo,
    opened: addDays(today, opened),
    closed: balance === 0 ? addDays(today, -60) : null,
    limit,
    payment,
    balance,
    pastDue: 0,
    lateMonths,
  }));

/** The same as a month ago: the latest report of three bureaus is that old, and a page may show its score beside today's. */
function scoreBefore(months: number) {
  const change = Math.max(0, months - 1);
  return 742 - Math.round(change * 3.5 + (change % 3) * 4);
}

/** A year of scores, and reports for each service that gives them; all of them old enough for the next. */
export function seedCredit(today: Day, services: string[]): CreditFile {
  const reports = reportServicesIn(services).flatMap((serviceCode) => {
    const every = daysBetweenReports(serviceCode);
    return [4, 3, 2, 1].map((past) => ({ day: addDays(today, -every * past - 1), serviceCode }));
  });
  return {
    scores: Array.from({ length: 13 }, (_, index) => 12 - index).map((month) => ({
      day: addDays(today, -30 * month - 2),
      value: scoreBefore(month),
    })),
    reports: reports
      .sort((one, other) => one.day.localeCompare(other.day))
      .map((report, index) => ({ id: `${8001 + index}`, ...report })),
    tradelines: seedTradelines(today),
    inquiries: [
      { requestor: "Quarry Auto Finance", day: addDays(today, -905), kind: "Automotive" },
      { requestor: "Millpond Stores", day: addDays(today, -433), kind: "Retail" },
      { requestor: "Lantern Mobile", day: addDays(today, -20), kind: "Utilities" },
    ],
    formerAddresses: ["7 Quarry Lane, Fairport, NY 14450"],
    lock: "UN_LOCKED",
    trouble: null,
  };
}
