import { useCreditScoreLogic } from "@/features/credit/score/useCreditScoreLogic";
import { I18nService } from "@/i18n/I18nService";
import { telemetry } from "@/platform/telemetry";
import { CreditStore } from "@/stores/CreditStore";
import type { ParentBureauReport } from "@/stores/creditRecords";
import { giveCredit, resetCredit } from "@/test/creditSubscriber";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { AccountUtils } from "@/utils/AccountUtils";
import { createHistoryData, listSections, sectionBuilders } from "./reportSections";
import { CreditReportSection } from "./reportTexts";
import { useVQReportLogic } from "./useVQReportLogic";

const daily = "SVCLVL-VQ-DCRDRPT-SCORE";
const reportOf = (sections: object) => sections as ParentBureauReport;
const amounts = { highBalance: 1234.5, monthlyPayment: 0, currentBalance: -12, amountPastDue: 7 };
const sums = { "credit-bureau": "Merge", "total-accounts": 0, "total-balances": 1, "total-monthly-payments": 2 };
const values = (rows: unknown) => (rows as { Value: string }[]).map(({ Value }) => Value);

beforeEach(resetCredit);

describe("the sections", () => {
  test("stand in the order 1, 2, 6, 5, 4, 3 of the known keys", () => {
    const titles = (...keys: string[]) =>
      listSections(Object.fromEntries(keys.map((key) => [key, []]))).map((key) => CreditReportSection[key]);
    const five = ["summary", "history", "personalInformation", "addressInformation", "recentInquiries"];
    const listed = [
      titles("publicRecords", ...five, "contactInformation"),
      titles(...five),
      titles("constructor", "reInitialize"),
    ];
    const rest = ["Recent Inquiries", "Address Information", "Personal Information"];
    expect(listed).toEqual([
      ["Credit Summary", "Credit History", "Creditor Contact Information", ...rest],
      ["Credit Summary", "Credit History", ...rest],
      [],
    ]);
  });

  test("have titles and labels in the language shown, and the bureaus' own words as they come", () => {
    I18nService.setRegionBasedOnLanguage("French");
    AccountUtils.reInitializeData();
    const [total] = sectionBuilders.summary(reportOf({ summary: [sums] }));
    const report = reportOf({
      history: [{ ...amounts, bureau: "Merge", accountStatus: "Open", dateOpened: "12/08/2024" }],
    });
    const rows = createHistoryData(report)[0]?.summaryDetails[0]?.array;
    const shown = [CreditReportSection.summary, total?.title, total?.array[0], rows?.[2], rows?.[8]];
    I18nService.init();
    AccountUtils.reInitializeData();
    expect(shown).toEqual([
      "Résumé du crédit",
      "Total",
      { Key: "Total des comptes", Value: "0" },
      { Key: "Date d’ouverture", Value: "08/12/2024" },
      { Key: "État du compte", Value: "Open" },
    ]);
  });

  test("group an account's bureaus, numbered accounts first", () => {
    const history = [
      ["20", "Veltrum"],
      ["b7", "Veltrum"],
      ["3", "Halvorix"],
      ["__proto__", "Veltrum"],
      ["3", "Merge"],
    ].map(([mappingKey, bureau]) => ({ ...amounts, mappingKey, bureau, creditorName: `Bank ${mappingKey}` }));
    const accounts = createHistoryData(reportOf({ history }));
    expect(accounts.map(({ listTitle }) => listTitle)).toEqual(["Bank 3", "Bank 20", "Bank b7", "Bank __proto__"]);
    const views = accounts[0]?.summaryDetails;
    expect(views?.map(({ title }) => title)).toEqual(["Halvorix", "Total"]);
    expect(values(views?.[0]?.array)).toEqual(["", "Bank 3", "", "", "$1234.50", "$0.00", "$-12.00", "", "", "$7.00"]);
  });

  test("give a card to each inquiry, and call only the merged sums Total", () => {
    const report = reportOf({
      summary: [sums],
      addressInformation: [{ bureau: "Merge", address: "7 Quarry Lane" }],
      recentInquiries: ["Halvorix", "Veltrum", "Halvorix"].map((bureau, at) => ({ bureau, requestor: `Shop ${at}` })),
    });
    const [total] = sectionBuilders.summary(report);
    expect([total?.title, ...values(total?.array).slice(0, 4)]).toEqual(["Total", "0", "", "", "$1.00"]);
    expect(sectionBuilders.addressInformation(report)[0]?.title).toBe("Merge");
    const cards = sectionBuilders.recentInquiries(report).map(({ array }) => array.map((card) => values(card)[0]));
    expect(cards).toEqual([["Shop 0", "Shop 2"], ["Shop 1"]]);
  });
});

