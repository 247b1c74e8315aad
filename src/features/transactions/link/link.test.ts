import { ConfigService } from "@/config/ConfigService";
import { TransactionStore } from "@/stores/TransactionStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useAddAccountLogic } from "./useAddAccountLogic";
import { readOAuthOutcome, readWidgetMessage } from "./widgetAddresses";

const address = { isSuccess: true, widgetUrl: { url: "https://widget.example/1" } };
const open = (isFromReconnect: boolean) =>
  renderLogic(useAddAccountLogic, { route: { params: { isFromReconnect, accountId: "A4" } } });

let endWait = () => {};

beforeEach(() => {
  device.reset();
  TransactionStore.mxAccountAdded = false;
  jest.spyOn(device.clock, "pause").mockImplementation(
    (time) =>
      new Promise((resolve) => {
        if (time === 14_000) endWait = resolve;
      }),
  );
  gateway.answers({ getUserWidgetURL: address, "A4/reconnect": address });
});

test.each([
  ["app.mx://load", "app.mx", { type: "mx/load", metadata: {} }],
  [
    "mx://mx/connect/stepChange?metadata=%7B%22current%22%3A%22a%22%7D",
    "",
    { type: "mx/connect/stepChange", metadata: { current: "a" } },
  ],
  ["app.mx://load/?metadata=null", "app.mx", { type: "mx/load", metadata: {} }],
  ["app.mx://load?metadata=%7Bbroken", "app.mx", undefined],
  ["mx://load", "app.mx", undefined],
  ["https://app.mx/load", "app.mx", undefined],
])("the message in %s", (given, scheme, message) => {
  expect(readWidgetMessage(given, scheme)).toEqual(message);
});

test.each([
  [
    "app.mx://oauth_complete?status=success&member_guid=M%221",
    { type: "oauthComplete/success", metadata: { member_guid: 'M"1' } },
  ],
  ["https://app.example/mx/oauth_complete?status=error&member_guid=M1", { type: "oauthComplete/error", metadata: {} }],
  ["https://app.example/alerts?from=oauth_complete&status=success", undefined],
])("the outcome in %s", (link, outcome) => {
  expect(readOAuthOutcome(link)).toEqual(outcome);
});

test.each([
  [true, false, true, "com.corvane.prod.mx"],
  [false, true, false, "com.bwd.stage.mx"],
  [false, false, true, ""],
])("the scheme follows brand and environment (%#)", async (isCorvane, isBrightward, isProduction, scheme) => {
  jest.spyOn(ConfigService, "isMyCorvaneApp").mockReturnValue(isCorvane);
  jest.spyOn(ConfigService, "isBrightwardApp").mockReturnValue(isBrightward);
  jest.spyOn(ConfigService, "isProdSettings").mockReturnValue(isProduction);
  await open(false);
  expect(gateway.requests("getUserWidgetURL")).toMatchObject([
    { uiMessageWebviewUrlScheme: scheme, colorScheme: "light" },
  ]);
});

test.each([false, true])(
  "a silent widget frees the screen; leaving counts only for a reconnect (%s)",
  async (isReconnect) => {
    const screen = await open(isReconnect);
    expect(screen.logic.addAccountState.processing).toBe(true);
    await screen.act(() => endWait());
    expect(screen.logic.addAccountState.processing).toBe(false);

    await screen.act((logic) => logic.handleStepChange("connecting"));
    await screen.act(() => device.backButton.press());
    expect(TransactionStore.mxAccountAdded).toBe(isReconnect);
    expect(screen.navigation[isReconnect ? "popToTop" : "goBack"]).toHaveBeenCalled();
  },
);

test("the step 'connected' counts in any letter case", async () => {
  const screen = await open(false);
  await screen.act((logic) => logic.handleStepChange("CONNECTED"));
  expect(TransactionStore.mxAccountAdded).toBe(true);
});

test.each([
  [{}, []],
  [{ ...address, isSuccess: false }, []],
  [{ isSuccess: true }, ["Get Widget Url"]],
])("the answer %j gives no widget and no loader", async (getUserWidgetURL, errors) => {
  gateway.answers({ getUserWidgetURL });
  const screen = await open(false);
  expect(screen.logic.addAccountState).toMatchObject({ finishedLoading: true, widgetUrl: "", processing: false });
  expect(device.telemetry.errors).toEqual(errors);
});
