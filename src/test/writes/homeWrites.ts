import { useCreditScoreLogic } from "@/features/credit/score/useCreditScoreLogic";
import { useGetStartedLogic } from "@/features/home/getStarted/useGetStartedLogic";
import { useHomeLandingLogic } from "@/features/home/useHomeLandingLogic";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import type { Write } from "./playWrite";

const reviewScore = "REVIEW-YOUR-CREDIT-SCORE";

export const homeWrites: Write[] = [
  {
    route: "DismissAlertMessage",
    held: ({ banners }) => banners.map(({ id }) => id),
    isSilent: true,
    async open() {
      const home = await renderLogic(useHomeLandingLogic);
      const [first] = home.logic.dashboardMessageBanners;
      return {
        tap: () => first && home.logic.dismissAlertMessage(first.alertid),
        shown: async () => {
          await home.navigation.focus();
          return home.logic.dashboardMessageBanners.map(({ alertid }) => alertid);
        },
      };
    },
  },
  {
    route: "updateUserStepItem",
    by: "a look at the credit score",
    held: ({ steps }) => steps?.find(({ code }) => code === reviewScore)?.done,
    isSilent: true,
    async open() {
      const score = await renderLogic(useCreditScoreLogic); // a look already
      const { steps } = localBackEnd.account("nora");
      localBackEnd.change("nora", { steps: steps?.map((step) => ({ ...step, done: false })) });
      const home = await renderLogic(useHomeLandingLogic);
      return {
        tap: () => score.logic.onRefreshCall(),
        shown: async () => {
          await home.navigation.focus();
          return home.logic.allFlowsState.completedFlowData.some(({ flowName }) => flowName === reviewScore);
        },
      };
    },
  },
  {
    route: "DismissAllItemsByFlowType",
    held: ({ steps }) => steps !== null,
    isSilent: true,
    async open() {
      const home = await renderLogic(useHomeLandingLogic);
      const { allFlowsData, completedFlowData } = home.logic.allFlowsState;
      const list = await renderLogic(useGetStartedLogic, {
        allFlowsArray: allFlowsData,
        completedFlowsArray: completedFlowData,
        getStartedHidden: home.logic.toggleGetStarted,
      });
      return {
        tap: () => list.logic.onClickSkip(true),
        shown: async () => {
          await home.navigation.focus();
          return home.logic.allFlowsState.showGetStarted;
        },
      };
    },
  },
];
