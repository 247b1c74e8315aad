import { makeObservable, observable } from "mobx";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { bwdServiceIds } from "@/tables/bwdServiceIds";
import { ivxServiceIds } from "@/tables/ivxServiceIds";
import { AccountStore } from "./AccountStore";
import type { BusinessCreditReport, CreditScoreResponse } from "./creditRecords";
import { PersistedValue } from "./PersistedValue";

const { BureauName, BureauOption } = AppConstants.Credit;

const bureauOptions: Record<string, string | undefined> = {
  [BureauName.singleBureauScore]: BureauOption.veltrumCreditScore,
  [BureauName.singleBureauScoreSimulator]: BureauOption.veltrumCreditScore,
  [BureauName.threeBureauScore]: BureauOption.threeBureauCreditScore,
  [BureauName.threeBureauScoreSimulator]: BureauOption.threeBureauCreditScore,
  [BureauName.singleBureauReport]: BureauOption.veltrumCreditReport,
  [BureauName.threeBureauReport]: BureauOption.threeBureauCreditReport,
  [BureauName.singleBureauScoreMonitoring]: BureauOption.creditScoreMonitoring,
  [BureauName.threeBureauScoreMonitoring]: BureauOption.creditScoreMonitoring,
  [BureauName.orderCreditReport]: BureauOption.orderCreditReport,
};

/** What the credit screens share. Where a rule lists service codes, the last one that the subscriber holds wins. */
class Store {
  hasCreditL3TermsShown = false;
  /** When the identity questions were last opened: there is a time limit. */
  readonly l3AuthStartDate = new PersistedValue<Date | string>("l3AuthStartDate", new Date(0));
  isL3FlowLockedForNotEnoughInfo = false;
  isL3Instance = false;
  /** The bureau needs a while after the identity check: the next request waits. */
  isCreditFirstApiCallAfterAuthentication = false;
  showAuthenticatePopUpOnDashboard = false;

  creditScoreData: CreditScoreResponse | undefined = undefined;
  /** The daily and the three-bureau answer of a subscriber who holds both. */
  multipleBureauData:
    | { singleBureauScoreData: CreditScoreResponse; multipleBureauScoreData: CreditScoreResponse }
    | undefined = undefined;
  /** Goes up when the answers above are given up. */
  scoreRound = 0;
  readonly creditApiCall = observable({ creditRefreshCallCompleted: false, creditDailyScoreCallCompleted: false });

  /** Something has changed the lock: its tab loads anew. */
  isCreditLockUpdated = false;

  showCreditTab = true;
  isCreditTabNeedsToReload = false;
  readonly updateCreditTabs = observable({ updateCreditTabs: false });
  /** The sub-tab that a get-started step opens: 0 the score, 1 the report. */
  creditIndexScreenForGetStarted = 0;
  showWhatYouNeedToKnow = false;

  /** The business holds both bureaus and chooses between them. */
  isCreditSelectPresent = false;
  businessCreditSafeReportData: BusinessCreditReport | undefined = undefined;
  businessDnbReportData: BusinessCreditReport | undefined = undefined;
  submittedCreditSafeBusiness = false;
  submittedDNBBusiness = false;
  isCreditSafeBusinessAdded = true;
  isDNBBusinessAdded = true;
  readonly businessCreditApiCall = observable({
    businessCreditScoreApiCall: false,
    businessCreditReportApiCall: false,
  });
  /** Raised in the place of the score tab's flag above when its load has failed, if only in part. */
  readonly businessCreditScoreFailure = observable({ hasFailed: false });
  /** The report tab asks the score tab, which loads for both, to try again. */
  readonly businessCreditScoreRetry = observable({ isAsked: false });
  readonly isAddCreditBusiness = observable({ isAddCreditBusiness: false, hasAddFromSearch: false });
  readonly isCreditBusinessApiCalledFromDashboard = observable({ isCreditBusinessApiCalledFromDashboard: false });
  /** The dashboard has found out which bureaus are linked. Unlike the flag that announces it, this stays up. */
  areBureauFlagsLoaded = false;

  constructor() {
    makeObservable(this, { showCreditTab: observable });
  }

  /** Lowers the flags by which the tabs of a business bureau load one after another. */
  resetBusinessHandOver() {
    this.businessCreditApiCall.businessCreditScoreApiCall = false;
    this.businessCreditApiCall.businessCreditReportApiCall = false;
    this.businessCreditScoreFailure.hasFailed = false;
    this.businessCreditScoreRetry.isAsked = false;
  }

  /** Makes the next load ask the bureau, and each tab load at its next visit. */
  forgetScoreAnswers() {
    this.scoreRound += 1;
    this.creditScoreData = undefined;
    this.multipleBureauData = undefined;
  }

