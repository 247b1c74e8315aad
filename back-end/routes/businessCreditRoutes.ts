/*
 * Answers the calls about a business's credit: searching companies, linking with a bureau,
 * ordering and reading reports, and the history of scores. Each bureau has a file on the account
 * with a state, a monitoring flag and a list of reports in the order they were made. Registering
 * links the file and makes a first report, ordering adds another, and reading turns one entry into
 * a full report by combining its score and day with the person's data and fixed figures. The
 * report code relies on that order to find the latest report and the one before it.
 */
import { type GatewayRoutes, given, list, oneOf, optional, record, routeText, text, writes } from "../route";
import { companies } from "../seed/businessCredit";
import { type Account, addDays, type BureauCode, type BureauFile, type Day, slashed } from "../world";

/**
 * Without a business the account counts as having no files, even though the bureaus object exists,
 * so status and history come out empty.
 */
const filesOf = ({ business, bureaus }: Account) =>
  (business ? Object.entries(bureaus) : []) as [BureauCode, BureauFile][];

/** How far the business is linked with the bureaus; a bureau that is linked has no entry in the first list. */
export function businessLinks(account: Account) {
  // States other than linked and unlinked, such as SUBMITTED, are passed on as they are, while the
  // monitoring list names each bureau whatever its state.
  const files = filesOf(account);
  return {
    businessProfileStatus: files
      .filter(([, { state }]) => state !== "linked" && state !== "unlinked")
      .map(([provider, { state }]) => ({ provider, status: state })),
    isBCMMonitored: files.map(([provider, { isMonitored }]) => ({ provider, value: isMonitored })),
  };
}

/**
 * The limits are exclusive: 71 is an A, 70 a B, 50 a C and 30 a D.
 */
const creditsafeRating = (score: number) => (score > 70 ? "A" : score > 50 ? "B" : score > 30 ? "C" : "D");
/**
 * The two scales run in opposite directions. For CREDITSAFE a high score is good, so 51 is low
 * risk and 50 moderate; for the other bureau a low one is, so 2 is low risk and 3 moderate.
 */
const riskOf = (bureau: BureauCode, score: number) =>
  (bureau === "CREDITSAFE" ? score > 50 : score < 3) ? "Low Risk" : "Moderate Risk";

/** The report's sections, by the keys from which the app makes their titles. */
function companyReport(account: Account, bureau: BureauCode, at: number) {
  const { reports } = account.bureaus[bureau];
  // For the first report, at is 0 and the entry before it is undefined, so the previous score,
  // rating and risk are sent as empty text.
  const [previous, current] = [reports[at - 1], reports[at]];
  const { address, phone, firstName, lastName } = account.person;
  const day = current?.day ?? "";
  // Tests for undefined instead of falsiness, so a score of 0 would still get a rating.
  const rating = (score?: number) =>
    score === undefined ? "" : bureau === "CREDITSAFE" ? creditsafeRating(score) : `Class ${score}`;
  // Counts back from the report's day in steps of the given number of days, newest first. Five
  // steps of 7 make the weekly inquiries; six steps of 30 make the monthly trend, which is then
  // reversed to run from oldest to newest.
  const months = (count: number, step: number) =>
    Array.from({ length: count }, (_, index) => addDays(day, -step * index));
  // The figures vary by index alone, so the same report reads the same each time: inquiries run 0,
  // 2, 4, 1, 3 and days beyond terms 3, 4, 5, 6, 3, 4.
  return {
    company_details: {
      company_name: account.business?.name ?? "",
      address: `${address.street}, ${address.city}, ${address.state} ${address.zip}`,
      phone_number: phone,
      legal_form: "Limited liability company",
    },
    corporate_officers: [{ name: `${firstName} ${lastName}`, position: "Owner" }],
    credit_inquiries: months(5, 7).map((week, index) => ({
      week_start_date: week,
      number_of_inquiries: (index * 2) % 5,
    })),
    commentary: {
      first: "The company pays its suppliers on time.",
      second: "No legal filings were found in the last five years.",
    },
    credit_score_and_limit: {
      current_score: `${current?.score ?? ""}`,
      current_rating: rating(current?.score),
      current_risk_rating: current ? riskOf(bureau, current.score) : "",
      current_recommended_credit_limit: "$18,500",
      previous_score: `${previous?.score ?? ""}`,
      previous_rating: rating(previous?.score),
      previous_risk_rating: previous ? riskOf(bureau, previous.score) : "",
      previous_recommended_credit_limit: "$17,000",
      paydex_score: bureau === "DUNBRADSTREET" ? "78" : "",
      trade_experience_count: "14",
    },
    trade_payment_data: { days_beyond_terms: 4, industry_days_beyond_terms: 9, trade_lines: 14 },
    monthly_dbt_trends: months(6, 30)
      .reverse()
      .map((month, index) => ({ month, days_beyond_terms: 3 + (index % 4) })),
    legal_filings: { bankruptcies: 0, tax_liens: 0 },
    uniform_commercial_code_finings: [
      { filed: slashed(addDays(day || "2024-01-01", -900)), secured_party: "Lantern Savings" },
    ],
  };
}

