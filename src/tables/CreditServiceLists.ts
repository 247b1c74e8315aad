import { bwdServiceIds } from "./bwdServiceIds";
import { ivxServiceIds } from "./ivxServiceIds";

/** The services that give a credit score. */
export const creditScoreServiceList: readonly string[] = [
  ivxServiceIds.monthlyCreditScore,
  ivxServiceIds.quarterlyCreditScore,
  ivxServiceIds.halvorixCreditReportWithScore,
  ivxServiceIds.halvorixAnnualCreditReportWithScore,
  ivxServiceIds.creditReportForEachOf3BureausWithScore,
  ivxServiceIds.halvorixAnnualCreditReportForEachOf3BureausWithScore,
  ivxServiceIds.vqCreditReportWithScore,
  ivxServiceIds.vqMonthlyCreditReportWithScore,
  ivxServiceIds.vqQuarterlyCreditReportWithScore,
  ivxServiceIds.vqAnnualCreditReportWithScore,
  ivxServiceIds.vqCreditReportForEachOf3BureausWithScore,
  ivxServiceIds.vqMonthlyCreditReportForEachOf3BureausWithScore,
  ivxServiceIds.vqQuarterlyCreditReportForEachOf3BureausWithScore,
  ivxServiceIds.vqAnnualCreditReportForEachOf3BureausWithScore,
  ivxServiceIds.vqOneTimeCreditReportWithScore,
  ivxServiceIds.vqDailyCreditScore,
  ivxServiceIds.vqMonthlyCreditScore,
  ivxServiceIds.vqQuarterlyCreditScore,
  ivxServiceIds.vqAnnualCreditScore,
  ivxServiceIds.vqCanadaCreditScore,
  ivxServiceIds.vqCanadaOneTimeCreditReportWithScore,
  ivxServiceIds.vqCanadaMonthlyCreditReportWithScore,
  ivxServiceIds.vqCanadaQuarterlyCreditReportWithScore,
  ivxServiceIds.vqCanadaAnnualCreditReportWithScore,
  bwdServiceIds.threeBureauCreditScores,
  bwdServiceIds.veltrumCreditScore,
  ivxServiceIds.businessCreditServiceBusinessCredit,
  ivxServiceIds.businessCreditServiceBusinessCreditPro,
  ivxServiceIds.businessCreditServiceBusinessCreditSelect,
];

/** The services that follow a score over time. */
export const creditScoreTrackerList: readonly string[] = [
  ivxServiceIds.vqCreditScoreTracker,
  bwdServiceIds.creditScoreMonitoring,
  ivxServiceIds.vqCanadaCreditScoreTracker,
];

/** A plan with one of them identifies its subscriber by the Social Insurance Number. */
export const vqCanadaServicesToIdentifyUser: readonly string[] = [
  ivxServiceIds.vqCanadaCreditScore,
  ivxServiceIds.vqCanadaOneTimeCreditReportWithScore,
  ivxServiceIds.vqCanadaMonthlyCreditReportWithScore,
  ivxServiceIds.vqCanadaQuarterlyCreditReportWithScore,
  ivxServiceIds.vqCanadaAnnualCreditReportWithScore,
  ivxServiceIds.vqCanadaCreditScoreTracker,
  ivxServiceIds.vqCanadaCreditMonitoring,
  ivxServiceIds.vqCanadaKeelscopeScoreSimulator,
  ivxServiceIds.vqCanadaQuarterlyCreditReport,
];
