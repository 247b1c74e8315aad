import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { os } from "@/platform/os";
import { AccountStore } from "@/stores/AccountStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import type { PageProps, Routes } from "@/tables/routes";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import { useChangePasswordLogic } from "./useChangePasswordLogic";
import { useSecurityQuestionLogic } from "./useSecurityQuestionLogic";

const alerts = () => device.alert.open.map(({ message }) => message);

interface Form {
  fieldRef(row: number): (field: ReturnType<typeof typedField>) => void;
}
const fill = (form: Form, values: string[]) => {
  for (const [row, value] of values.entries()) if (value) form.fieldRef(row)(typedField(value));
};

beforeEach(() => {
  device.reset();
  device.clock.pause = async () => {};
});

describe("the change of password", () => {
  const openPage = (isLoginFlow = false) =>
    renderLogic<ReturnType<typeof useChangePasswordLogic>, PageProps<"ChangePassword" | "AccountPassword">>(
      useChangePasswordLogic,
      {
        route: { params: { isLoginFlow } },
      },
    );

  test("needs the current one, and without a reason for a refusal names whom to call", async () => {
    await localBackEnd.signIn("nora");
    AccountStore.partnerPhone = "800-555-0100";
    localBackEnd.answer("ChangePassword", { body: { isSuccess: false, hasError: true, errors: [] }, times: 1 });
    const screen = await openPage();
    fill(screen.logic.form, ["Household-1", "Household-2", "Household-2"]);
    await screen.act((logic) => logic.form.submit());
    expect(alerts()).toEqual([
      "Current password is not valid. If you continue to have this issue please call 800-555-0100",
    ]);
    device.alert.press("Ok");
    await screen.act((logic) => logic.form.submit());
    expect(alerts()).toEqual(["Your password has been changed successfully."]);
    await screen.act(() => device.alert.press("Ok"));
    expect(screen.navigation.navigate.mock.calls).toEqual([["Home"]]);
  });

  test("within a sign-in takes the password that was just typed, and forgets it", async () => {
    const navigation = { navigate: jest.fn() };
    RegistrationStore.email = "remy@household.example";
    await AuthenticationService.authenticate("remy@household.example", "Household-1", true, navigation);
    const screen = await openPage(true);
    fill(screen.logic.form, ["", "Household-2", "Household-2"]);
    await screen.act((logic) => logic.form.submit());
    const params = { isChangePin: false, isSSOUser: false };
    expect(screen.navigation.navigate.mock.calls).toEqual([["Login", { screen: "CreatePin", params }]]);
    expect(AuthenticationService.password).toBe("");
  });

  test("gives a user of the hosted identity service a first password, then the questions", async () => {
    await localBackEnd.signIn("nora");
    localBackEnd.change("nora", { signsInBy: "hosted identity" });
    await AccountStore.isSSOUser.set(true);
    await AccountStore.isAuth0SSOUser.set(true);
    const screen = await openPage();
    expect(screen.logic.isPasswordAsked).toBe(false);
    fill(screen.logic.form, ["", "Household-2", "Household-2"]);
    await screen.act((logic) => logic.form.submit());
    await screen.act(() => device.alert.press("Ok"));
    const [name, { performNextStep }] = screen.navigation.navigate.mock.calls[0];
    expect(name).toBe("SecurityQuestion");
    await screen.act(performNextStep);
    expect(screen.navigation.navigate).toHaveBeenLastCalledWith("Home");
    expect([AccountStore.ssoUser.isConvertToNormal, await AccountStore.isSSOUser.get()]).toEqual([true, false]);
  });
});

describe("the security questions", () => {
  const openPage = (params: Routes["SecurityQuestion"]) =>
    renderLogic<ReturnType<typeof useSecurityQuestionLogic>, PageProps<"SecurityQuestion">>(useSecurityQuestionLogic, {
      route: { params },
    });
  const values = ["Pet?", "Rex!", "City?", "Rome", "Car?", "Mini"];
  const answers = [
    { question: "Pet?", answer: "Rex!" },
    { question: "City?", answer: "Rome" },
    { question: "Car?", answer: "Mini" },
  ];

  test("that were missing are saved before the next step, which waits for a refusal to be mended", async () => {
    await localBackEnd.signIn("ivy");
    const performNextStep = jest.fn();
    const screen = await openPage({ performNextStep });
    const [first = "", second = ""] = screen.logic.questionState.onOffer;
    await screen.act((logic) => logic.chooseQuestion(1, first));
    expect(screen.logic.questionsLeft).not.toContain(first);
    expect(screen.logic.questionsLeft).toContain(second);

    localBackEnd.answer("save-security-questions", { body: { Message: "Not these." }, times: 1 });
    fill(screen.logic.form, values);
    await screen.act((logic) => logic.form.submit());
    expect([alerts(), screen.navigation.goBack.mock.calls, performNextStep.mock.calls]).toEqual([
      ["Not these."],
      [],
      [],
    ]);
    await screen.act((logic) => logic.form.submit());
    expect([screen.navigation.goBack.mock.calls, performNextStep.mock.calls]).toEqual([[[]], [[]]]);
    expect(localBackEnd.requests("save-security-questions").at(-1)).toEqual({ securityQuestionAnswer: answers });
  });

  test("that don't arrive give an error view, not three empty lists", async () => {
    await localBackEnd.signIn("nora");
    localBackEnd.answer("get-security-questions", { body: {}, times: 1 });
    const screen = await openPage(undefined);
    expect(screen.logic.questionState.hasError).toBe(true);
    await screen.act((logic) => logic.initialLoad());
    expect(screen.logic.questionState.hasError).toBe(false);
  });

  test("of a sign-up wait for the account, and Back doesn't lead out", async () => {
    const screen = await openPage({ isFromRegistration: true });
    expect(screen.logic.questionState.onOffer.length).toBeGreaterThan(3);
    if (os === "android") expect(device.backButton.press()).toBe(true);
    fill(screen.logic.form, values);
    await screen.act((logic) => logic.form.submit());
    expect(RegistrationStore.securityQuestions).toEqual(answers);
    expect(screen.navigation.navigate.mock.calls).toEqual([["SignUp", { screen: "MFAPage" }]]);
    expect(localBackEnd.requests("save-security-questions")).toEqual([]);
  });
});