/** Word for word: the app compares it. */
const notLinked: Record<BureauCode, string> = {
  CREDITSAFE: "Failed to retrieve business credit report : No company is being monitored for subscriber.",
  DUNBRADSTREET: "Failed to retrieve business credit report : No Duns Number Found for Following Subscriber",
};

/**
 * Answers with a list of one entry, for failures too.
 */
function reportAnswer(account: Account, bureau: BureauCode, id?: string) {
  const { state, reports } = account.bureaus[bureau];
  // Without an id the latest report is taken. An unknown id and an empty list both give -1, which
  // finds no report and leads to the failure answer below.
  const at = id ? reports.findIndex((one) => one.id === id) : reports.length - 1;
  const report = reports[at];
  // A file in any state but unlinked can still show the reports it has, so a pending one isn't
  // refused for its state.
  if (!account.business || state === "unlinked" || !report)
    return [{ IsSuccess: false, HasError: true, Errors: [notLinked[bureau]] }];
  return [
    {
      IsSuccess: true,
      HasError: false,
      Errors: [],
      CreatedDate: slashed(report.day),
      ...(bureau === "DUNBRADSTREET" && { RegistrationStatus: "Active" }),
      businessCompanyReport: companyReport(account, bureau, at),
    },
  ];
}

function makeReport({ bureaus }: Account, bureau: BureauCode, today: Day) {
  const { reports } = bureaus[bureau];
  const last = reports.at(-1);
  // At most one report per bureau and day, so registering and then ordering on the same day
  // returns the same report.
  if (last?.day === today) return;
  // Ids are numbered across all bureaus, because the credit history mixes their reports in one
  // list. The first id is 8101; if the highest so far is 8105, the next is 8106.
  const ids = Object.values(bureaus).flatMap((file) => file.reports.map(({ id }) => Number(id)));
  // A CREDITSAFE score rises by one per report, from 66 up to at most 100, while the other bureau
  // repeats its last score or starts at 3. Appending keeps the newest report last, as the readers
  // expect.
  reports.push({
    id: `${Math.max(8100, ...ids) + 1}`,
    day: today,
    score: bureau === "CREDITSAFE" ? Math.min((last?.score ?? 65) + 1, 100) : (last?.score ?? 3),
  });
}

const provider = oneOf("CREDITSAFE", "DUNBRADSTREET");