describe("the report tab", () => {
  const open = () => renderLogic(useVQReportLogic);
  const keysOf = ({ logic }: Awaited<ReturnType<typeof open>>) => logic.vqReportState.vqReportArray;

  test("shares its two answers with the score tab, and follows the sub-tab", async () => {
    await giveCredit(
      { hasCreditCombinationServiceForCreditScore: true, hasCreditCombinationServiceForCreditReport: true },
      [daily, "SVCLVL-VQ-ACRDRPT-3B"],
    );
    gateway.answers({
      validateAuthentication: { "auth-status": "AUTHENTICATED" },
      getCreditScoreData: (body: { "service-code"?: string }) => ({
        creditReport: body["service-code"] === daily ? { summary: [] } : { history: [] },
      }),
    });
    const screen = await renderLogic(() => ({ score: useCreditScoreLogic(), ...useVQReportLogic({}) }));
    expect(keysOf(screen)).toEqual(["summary"]);
    expect(screen.logic.subTabs[1]).toEqual({
      title: "Annual 3B Report",
      accessibilityLabel: "double tap to see annual 3B reports",
    });
    await screen.act((logic) => logic.onSubTabClick(1));
    expect(keysOf(screen)).toEqual(["history"]);
    expect(gateway.requests("getCreditScoreData")).toHaveLength(2);
  });

  test.each([
    [null, []],
    [{}, []],
    [{ creditReport: "none" }, ["Veltrum Refresh Report"]],
    [() => Promise.reject(new Error("down")), ["Veltrum Report"]],
  ])("shows the error view for the answer %j", async (getCreditScoreData, errors) => {
    gateway.answers({ getCreditScoreData });
    const { logic } = await open();
    expect(logic.vqReportState).toMatchObject({ hasError: true, errorText: "Something went wrong. Please try again!" });
    expect(telemetry.errors).toEqual(errors);
  });

  test("keeps the bureau's trouble through later loads, until one brings a report", async () => {
    gateway.answers({ getCreditScoreData: { "vq-status": "vq-down", creditReport: { summary: [] } } });
    const screen = await open();
    await screen.act(() => {
      CreditStore.creditScoreData = {};
      CreditStore.creditApiCall.creditRefreshCallCompleted = true;
    });
    expect(screen.logic.vqReportState).toMatchObject({ vqStatus: "vq-down", hasError: false });
    gateway.answers({ getCreditScoreData: { creditReport: { history: [] } } });
    await screen.act((logic) => logic.onRefreshCall());
    expect(screen.logic.vqReportState).toMatchObject({ vqStatus: "", hasError: false });
    expect(keysOf(screen)).toEqual(["history"]);

    const refresh = (answer: object) =>
      screen.act(() => {
        CreditStore.creditScoreData = answer;
        CreditStore.creditApiCall.creditRefreshCallCompleted = false;
        CreditStore.creditApiCall.creditRefreshCallCompleted = true;
      });
    await refresh({ "vq-status": "vq-down" });
    expect(screen.logic.vqReportState.vqStatus).toBe("vq-down");
    await refresh({ creditReport: { summary: [] } });
    expect(screen.logic.vqReportState.vqStatus).toBe("");
  });

  test("leaves a section closed that lacks an amount", async () => {
    gateway.answers({ getCreditScoreData: { creditReport: { summary: [{ ...sums, "total-balances": null }] } } });
    const screen = await open();
    await screen.act((logic) => logic.handleReportSelection("summary"));
    expect(screen.navigation.navigate).not.toHaveBeenCalled();
    expect(telemetry.errors).toEqual(["Report Selection"]);
    expect(JSON.stringify(telemetry.events)).not.toContain("CreditReportSummary");
  });

  test("asks for a past report each time, without sub-tabs, and leaves the latest alone", async () => {
    await giveCredit({ hasCreditCombinationServiceForCreditReport: true });
    const latest = { creditReport: reportOf({ summary: [] }) };
    CreditStore.creditScoreData = latest;
    const selectedAlert = { alertID: "8", alertDate: "03/15/2024", serviceCode: daily };
    const screen = await renderLogic(useVQReportLogic, { selectedAlert });
    expect(telemetry.errors).toEqual(["VQ Past Report Detail"]);
    gateway.answers({ getCreditReportData: { creditMonitorScoreDTO: { creditReport: { history: [] } } } });
    await screen.act((logic) => logic.onRefreshCall());
    expect(gateway.requests("getCreditReportData")[1]).toMatchObject({ "alert-id": "8", "service-code": daily });
    expect([keysOf(screen), screen.logic.subTabs, CreditStore.creditScoreData]).toEqual([["history"], [], latest]);
  });
});
