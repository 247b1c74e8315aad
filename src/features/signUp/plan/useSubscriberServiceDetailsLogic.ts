import { useEffect, useRef } from "react";
import { RegistrationApi } from "@/api/RegistrationApi";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { AppConstants } from "@/config/AppConstants";
import { isBwdCode } from "@/features/signUp/planRules";
import { logTap } from "@/features/signUp/signUpEvents";
import { useLoadOrLeave } from "@/features/signUp/step/useLoadOrLeave";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { onBackButton } from "@/platform/backButton";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { Icons } from "@/ui/icons/Icons";
import { AccountUtils } from "@/utils/AccountUtils";
import { type PlanService, takePlan } from "./takePlan";

/** The code before this one may have been read in French. `AccountUtils` only serves partners with several languages. */
function bringBackEnglish() {
  I18nService.setRegionBasedOnLanguage(AppConstants.language.english.displayName);
  AccountUtils.reInitializeData();
}

export function useSubscriberServiceDetailsLogic({ navigation }: PageProps<"SubscriberServiceDetails">) {
  const { getSubscriberServiceDetails } = useEnrollmentApi();
  const { state, update, load } = useScreenState({
    title: "",
    subscriberServicesArray: [] as PlanService[],
    isPriceShown: false,
    totalCost: "" as number | string,
    isTranslationOffered: false,
    showLanguageActionSheet: false,
  });

  // An answer that comes after the page has gone would spoil the sign-up with the next code.
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  useEffect(() => (isBwdCode() ? onBackButton(() => true) : undefined), []);

  useLoadOrLeave(() =>
    load(CrashContexts.register.subscriberService, async (show) => {
      /** Answers whether the partner has several languages. */
      const lookUp = async () => {
        const plan = await getSubscriberServiceDetails();
        if (!isOpen.current) return false;
        show(takePlan(plan));
        await RegistrationApi.getPartnerLanguage(plan.PartnerID);
        if (!isOpen.current) return false;
        const isTranslationOffered = AccountStore.isTranslateAvailable;
        if (!isTranslationOffered) bringBackEnglish();
        update({ isTranslationOffered });
        return isTranslationOffered;
      };
      if (await lookUp()) await lookUp();
    }),
  );

  const handleBackButton = () => navigation.goBack();
  const handleLanguageActionSheetDisplay = () => update({ showLanguageActionSheet: true });
  const languageButton = {
    icon: Icons.materialIcon.language,
    accessibilityLabel: AccessibilityConstants.Common.languageSupport,
    onPress: handleLanguageActionSheetDisplay,
  };
  useHeader(
    state.finishedLoading
      ? { title: state.title, left: backArrow(handleBackButton), right: state.isTranslationOffered && languageButton }
      : {},
  );

  return {
    subscriberState: state,
    languageActionSheetItems: [
      MessageConstants.Common.cancel,
      ...AppConstants.availableLanguageOptions.map(({ label }) => label),
    ],
    handleLanguageActionSheetAction(index: number) {
      update({ showLanguageActionSheet: false });
      const language = AppConstants.languageOptions[index - 1];
      if (language) AccountUtils.setRegionBasedOnLanguage(language.label);
    },
    handleContinueButton() {
      logTap(AnalyticsEvents.signup.subscriberDetailsTap);
      navigation.navigate("RegistrationInfo");
    },
  };
}
