import { observable } from "mobx";
import { ConfigService } from "@/config/ConfigService";
import { AccountStore } from "./AccountStore";
import type { ServiceSections } from "./accountRecords";

export interface BreachSummary {
  /** The subscriber's safety score, 0 to 100. */
  customerBreachScore: number;
  isDetectedBreachAvailable: boolean;
}

/** A breach in a list. */
export interface BreachRow {
  breach_ID: string | number;
  organization: string;
  /** "YYYY-MM-DD" */
  date_Of_Breach: string;
  /** How bad it is, 1 to 10. */
  score?: number;
  /** "NEW" until the subscriber has looked at it. */
  status?: string;
}

class Store {
  exposureRadarData: BreachSummary | null = null;
  /** Otherwise breaches can only be searched. */
  isBreachServiceActive = false;
  showExposureRadarFAQ = false;
  /** The dashboard must fetch the summary anew. */
  dashboardBreachApiCall = true;
  isExposureRadarTabNeedsToReload = false;
  readonly updateExposurePage = observable({ isUpdate: false });
  readonly updateActionPage = observable({ isUpdate: false });
  readonly updateIdSafetyScorePage = observable({ isUpdate: false });

  /** What a breach's details leave for the way back. */
  isFromSearchDetailPage = false;
  isFromBreachDetailActionPlan = false;
  breachSearchData: { body: BreachRow[] } | undefined = undefined;
  breachSearchInputText = "";

  async clear() {
    this.exposureRadarData = null;
    this.dashboardBreachApiCall = true;
    this.isExposureRadarTabNeedsToReload = false;
    this.breachSearchData = undefined;
    this.breachSearchInputText = "";
  }

  /** Takes over what the sections say, and fails when they say nothing of breaches. */
  async isExposureRadarToBeShown() {
    const { breach } = await AccountStore.serviceSections.get();
    if (!breach) throw new Error("The sections lack the group breach");
    this.takeSwitches(breach);
    return breach.showExposureRadar;
  }

  takeSwitches({ isExposureLensServiceActive, showExposureRadarFAQ }: NonNullable<ServiceSections["breach"]>) {
    const isConsumer = !ConfigService.isCorvaneBusinessApp(); // the business edition has the search alone
    this.isBreachServiceActive = isConsumer && isExposureLensServiceActive;
    this.showExposureRadarFAQ = isConsumer && showExposureRadarFAQ;
  }

  /** Something changed the subscriber's breaches or actions. */
  updateBreachUIForExposureAndAction() {
    this.updateActionPage.isUpdate = true;
    this.updateExposurePage.isUpdate = true;
    this.dashboardBreachApiCall = true;
  }
}

export const BreachStore = new Store();
