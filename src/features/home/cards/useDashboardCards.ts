import { useRef, useState } from "react";
import { useAlertsApi } from "@/api/useAlertsApi";
import { useBreachApi } from "@/api/useBreachApi";
import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { useRssFeedApi } from "@/api/useRssFeedApi";
import { useTransactionsApi } from "@/api/useTransactionsApi";
import { ConfigService } from "@/config/ConfigService";
import { loadSilently } from "@/screen/loadSilently";
import { useLatest } from "@/screen/useLatest";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import type { DashboardCard } from "@/stores/TransactionStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { watchPresent } from "@/utils/changes";
import { handleCyberClaimSupport, handleEmployeesApi, handleHandsetThreatBoardApi } from "./businessCards";
import { businessCreditLoader, type PopupDecision } from "./businessCreditCard";
import type { CardLoader } from "./cardLoader";
import { handleAlertApi, handleEducationApi } from "./commonCards";
import { handleCreditScoreApi, handleExposureRadarApi, handleTransactionApi } from "./consumerCards";

const { loadDashboard } = CrashContexts.dashboard;

/** Milliseconds. The cards appear together, unless a route takes longer than this: its card then follows by itself. */
export const longestWait = 3000;

type CardsByLoader = Record<string, DashboardCard | undefined>;

/** The edition's loaders, in the order of their cards. */
function useCardLoaders(decidePopup: PopupDecision): Record<string, CardLoader> {
  const alertsApi = useAlertsApi();
  const creditApi = useCreditMonitoringApi();
  const breachApi = useBreachApi();
  const transactionsApi = useTransactionsApi();
  const { getRSSFeeds } = useRssFeedApi();
  const latestDecidePopup = useLatest(decidePopup);
  const [handleCreditForBusiness] = useState(() => businessCreditLoader(latestDecidePopup));
  const alerts = () => handleAlertApi(alertsApi);
  const education = () => handleEducationApi(getRSSFeeds);
  return ConfigService.isCorvaneBusinessApp()
    ? {
        employees: handleEmployeesApi,
        alerts,
        businessCredit: handleCreditForBusiness,
        threatBoard: handleHandsetThreatBoardApi,
        cyberIncident: handleCyberClaimSupport,
        education,
      }
    : {
        alerts,
        creditScores: () => handleCreditScoreApi(creditApi),
        safetyScore: () => handleExposureRadarApi(breachApi),
        transactions: () => handleTransactionApi(transactionsApi),
        education,
      };
}

/** With these two services, a business credit card takes the place of the alerts card. */
const hasFullBusinessSuite = async () =>
  (await HtgScanStore.isMobileScanPresent()) && (await AccountStore.isCyberClaimSupportServicePresent());

function takePreloaded() {
  const { preloaded } = DashboardStore;
  DashboardStore.preloaded = undefined;
  return preloaded?.isOfNow() ? preloaded.cards : {};
}

/** For the PIN check of an app that starts: begins the loads of the dashboard, which isn't there yet. */
export function useCardPreload() {
  // Whether to ask for the subscriber's business is up to the dashboard itself.
  const { businessCredit: _askedThere, ...loaders } = useCardLoaders(() => {});
  return () => {
    const isPresent = watchPresent();
    const { scoreRound } = CreditStore;
    const begin = (loader: CardLoader) => loadSilently(CrashContexts.dashboard.loadDashboard, loader);
    DashboardStore.preloaded = {
      isOfNow: () => isPresent() && scoreRound === CreditStore.scoreRound,
      cards: Object.fromEntries(Object.entries(loaders).map(([name, loader]) => [name, begin(loader)])),
    };
  };
}

export function useDashboardCards(decidePopup: PopupDecision) {
  const loaders = useCardLoaders(decidePopup);
  /** Absent until the first load has something to show. */
  const [cards, setCards] = useState<DashboardCard[]>();
  const shown = useRef<CardsByLoader>({});
  /** Loads by their numbers: a slow one must not put its cards in the place of a later one's. */
  const loads = useRef({ begun: 0, shown: 0 });
  const lastLoad = useRef<Promise<unknown>>(undefined);
  const isSuite = useRef(false);

  const draw = () => {
    const { alerts, ...others } = shown.current;
    const visible: CardsByLoader = isSuite.current && others.businessCredit ? others : shown.current;
    setCards(Object.keys(loaders).flatMap((name) => visible[name] ?? []));
  };

  const loadAll = async (alongside: Promise<unknown>) => {
    const thisLoad = ++loads.current.begun;
    const hasSuite = await loadSilently(loadDashboard, hasFullBusinessSuite);
    if (hasSuite === undefined) return setCards((before) => before ?? []);
    isSuite.current = hasSuite;

    let arrived: CardsByLoader = {};
    let isOverdue = false;
    const showArrived = () => {
      if (thisLoad < loads.current.shown) return;
      loads.current.shown = thisLoad;
      shown.current = { ...shown.current, ...arrived };
      arrived = {};
      draw();
    };
    // The spinner stays while there is nothing to put in its place.
    const showEarly = () => isOverdue && Object.values({ ...shown.current, ...arrived }).some(Boolean) && showArrived();
    const timer = setTimeout(() => {
      isOverdue = true;
      showEarly();
    }, longestWait);
    const begun = takePreloaded();
    const arrivals = Object.entries(loaders).map(async ([name, loader]) => {
      const card = await (begun[name] ?? loadSilently(loadDashboard, loader));
      arrived[name] = card;
      showEarly();
    });
    await Promise.all([alongside, ...arrivals]);
    clearTimeout(timer);
    showArrived();
  };

  /** `alongside` is waited for like a card, so that what it brings doesn't push the cards about. */
  const loadCards = (alongside: Promise<unknown>) => {
    const load = loadAll(alongside);
    lastLoad.current = load;
    return load;
  };

  /** After a scan of this phone, which may be an employee's. */
  const loadThreatBoard = () => {
    const load = renewThreatBoard(lastLoad.current);
    lastLoad.current = load;
    return load;
  };

  const renewThreatBoard = async (loadBefore: Promise<unknown> | undefined) => {
    if (!loaders.threatBoard) return;
    await loadBefore; // it may have asked before the scan was saved
    const { begun } = loads.current;
    const threatBoard = await loadSilently(loadDashboard, loaders.threatBoard);
    if (begun !== loads.current.begun) return; // the load that has begun meanwhile brings the card
    shown.current = { ...shown.current, threatBoard };
    draw();
  };

  return { cards, loadCards, loadThreatBoard };
}
