import { AccountStore } from "@/stores/AccountStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useBaseContainerLogic } from "./useBaseContainerLogic";

const typed = { SSN: "666010005", DOB: "12/31/1990", IsVQUser: false };

beforeEach(async () => {
  device.reset();
  await AccountStore.clear();
});

test("a number that the page asks for twice goes to the page, and nowhere else", async () => {
  const SSNFlowCompleted = jest.fn();
  const props = { showSSNFlow: true, showConfirmSSN: true, SSNFlowCompleted };
  const screen = await renderLogic(useBaseContainerLogic, props);
  expect(screen.logic.showSSNModal).toBe(true);
  await screen.act((logic) => logic.handleSSNContinueButton(typed));
  expect(SSNFlowCompleted).toHaveBeenCalledWith(typed);
  expect(gateway.requests("EnrollUserInCSID")).toEqual([]);
});

test("a refused number closes its dialog and tells the page", async () => {
  gateway.answers({ EnrollUserInCSID: {}, validateAuthentication: { "ssn-status": "REQUIRED" } });
  const props = { showSSNFlow: true, SSNFlowCompleted: jest.fn(), SSNFlowFailed: jest.fn() };
  const screen = await renderLogic(useBaseContainerLogic, props);
  await screen.act((logic) => logic.handleSSNContinueButton(typed));
  expect(screen.logic.showSSNModal).toBe(false);
  expect([props.SSNFlowCompleted.mock.calls, props.SSNFlowFailed.mock.calls]).toEqual([[], [[]]]);
});
