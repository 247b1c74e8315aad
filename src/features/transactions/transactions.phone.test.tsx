import { act, screen } from "@testing-library/react-native";
import { WebView } from "react-native-webview";
import { TransactionStore } from "@/stores/TransactionStore";
import { localBackEnd } from "@/test/localBackEnd";
import { handset } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

test("the widget's addresses are messages, links or nothing, and a link reloads the accounts", async () => {
  await phone.startSignedIn("nora");
  await phone.tap("Review Transactions >");
  await phone.see("- $12.40");
  await phone.tap("Accounts");
  await phone.see("$2,418.73");
  await phone.tap("add account");
  await phone.see("connect_widget");

  const { source, onShouldStartLoadWithRequest } = screen.UNSAFE_getByType(WebView).props;
  const goTo = (url: string, isTopFrame = true) => act(async () => onShouldStartLoadWithRequest({ url, isTopFrame }));
  const message = (name: string, metadata: object) =>
    `com.corvane.stage.mx://${name}?metadata=${encodeURIComponent(JSON.stringify(metadata))}`;
  const connected = message("connect/stepChange", { current: "connected" });

  expect(await goTo(`${source.uri}#search`)).toBe(true);
  expect(await goTo("https://puzzle.example/frame", false)).toBe(true);
  expect(await goTo("https://bank.example/terms")).toBe(false);
  await goTo(message("load", {}));
  await goTo(message("connect/oauthRequested", { url: "https://bank.example/sign-in" }));
  await goTo(message("connect/oauthRequested", { url: "file:///data/secrets" }));
  await goTo(connected, false);
  await phone.openLink("com.corvane.stage.mx://oauth_complete?status=success&member_guid=M1");
  expect(handset.opened).toEqual(["https://bank.example/terms", "https://bank.example/sign-in"]);
  expect(TransactionStore.mxAccountAdded).toBe(false);

  await goTo(connected);
  await phone.tap("back");
  await phone.see("$2,418.73");
  expect(localBackEnd.requests("getUserData")).toHaveLength(1);
});

test("a nickname that nobody could tell of stands on the account's page once the connection is back", async () => {
  await phone.startSignedIn("nora");
  await phone.tap("Review Transactions >");
  await phone.see("- $12.40");
  await phone.tap("Accounts");
  await phone.tap(/^Everyday Checking/);
  await phone.tap("Edit");
  await phone.type(/nickname/i, "Bills");
  localBackEnd.answer("account-nickname", { lost: true, times: 1 });
  localBackEnd.answer("account-summary", { drop: true, times: 1 });
  await phone.tap("Save");
  await phone.answerAlert("No Internet Connection");
  expect(phone.takeErrors()).toEqual(["Save Account: Error"]);
  await phone.tap("back");
  await phone.until("the new name alone", () => phone.shows("Bills") && !phone.shows("Everyday Checking"));
  expect(phone.page()).toBe("AccountDetails");
  expect(localBackEnd.requests("account-nickname")).toHaveLength(1);
});
