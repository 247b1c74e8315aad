/*
 * An autorun records each value of the sign-up flag: first the build's false, then the true
 * assigned to the store.
 */
import { autorun } from "mobx";
import { buildSettings } from "@/platform/buildSettings";
import { GlobalStore } from "./GlobalStore";

test("the build says whether sign-up begins hidden, the server may hide it later", () => {
  const heard: boolean[] = [];
  buildSettings.HIDE_SIGN_UP = false;
  const stop = autorun(() => heard.push(GlobalStore.hideRegistrationFlow));
  GlobalStore.hideRegistrationFlow = true;
  expect(heard).toEqual([false, true]);
  stop();
});
