import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { signInAfresh } from "@/test/signedInAccount";
import { readRating } from "./ratings";
import { useQuestionaryLogic } from "./useQuestionaryLogic";
import { useSecurityToolsLogic } from "./useSecurityToolsLogic";

const questions = [{ id: 7, text: "Are the backups tested?", options: [] }];

beforeEach(() => signInAfresh("corvaneBusiness"));

test("a rating is known whatever its case and blanks; another shows as sent", () => {
  expect([" ABOVE standard ", "At Risk", "Exemplary"].map(readRating)).toEqual([
    { name: "Above Standard", stars: 5 },
    { name: "At Risk", stars: 1 },
    { name: "Exemplary" },
  ]);
});

test.each([
  ["GetSelfAssessmentQuestionary", "Get Self Assessment"],
  ["GetWhiteHawkAssessmentQuestionary", "Get White Hawk Assessment"],
])("an empty answer of %s fails the page, under its own label", async (route, label) => {
  gateway.answers({
    GetSelfAssessmentQuestionary: { questions },
    GetWhiteHawkAssessmentQuestionary: { questions },
    [route]: {},
  });
  const { logic } = await renderLogic(useSecurityToolsLogic);
  expect(logic.securityToolsState.errorText).toBe("We were unable to load your security tools. Please try again.");
  expect(device.telemetry.errors).toEqual([`${label} Questionary from Security Tools Page.`]);
});

test("a questionnaire's new result shows before the page has loaded anew", async () => {
  gateway.answers({
    GetSelfAssessmentQuestionary: { questions, rating: "At Risk" },
    GetWhiteHawkAssessmentQuestionary: { questions },
  });
  const screen = await renderLogic(useSecurityToolsLogic);
  await screen.act((logic) => logic.handleSelfAssessmentTap());
  const [, { onSubmitted }] = screen.navigation.navigate.mock.calls[0];
  await screen.navigation.blur();
  await screen.act(() => onSubmitted({ questions, rating: "Initial" }));
  gateway.answers({ GetSelfAssessmentQuestionary: () => new Promise(() => {}) });
  await screen.navigation.focus();
  expect(screen.logic.securityToolsState).toMatchObject({
    finishedLoading: true,
    selfAssessment: { rating: "Initial" },
  });
});

test("a second tap on Finish neither sends again nor closes another page", async () => {
  const submit = jest.fn(async () => {});
  const screen = await renderLogic(useQuestionaryLogic, { questions, label: "Submit", submit });
  await screen.act((logic) => logic.handleChoice("Yes"));
  await screen.act((logic) => Promise.all([logic.handleNextTap(), logic.handleNextTap()]));
  await screen.act((logic) => logic.handleNextTap());
  expect(submit.mock.calls).toEqual([[[{ id: 7, value: "Yes" }]]]);
  expect(screen.navigation.goBack).toHaveBeenCalledTimes(1);
});
