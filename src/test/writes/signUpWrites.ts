import { RegisterApi } from "@/api/RegisterApi";
import { useForgotPasswordLogic } from "@/features/signin/forgotPassword/useForgotPasswordLogic";
import { useSSODetailsLogic } from "@/features/signin/sso/useSSODetailsLogic";
import { useSSNAndDOBInfoLogic } from "@/features/signUp/creation/useSSNAndDOBInfoLogic";
import { useBWDRegisterLogic } from "@/features/signUp/person/useBWDRegisterLogic";
import { useMFAPageLogic } from "@/features/signUp/security/useMFAPageLogic";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { signOnAsPetra } from "@/test/signOnAsPetra";
import { typedField } from "@/test/typedField";
import type { Write } from "./playWrite";

const email = "ines@household.example";
const hasAccount = () => localBackEnd.world().accounts.some((account) => account.email === email);
const isSignedIn = () => AuthenticationStore.exists();

/** A sign-up that has come to its last step. */
function fillIn(accessCode: string, partnerId: number, BreachCodeType: string) {
  RegistrationStore.clear();
  RegistrationStore.clearPersonalData();
  const person = { firstName: "Ines", lastName: "Calder", email, password: "Garden-gate7" };
  Object.assign(RegistrationStore, person, { accessCode, partnerId, BreachCodeType, displayDOB: false });
}

/** Types into the fields of a step, from top to bottom. */
function typeInto({ fields }: { fields(): { ref?: unknown }[] }, ...texts: string[]) {
  for (const [row, { ref }] of fields().entries()) if (typeof ref === "function") ref(typedField(texts[row] ?? ""));
}

export const signUpWrites: Write[] = [
  {
    route: "CompleteRegistration",
    by: "the code",
    isSignedOut: true,
    isCostly: true,
    held: hasAccount,
    async open() {
      fillIn("HOME", 100, "IVX");
      const page = await renderLogic(useMFAPageLogic);
      const sendCode = async () => {
        await page.act((logic) => logic.destinationForm.submit());
        page.logic.codeForm.fieldRef(0)(typedField("123456"));
      };
      const told = (alerts: string[]) => alerts.length > 0 || page.logic.creation.failureDialog.isVisible;
      return { prepare: sendCode, tap: () => page.logic.codeForm.submit(), shown: isSignedIn, told };
    },
  },
  {
    route: "CompleteRegistration",
    by: "the second brand's identity number",
    isSignedOut: true,
    brand: "bwd",
    held: hasAccount,
    async open() {
      fillIn("BRIGHT", 536, "BWD");
      RegistrationStore.isSSNRequired = true;
      const page = await renderLogic(useSSNAndDOBInfoLogic);
      typeInto(page.logic.form, "1234", "1234");
      const told = (alerts: string[]) => alerts.length > 0 || page.logic.creation.failureDialog.isVisible;
      return { tap: () => page.logic.form.submit(), shown: isSignedIn, told };
    },
  },
  {
    route: "RegisterUserForBWDBreach",
    isSignedOut: true,
    brand: "bwd",
    needsAnswer: true,
    held: () => [...localBackEnd.world().brandUsers.keys()],
    async open() {
      fillIn("BRIGHT", -1, "BWD");
      RegistrationStore.BWDUserID = "";
      const page = await renderLogic(useBWDRegisterLogic, { route: { params: { accessCode: "bright" } } });
      typeInto(page.logic.form, "Ines", "Calder", email);
      return {
        tap: () => page.logic.form.submit(),
        shown: async () => (RegistrationStore.BWDUserID ? [RegistrationStore.email] : []),
      };
    },
  },
  {
    route: "ResetPassword",
    isSignedOut: true,
    held: ({ password }) => password === "Garden-gate7",
    async open() {
      RegistrationStore.email = "nora@household.example";
      const page = await renderLogic(useForgotPasswordLogic);
      await page.act((logic) => logic.handleGenerateOTP());
      page.logic.codeForm.fieldRef(0)(typedField("123456"));
      await page.act((logic) => logic.codeForm.submit());
      for (const row of [0, 1]) page.logic.passwordForm.fieldRef(row)(typedField("Garden-gate7"));
      return { tap: () => page.logic.passwordForm.submit(), shown: isSignedIn };
    },
  },
  {
    route: "ValidateAndProcesSSOEnrollment",
    isUnread: true,
    as: "petra",
    isSignedOut: true,
    held: ({ partnerTermsAccepted }) => partnerTermsAccepted,
    async open() {
      device.oauth.authorize = signOnAsPetra;
      /** Up to the terms of the bank, or past them. */
      const signOn = async () => {
        const ssoDetails = await RegisterApi.getPellmontBankSSODetails();
        const page = await renderLogic(useSSODetailsLogic, { route: { params: { ssoDetails } } });
        const isAsked = () => page.logic.ssoState.showTermsAndCondition;
        // The bank's answer is deciphered, which is no request.
        const { navigate, goBack } = page.navigation;
        while (!isAsked() && navigate.mock.calls.length + goBack.mock.calls.length === 0) await page.act(() => {});
        return { ...page, logic: page.logic, isAsked };
      };
      let agree = () => {};
      const prepare = async () => {
        agree = (await signOn()).logic.onAgreeAndContinue;
      };
      return { prepare, tap: () => agree(), shown: async () => !(await signOn()).isAsked() };
    },
  },
];
