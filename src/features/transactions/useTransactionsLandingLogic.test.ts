import { AlertStore } from "@/stores/AlertStore";
import { renderLogic } from "@/test/renderLogic";
import { useTransactionsLandingLogic } from "./useTransactionsLandingLogic";

test("an alert moves an open landing to the accounts, once; only the user's own change is a screen view", async () => {
  const screen = await renderLogic(useTransactionsLandingLogic);
  AlertStore.isMXTransactionsFromAlert = true;
  await screen.navigation.blur().then(screen.navigation.focus);
  expect(screen.logic.activeIndex).toBe(1);

  await screen.act((logic) => logic.handleScreenEventForTransactions(0));
  await screen.navigation.blur().then(screen.navigation.focus);
  expect(screen.logic.activeIndex).toBe(0);
  expect(device.telemetry.screens.map(({ screen_name }) => screen_name)).toEqual(["Activity"]);
});
