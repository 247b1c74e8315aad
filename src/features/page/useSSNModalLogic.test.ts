/*
 * Runs the identity dialog's hook without drawing its fields and checks what it accepts, refuses
 * and hands over. `submit` registers a stub field for each text, presses Continue once and returns
 * the errors, the last focused row and the records given to `SSNFlowCompleted`; the tests compare
 * these results.
 */
import { clock } from "@/platform/clock";
import { AccountStore } from "@/stores/AccountStore";
import { renderLogic } from "@/test/renderLogic";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { useSSNModalLogic } from "./useSSNModalLogic";

// Months count from 0, so 4 is May: today is 05/17/2026, and 05/17/2008 lies exactly 18 years
// back.
beforeEach(() => jest.spyOn(clock, "now").mockReturnValue(new Date(2026, 4, 17).getTime()));
afterEach(() => jest.restoreAllMocks());

/** Submits the dialog with these texts in its fields. One that reads "bad" fails its own check. */
async function submit(texts: string[], wanted: { showConfirmSSN?: boolean; showSINFlow?: boolean } = {}) {
  const SSNFlowCompleted = jest.fn(async () => {});
  const { logic, act } = await renderLogic(useSSNModalLogic, { ...wanted, SSNFlowCompleted });
  const errors: string[] = [];
  let focused: number | undefined;
  for (const [row, text] of texts.entries()) {
    const showCustomErrorMessage = (error: string) => errors.push(`${row}: ${error}`);
    const focus = () => (focused = row);
    const field = { getValue: () => text, validate: () => text !== "bad", focus, showCustomErrorMessage };
    logic.fieldRef(row)(field as unknown as TextFieldHandle);
  }
  await act(({ handleContinueButton }) => handleContinueButton());
  // `focused` stays undefined when no row was focused, and `toEqual` treats that like a missing
  // key.
  return { errors, focused, given: SSNFlowCompleted.mock.calls.flat() };
}

test("the date of birth keeps its order in every country, and an 18th birthday today passes", async () => {
  AccountStore.country = "CA";
  expect(await submit(["666010005", "05/17/2008"])).toEqual({
    errors: [],
    given: [{ SSN: "666010005", DOB: "05/17/2008", IsVQUser: false }],
  });
  const tooYoung = { errors: ["1: Date of birth provided is less than 18 years old"], given: [] };
  expect(await submit(["666010005", "05/18/2008"])).toEqual(tooYoung);
  // The age is checked before the number, so the bad first row goes unmentioned.
  expect(await submit(["bad", "05/18/2008"])).toEqual(tooYoung);
  expect(await submit(["666010005", "bad"])).toEqual({ errors: [], focused: 1, given: [] });
});

test("a number asked for twice has to be the same, and only one is handed over", async () => {
  const twice = { showConfirmSSN: true };
  const differ = { errors: ["1: SSN do not match"], focused: 0, given: [] };
  expect(await submit(["666010005", "666010006"], twice)).toEqual(differ);
  // The first row's own check fails before the two are compared, so no mismatch is reported.
  expect(await submit(["bad", "666010006"], twice)).toEqual({ errors: [], focused: 0, given: [] });
  expect((await submit(["666010005", "666010005"], twice)).given).toEqual([
    { SSN: "666010005", DOB: "", IsVQUser: false },
  ]);
  expect((await submit(["", ""], { ...twice, showSINFlow: true })).given).toEqual([
    { SSN: "", DOB: "", IsVQUser: false },
  ]);
});