export const businessCreditRoutes: GatewayRoutes = {
  "{edition}:api/SmallBusinessCreditReport/GetBusinessCreditReport": given(
    { CreditProvider: provider, ReportPK: optional(text) },
    ({ account }, { CreditProvider, ReportPK }) => reportAnswer(account, CreditProvider, ReportPK),
  ),

  "{edition}:api/SmallBusinessCreditReport/SearchCompany": given(
    { Name: text, City: text, State: text, SearchLimit: oneOf("10"), CreditProvider: provider },
    (_, { Name, City, State }) => {
      // A blank search term is contained in any value, so City and State may be left empty. Name
      // may not: a blank one finds nothing instead of every company.
      const fits = (value: string, wanted: string) => value.toLowerCase().includes(wanted.trim().toLowerCase());
      const found = companies.filter(
        (one) => Name.trim() !== "" && fits(one.name, Name) && fits(one.city, City) && fits(one.state, State),
      );
      // Finding no company is no error: HasError stays false and Companies is null, not an empty
      // list.
      return {
        HasError: false,
        Companies:
          found.length > 0
            ? found.map((one) => ({
                Id: one.id,
                Name: one.name,
                Address: one.address,
                City: one.city,
                State: one.state,
                Zip: one.zip,
                PhoneNumber: one.phone,
              }))
            : null,
      };
    },
  ),

  "{edition}:api/SmallBusinessCreditReport/RegisterBusinessForCreditMonitoring": writes(
    given(
      {
        BusinessInfoList: list(
          record({
            CompanyId: text,
            Name: text,
            Address: text,
            City: text,
            State: text,
            Zip: text,
            PhoneNumber: text,
            CreditProvider: provider,
          }),
        ),
      },
      ({ account, world }, { BusinessInfoList }) => {
        // Only the bureau of each entry is used; the company's own details are not stored. The
        // file is changed in place, and a repeated registration on one day adds no second report.
        for (const { CreditProvider } of BusinessInfoList) {
          Object.assign(account.bureaus[CreditProvider], { state: "linked", isMonitored: true });
          makeReport(account, CreditProvider, world.today);
        }
        return { HasError: false };
      },
    ),
  ),

  "{edition}:api/SmallBusinessCreditReport/OrderNewBusinessCreditReport": writes(
    given({ CreditProvider: provider }, ({ account, world }, { CreditProvider }) => {
      // A file that isn't linked gets no new report, but the call still answers with the latest
      // one there is, or with the failure text.
      if (account.bureaus[CreditProvider].state === "linked") makeReport(account, CreditProvider, world.today);
      return reportAnswer(account, CreditProvider);
    }),
  ),

  "{edition}:api/SmallBusinessCreditReport/GetBusinessCreditScoreTracker": given(
    { CreditProvider: provider, MaxLimit: oneOf("0") },
    ({ account }, { CreditProvider }) => ({
      IsSuccess: true,
      Score: account.bureaus[CreditProvider].reports.map(({ day, score }) => ({
        CreatedDate: `${slashed(day)} 9:05:00 AM`,
        Value: `${score}`,
      })),
    }),
  ),

  "{edition}:api/SmallBusinessCreditReport/GetSMBCreditHistory": routeText(({ account }) =>
    filesOf(account)
      .flatMap(([bureau, { reports }]) => reports.map((report) => ({ ...report, bureau })))
      .sort((one, other) => other.day.localeCompare(one.day))
      .map(({ id, day, bureau }) => ({
        alertID: id,
        alertDate: slashed(day),
        alertType: "REPORT",
        serviceType: bureau === "CREDITSAFE" ? "BIZCRDRPRT" : "BIZCRDRPT_DB",
      })),
  ),

  "{edition}:api/SmallBusinessCreditReport/CreateSalesForceBusinessProfileCase": writes(
    given(
      {
        BusinessName: text,
        Email: text,
        Street: text,
        PostalCode: text,
        City: text,
        State: text,
        Phone: text,
        CharterOrFileNumber: text,
        CompanyEIN: text,
        BusinessWebsite: text,
        CreditProvider: provider,
        FirstName: optional(text),
        LastName: optional(text),
        DunsNumber: optional(text),
      },
      ({ account }, { CreditProvider }) => {
        // From here on businessLinks lists this bureau with the status SUBMITTED, until a
        // registration sets it to linked. Existing reports are left alone.
        account.bureaus[CreditProvider].state = "SUBMITTED";
        return { HasError: false };
      },
    ),
  ),
};