  async clear() {
    this.forgetScoreAnswers();
    this.scoreRound = 0;
    this.resetBusinessHandOver();
    this.areBureauFlagsLoaded = false;
    this.isCreditSelectPresent = false;
    this.businessCreditSafeReportData = undefined;
    this.businessDnbReportData = undefined;
    this.submittedCreditSafeBusiness = false;
    this.submittedDNBBusiness = false;
    this.isCreditSafeBusinessAdded = true;
    this.isDNBBusinessAdded = true;
    this.isAddCreditBusiness.isAddCreditBusiness = false;
    this.isCreditBusinessApiCalledFromDashboard.isCreditBusinessApiCalledFromDashboard = false;
    this.creditApiCall.creditRefreshCallCompleted = false;
    this.hasCreditL3TermsShown = false;
    this.isL3FlowLockedForNotEnoughInfo = false;
    this.isCreditFirstApiCallAfterAuthentication = false;
    this.isCreditLockUpdated = false;
    this.showCreditTab = true;
    this.showAuthenticatePopUpOnDashboard = false;
    this.showWhatYouNeedToKnow = false;
    this.isCreditTabNeedsToReload = false;
  }

  /** Only a second-brand subscriber can have a single bureau. */
  async getBureauName() {
    if (await AccountStore.checkServicePresent(bwdServiceIds.threeBureauCreditScores))
      return BureauName.threeBureauScore;
    const hasSingleBureau = await AccountStore.checkServicePresent(bwdServiceIds.veltrumCreditMonitoring);
    return hasSingleBureau ? BureauName.singleBureauScore : BureauName.threeBureauScore;
  }

  async getBureauOption() {
    return bureauOptions[await this.getBureauName()] ?? "";
  }

  async showVerifyIdentityTab() {
    const credit = await this.creditSection();
    return Boolean(credit?.showCreditScore || credit?.showCreditReport || credit?.isVQ);
  }

  async handleWhatYouNeedToKnow() {
    this.showWhatYouNeedToKnow = (await this.creditSection())?.showWYNTK ?? false;
    return this.showWhatYouNeedToKnow;
  }

  /** Whether the credit service comes from the parent bureau. */
  async isVQCreditFromService() {
    return (await this.creditSection())?.isVQ ?? false;
  }

  async isCreditServicePresent() {
    return (await this.creditSection())?.showCreditSafe ?? false;
  }

  async showMultipleScoresTab() {
    return (await this.creditSection())?.hasCreditCombinationServiceForCreditScore ?? false;
  }

  async showMultipleReportsTab() {
    return (await this.creditSection())?.hasCreditCombinationServiceForCreditReport ?? false;
  }

  getActiveDailyServiceCodeForCredit() {
    return AccountStore.compareToGetMatchingServiceCode([
      ivxServiceIds.vqDailyCreditReportWithScore,
      ivxServiceIds.vqDailyCreditReport,
    ]);
  }

  async getOneTimeServiceCodeForCreditScore() {
    if (!(await this.creditSection())?.isOneTimeScore) return "";
    return AccountStore.compareToGetMatchingServiceCode([
      ivxServiceIds.vqCreditReportWithScore,
      ivxServiceIds.vqCreditReportForEachOf3BureausWithScore,
    ]);
  }

  async getOneTimeServiceCodeForCreditReport() {
    if (!(await this.creditSection())?.isOneTimeOnlyReport) return "";
    return AccountStore.compareToGetMatchingServiceCode([
      ivxServiceIds.vqCreditReport,
      ivxServiceIds.vqCreditReportForEachOf3Bureaus,
    ]);
  }

  async getThreeBureauTextForCreditScore() {
    const { monthly3BScore, quarterly3BScore, annual3BScore } = MessageConstants.Credit;
    return this.textOfLastHeld([
      [ivxServiceIds.vqMonthlyCreditReportForEachOf3BureausWithScore, monthly3BScore],
      [ivxServiceIds.vqQuarterlyCreditReportForEachOf3BureausWithScore, quarterly3BScore],
      [ivxServiceIds.vqAnnualCreditReportForEachOf3BureausWithScore, annual3BScore],
    ]);
  }

  async getThreeBureauTextForCreditReport() {
    const { monthly3BReport, quarterly3BReport, annual3BReport } = MessageConstants.Credit;
    return this.textOfLastHeld([
      [ivxServiceIds.vqMonthlyCreditReportForEachOf3Bureaus, monthly3BReport],
      [ivxServiceIds.vqMonthlyCreditReportForEachOf3BureausWithScore, monthly3BReport],
      [ivxServiceIds.vqQuarterlyCreditReportForEachOf3Bureaus, quarterly3BReport],
      [ivxServiceIds.vqQuarterlyCreditReportForEachOf3BureausWithScore, quarterly3BReport],
      [ivxServiceIds.vqAnnualCreditReportForEachOf3Bureaus, annual3BReport],
      [ivxServiceIds.vqAnnualCreditReportForEachOf3BureausWithScore, annual3BReport],
    ]);
  }

  private async textOfLastHeld(texts: [code: string, text: string][]) {
    const held = await AccountStore.compareToGetMatchingServiceCode(texts.map(([code]) => code));
    return texts.find(([code]) => code === held)?.[1] ?? "";
  }

  private async creditSection() {
    return (await AccountStore.serviceSections.get()).credit;
  }
}

export const CreditStore = new Store();
