import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { buttonTaps } from "@/screen/buttonTaps";
import { loadSilently } from "@/screen/loadSilently";
import { Refusal } from "@/screen/Refusal";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { completeGetStartedStep } from "@/services/getStartedFlows";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { openUrl } from "@/utils/links";
import { addressOf, type KitEntry } from "./readinessKit";
import {
  SecurityToolsApi as api,
  type SelfAssessment,
  type WhiteHawkAssessment,
  withQuestions,
} from "./SecurityToolsApi";

const logTap = buttonTaps(AnalyticsCategories.SecurityTools);
const events = AnalyticsEvents.Business.securityTools;
const labels = CrashContexts.sideMenu.SecurityToolsPage;

export function useSecurityToolsLogic({ navigation }: PageProps<"SecurityToolsLanding">) {
  const { state, update, load } = useScreenState<{ selfAssessment: SelfAssessment; whiteHawk: WhiteHawkAssessment }>({
    selfAssessment: { questions: [] },
    whiteHawk: { questions: [] },
  });

  const initialLoad = () =>
    load(
      undefined, // each questionnaire has a label of its own
      async (show) => {
        const [selfAssessment, whiteHawk] = await Promise.all([
          loadSilently(labels.getSelfAssessmentQuestionary, () =>
            api.getSelfAssessmentQuestionary().then(withQuestions),
          ),
          loadSilently(labels.getWhiteHawkAssessmentQuestionary, () =>
            api.getWhiteHawkAssessmentQuestionary().then(withQuestions),
          ),
        ]);
        if (!selfAssessment || !whiteHawk) throw new Refusal(MessageConstants.securityTools.errorText);
        show({ selfAssessment, whiteHawk });
      },
      { keepContent: !state.hasError },
    );
  useFocus(() => {
    const { securityAssessment } = AppConstants.GetStartedFlows;
    completeGetStartedStep(securityAssessment);
    void initialLoad();
  });

  const { selfAssessment, whiteHawk } = state;
  return {
    securityToolsState: state,
    initialLoad,
    handleSelfAssessmentTap() {
      logTap(selfAssessment.rating ? events.retakeAssessment : events.takeSelfAssessment);
      navigation.navigate("SelfAssessmentQuestionary", {
        questions: selfAssessment.questions,
        onSubmitted: (result) => update({ selfAssessment: result }),
      });
    },
    handleRatingDetailsTap() {
      logTap(events.whatRatingMean);
      navigation.navigate("SelfAssessmentRatingDetails");
    },
    handleActionPlanTap() {
      logTap(events.viewActionPlan);
      navigation.navigate("SelfAssessmentActionPlan", { actionPlan: selfAssessment.actionPlan ?? [] });
    },
    handleWhiteHawkTap() {
      if (whiteHawk.profile) logTap(events.retakeAssessment);
      navigation.navigate("WhiteHawkAssessmentQuestionary", {
        questions: whiteHawk.questions,
        onSubmitted: (result) => update({ whiteHawk: result }),
      });
    },
    handleKitTap({ link, event, isPdf }: KitEntry) {
      logTap(event);
      // Android's web view draws no PDF.
      if (isPdf && os === "android") openUrl(addressOf(link));
      else navigation.navigate("BreachReadinessKitLinkDetails", { link });
    },
  };
}
