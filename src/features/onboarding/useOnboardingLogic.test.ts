import { GlobalStore } from "@/stores/GlobalStore";
import { renderLogic } from "@/test/renderLogic";
import { useOnboardingLogic } from "./useOnboardingLogic";

test("a sign-up that was closed meanwhile is no longer offered to who comes back", async () => {
  GlobalStore.hideRegistrationFlow = false;
  const screen = await renderLogic(useOnboardingLogic);
  expect(screen.logic.showRegistrationOption).toBe(true);
  GlobalStore.hideRegistrationFlow = true;
  await screen.navigation.focus();
  expect(screen.logic.showRegistrationOption).toBe(false);
});
