/*
 * Answers a request for credit scores and a report, as they stood on a given day. `creditAnswer`
 * chooses the bureaus by service code and the score by day, then has `creditReport` narrow the
 * account's credit lines and inquiries to that day and lay them out for each bureau. The account
 * is only read.
 */
import { bureaus, coversThreeBureaus, daysBetweenReports, differences } from "./seed/credit";
import { type Account, addDays, type Bureau, type Day, slashed } from "./world";

/**
 * Rounds to cents, since sums of fractions drift: 0.1 and 0.2 add up to 0.30000000000000004 and
 * come out as 0.3. An empty list gives 0.
 */
const total = (values: number[]) => Math.round(values.reduce((sum, value) => sum + value, 0) * 100) / 100;

/** The months of two years, with "C" for paid in time and "1" for late. */
function paymentHistory(today: Day, lateMonths: number[]) {
  // `ago` counts months back from the current one, which is 0, so the newest comes first and
  // `lateMonths` must hold offsets of the same kind.
  return Array.from({ length: 24 }, (_, ago) => {
    // Steps of an average month, 30.44 days, stay within the intended months when counted from the
    // 15th. Counted from 1 March, one step back would land in January and skip February.
    const day = addDays(`${today.slice(0, 7)}-15`, -30.44 * ago);
    return {
      year: Number(day.slice(0, 4)),
      month: Number(day.slice(5, 7)),
      status: lateMonths.includes(ago) ? "1" : "C",
    };
  });
}

/** The credit file as it stood on a day, in the words of the bureaus asked. */
export function creditReport({ credit, person }: Account, asked: Bureau[], day: Day) {
  const known = credit.tradelines.filter(({ opened }) => opened <= day);
  const inquiries = credit.inquiries.filter((inquiry) => inquiry.day <= day);
  const { street, city, state, zip } = person.address;
  const addresses = [`${street}, ${city}, ${state} ${zip}`, ...credit.formerAddresses];
  // A line closed after the day still counts as open; one closed on the day itself counts as
  // closed.
  const isOpen = ({ closed }: { closed: Day | null }) => !closed || closed > day;
  // Balances, payments and overdue amounts are taken as stored; the day decides which lines count
  // and whether they are open. Closed lines add to the balances but not to the monthly payments.
  const summaryOf = (bureau: string, lines: typeof known) => ({
    "credit-bureau": bureau,
    "total-accounts": lines.length,
    "open-accounts": lines.filter(isOpen).length,
    "closed-accounts": lines.filter((line) => !isOpen(line)).length,
    "total-balances": total(lines.map(({ balance }) => balance)),
    "total-monthly-payments": total(lines.filter(isOpen).map(({ payment }) => payment)),
    "delinquent-accounts": lines.filter(({ pastDue }) => pastDue > 0).length,
    "inquiries-last-2-years": inquiries.filter((inquiry) => inquiry.day > addDays(day, -730)).length,
    "number-public-records": 0,
  });
  const perBureau = <T>(rows: (bureau: Bureau) => T[]) => asked.flatMap(rows);
  // "Merge" is worked out from the lines themselves, not by adding up the bureaus, so a line
  // reported to three of them counts once. In `history` that line has three rows, tied together by
  // `mappingKey`.
  return {
    summary: [
      ...perBureau((bureau) => [
        summaryOf(
          bureau,
          known.filter(({ reportedTo }) => reportedTo.includes(bureau)),
        ),
      ]),
      ...(asked.length > 1 ? [summaryOf("Merge", known)] : []),
    ],
    history: known.flatMap((line) =>
      asked
        .filter((bureau) => line.reportedTo.includes(bureau))
        .map((bureau) => ({
          mappingKey: line.id,
          creditorName: line.creditor,
          bureau,
          accountNumber: `XXXX${line.lastFour}`,
          dateOpened: slashed(line.opened),
          ...(!isOpen(line) && line.closed && { dateClosed: slashed(line.closed) }),
          dateReported: slashed(day),
          accountStatus: isOpen(line) ? "Open" : "Closed",
          highBalance: line.limit,
          monthlyPayment: line.payment,
          currentBalance: line.balance,
          amountPastDue: line.pastDue,
          monthlyHistoryList: paymentHistory(day, line.lateMonths),
        })),
    ),
    personalInformation: perBureau((bureau) => [
      { bureau, borrowerName: `${person.firstName} ${person.lastName}`, birth: slashed(person.birth) },
    ]),
    addressInformation: perBureau((bureau) => addresses.map((address) => ({ bureau, address }))),
    recentInquiries: perBureau((bureau) =>
      inquiries.map((inquiry) => ({
        bureau,
        requestor: inquiry.requestor,
        "date-requested": slashed(inquiry.day),
        "inquery-type": inquiry.kind,
      })),
    ),
    contactInformation: perBureau((bureau) =>
      known.map(({ creditor, address, phone }) => ({ bureau, name: creditor, address, telephone: phone })),
    ),
  };
}

const factors = [
  "Balance on credit card account",
  "Mortgage account opened in last 12 months",
  "Insufficient credit experience",
];

/** Scores and report, as of the day on which the report was made. */
export function creditAnswer(account: Account, serviceCode: string, day: Day) {
  const { scores, trouble } = account.credit;
  const asked = coversThreeBureaus(serviceCode) ? bureaus : bureaus.slice(0, 1);
  // Takes the last score not later than the day, which needs `scores` sorted from old to new. A
  // day before the first score falls back to the first; an empty list leads to no scores.
  const score = scores.findLast((one) => one.day <= day) ?? scores[0];
  // Trouble with the credit file empties `scores` and adds a status, but the report is still sent.
  return {
    ...(trouble && { "vq-status": trouble }),
    scores:
      trouble || !score
        ? []
        : asked.map((bureau) => {
            const value = score.value + differences[bureau];
            // The rank places the score on the range from 300 to 850 as a percentage: 740 is 440
            // of 550 points, so 80.
            return {
              abbreviation: bureau,
              type: bureau === "Veltrum" ? "VQCVantageScore3" : `${bureau}VantageScore3`,
              "risk-score": `${value}`,
              "population-rank": Math.round(((value - 300) / 550) * 100),
              "inquiry-date": score.day,
              "score-factor-list": factors,
            };
          }),
    "update-date": slashed(day),
    "next-update-date": slashed(addDays(day, daysBetweenReports(serviceCode))),
    creditReport: creditReport(account, asked, day),
  };
}
