import { useEffect } from "react";
import { AccountApi, type SecurityQuestionAnswer } from "@/api/AccountApi";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { RegisterMfaApi } from "@/api/RegisterMfaApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { Refusal } from "@/screen/Refusal";
import { useBackButton } from "@/screen/useBackButton";
import { useFormFields } from "@/screen/useFormFields";
import { useLanguage } from "@/screen/useLanguage";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { showAlertWithoutTitle } from "@/utils/dialogs";

const labels = CrashContexts.sideMenu.securityQuestionPage;

async function loadForRegistration() {
  const { HasError, SecurityQuestionListByRegistrationType } = await RegisterMfaApi.getRegistrationSecurityQuestions();
  if (HasError) throw new Refusal(MessageConstants.Common.error);
  const onOffer = SecurityQuestionListByRegistrationType.map(({ Value }) => Value);
  // Who went back in the sign-up finds their answers again, unless the questions now come in another language.
  const kept = RegistrationStore.securityQuestions.filter(({ question }) => onOffer.includes(question));
  return { onOffer, chosen: kept.map(({ question }) => question), keptAnswers: kept.map(({ answer }) => answer) };
}

async function loadForAccount() {
  const email = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?.email ?? "";
  const { securityQuestions, selectedSecurityQuestion } = await AccountApi.getAllSecurityQuestionInfo(email);
  if (!securityQuestions?.length) throw new Error("The answer lacks its questions");
  const texts = (questions: { question: string }[]) => questions.map(({ question }) => question);
  const stored = texts(selectedSecurityQuestion ?? []);
  return { onOffer: texts(securityQuestions), chosen: stored, stored };
}

/** In the form a question and its answer take turns. */
const isAnswer = (row: number) => row % 2 === 1;
const answersOf = (valueIn: (row: number) => string) =>
  [0, 2, 4].map((row) => ({ question: valueIn(row), answer: valueIn(row + 1) }));

export function useSecurityQuestionLogic({ navigation, route }: PageProps<"SecurityQuestion">) {
  const { isFromRegistration = false, performNextStep } = route.params ?? {};
  const language = useLanguage();
  const { state, update, load, write } = useScreenState({
    onOffer: [] as string[],
    chosen: [] as string[],
    /** Those that the account has. */
    stored: [] as string[],
    keptAnswers: [] as string[],
  });

  const initialLoad = () =>
    load(isFromRegistration ? labels.registrationQuestions : labels.securityQuestionInfo, async (show) =>
      show(await (isFromRegistration ? loadForRegistration() : loadForAccount())),
    );
  const handleLanguage = useLatest(() => void initialLoad());
  // biome-ignore lint/correctness/useExhaustiveDependencies: the questions come in the language shown
  useEffect(() => handleLanguage(), [language]);
  useBackButton({ isTaken: isFromRegistration });

  const saveToAccount = async (answers: SecurityQuestionAnswer[]) => {
    const { saveSecurityQuestions } = AnalyticsEvents.manageAccount.securityQuestions;
    AnalyticsManager.logButtonActionEvent(AnalyticsCategories.SideMenu, saveSecurityQuestions);
    const save = async () => {
      const answer = await AccountApi.saveSecurityQuestionInfo(answers);
      if (answer.Message) throw new Refusal(answer.Message);
      return notRefused(answer);
    };
    const isIn = (questions: string[]) => answers.every(({ question }) => questions.includes(question));
    // Nobody can ask for the answers: beside the questions of before, new ones can't be told from the old.
    const isDone = async () => isIn((await loadForAccount()).stored);
    const isSaved = await write(labels.saveInfo, save, isIn(state.stored) ? {} : { isDone });
    if (!isSaved) return;
    // The page stays open behind the dashboard: with its questions, but without the answers.
    for (const [row, field] of form.drawnFields().entries()) if (isAnswer(row)) field.setEmptyValue();
    if (performNextStep) {
      navigation.goBack();
      performNextStep();
    } else {
      showAlertWithoutTitle(MessageConstants.Common.dataSavedMessage);
      navigation.navigate("Home", { screen: "HomeLanding", pop: true });
    }
  };

  const keepForRegistration = (answers: SecurityQuestionAnswer[]) => {
    RegistrationStore.securityQuestions = answers;
    const { securityQuestionContinueTap } = AnalyticsEvents.signup;
    AnalyticsManager.logButtonActionEvent(AnalyticsCategories.Registration, securityQuestionContinueTap);
    navigation.navigate("SignUp", { screen: "MFAPage" });
  };

  const handleSave = (values: string[]) => {
    const answers = answersOf((row) => values[row] ?? "");
    return isFromRegistration ? keepForRegistration(answers) : saveToAccount(answers);
  };
  const form = useFormFields<TextFieldHandle>(handleSave);

  return {
    isFromRegistration,
    /** The account's own checks wait until the answers are there. */
    isBeforeOtherChecks: isFromRegistration || performNextStep !== undefined,
    questionState: state,
    /** Nobody can choose a question twice. */
    questionsLeft: state.onOffer.filter((question) => !state.chosen.includes(question)),
    initialLoad,
    form,
    /** A step back in the sign-up loses nothing, saved or not. */
    keepDraft(changedRow: number, text: string) {
      if (isFromRegistration)
        RegistrationStore.securityQuestions = answersOf((row) => (row === changedRow ? text : form.valueOf(row)));
    },
    chooseQuestion: (position: number, question: string) =>
      update(({ chosen }) => ({
        chosen: [0, 1, 2].map((index) => (index === position ? question : (chosen[index] ?? ""))),
      })),
  };
}
