import { clock } from "@/platform/clock";
import { AccountStore } from "@/stores/AccountStore";
import { renderLogic } from "@/test/renderLogic";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { useSSNModalLogic } from "./useSSNModalLogic";

beforeEach(() => jest.spyOn(clock, "now").mockReturnValue(new Date(2026, 4, 17).getTime()));
afterEach(() => jest.restoreAllMocks());

/** Submits the dialog with these texts in its fields. */
async function submit(texts: string[], wanted: { showConfirmSSN?: boolean; showSINFlow?: boolean } = {}) {
  const SSNFlowCompleted = jest.fn(async () => {});
  const { logic, act } = await renderLogic(useSSNModalLogic, { ...wanted, SSNFlowCompleted });
  const errors: string[] = [];
  for (const [row, text] of texts.entries()) {
    const showCustomErrorMessage = (error: string) => errors.push(error);
    const field = { getValue: () => text, validate: () => true, focus: () => {}, showCustomErrorMessage };
    logic.fieldRef(row)(field as unknown as TextFieldHandle);
  }
  await act(({ handleContinueButton }) => handleContinueButton());
  return { errors, given: SSNFlowCompleted.mock.calls.flat() };
}

test("the date of birth keeps its order in every country, and an 18th birthday today passes", async () => {
  AccountStore.country = "CA";
  expect(await submit(["666010005", "05/17/2008"])).toEqual({
    errors: [],
    given: [{ SSN: "666010005", DOB: "05/17/2008", IsVQUser: false }],
  });
  const tooYoung = { errors: ["Date of birth provided is less than 18 years old"], given: [] };
  expect(await submit(["666010005", "05/18/2008"])).toEqual(tooYoung);
});

test("a number asked for twice has to be the same, and only one is handed over", async () => {
  const twice = { showConfirmSSN: true };
  expect(await submit(["666010005", "666010006"], twice)).toEqual({ errors: ["SSN do not match"], given: [] });
  expect((await submit(["666010005", "666010005"], twice)).given).toEqual([
    { SSN: "666010005", DOB: "", IsVQUser: false },
  ]);
  expect((await submit(["", ""], { ...twice, showSINFlow: true })).given).toEqual([
    { SSN: "", DOB: "", IsVQUser: false },
  ]);
});
