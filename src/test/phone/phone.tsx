import { setTimeout as realTimeout } from "node:timers";
import { format } from "node:util";
import AsyncStorage from "@react-native-async-storage/async-storage";
import DateTimePicker from "@react-native-community/datetimepicker";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { AppRegistry, NativeModules } from "react-native";
import { ConfigService } from "@/config/ConfigService";
import { checkUserLoggedIn } from "@/features/onboarding/userLoggedIn";
import { accountStores } from "@/features/signin/session/accountStores";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buildSettings } from "@/platform/buildSettings";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { NavigationService } from "@/services/NavigationService";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { DeviceStore } from "@/stores/DeviceStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { clearAll } from "@/stores/PersistedValue";
import { StorageService } from "@/stores/StorageService";
import { VpnStore } from "@/stores/VpnStore";
import { localBackEnd } from "@/test/localBackEnd";
import { network } from "@/test/network";
import { secrets, store } from "@/test/openAccount";
import { fieldsOf } from "@/test/storeFields";
import { AccountUtils } from "@/utils/AccountUtils";
import { changeAppState, handset, resetHandset, sendLink } from "./nativeEnds";

type Brand = "myCorvane" | "bwd" | "corvaneBusiness";
/** A text, a spoken name, a placeholder or a test id. */
type Name = string | RegExp;

let App: ComponentType;
/** Each puts a field of a store back to what it held when the app was loaded. */
let restorers: (() => unknown)[] = [];
let errors: string[] = [];

jest.setTimeout(400_000); // the first test loads the whole app, and in a new clone translates it first

const { warn } = console;
console.warn = (...words) => {
  // By design a drawer's page shares its name with its first screen, and some routes are given a function.
  if (!/^(Found screens with the same name|Non-serializable values)/.test(`${words[0]}`)) warn(...words);
};

beforeAll(() => {
  const register = jest.spyOn(AppRegistry, "registerComponent");
  require("@/app/AppEntry");
  App = register.mock.lastCall?.[1]() as ComponentType;
  restorers = [...accountStores, AuthenticationStore, VpnStore, GlobalStore, DeviceStore]
    .flatMap((store) => fieldsOf(store))
    .filter(({ isStored }) => !isStored)
    .map(({ read, write }) => write.bind(undefined, read()));
});

/** A logout leaves some fields to the rest of the run, but not to the next start of the app. */
function forgetRun() {
  for (const restore of restorers) restore();
  I18nService.setRegionBasedOnCountry("US");
  AccountUtils.reInitializeData();
  I18nService.init();
}

beforeEach(async () => {
  await clearAll(...accountStores, ...secrets);
  for (const key of await AsyncStorage.getAllKeys()) await StorageService.clearItem(key);
  network.isSwallowing = false;
  network.delay = 0;
  forgetRun();
  resetHandset();
  errors = [];
  telemetry.recordError = (error, label) => errors.push(`${label ?? "No label"}: ${error}`);
  console.error = (...words) => errors.push(format(...words));
});

afterEach(() => {
  expect({ errors, alerts: handset.alerts.map(({ text }) => text) }).toEqual({ errors: [], alerts: [] });
});

/** The app's clock runs ahead, but not while the back end is answering: no request runs out of time. */
const moment = () =>
  act(async () => {
    if (network.openRequests === 0) await jest.advanceTimersByTimeAsync(network.lateAnswers > 0 ? 3000 : 250);
    await new Promise((resume) => realTimeout(resume, network.openRequests > 0 ? 10 : 0));
  });

const isAwaited = () => network.openRequests + network.lateAnswers > 0;

/** Lets the requests end and `milliseconds` pass after the last one. */
async function settle(milliseconds = 750) {
  for (let quiet = 0; quiet < milliseconds; ) {
    await moment();
    quiet = isAwaited() ? 0 : quiet + 250;
  }
}

const page = () => NavigationService.navigation?.getCurrentRoute()?.name;
const textsOnShow = () =>
  screen.queryAllByText(/./).map(({ children }) => children.filter((child) => typeof child === "string").join(""));

/** Gives up after 20 seconds of the app's clock, however long the machine takes to load a page's code. */
async function until<Found>(what: Name, find: () => Found | undefined): Promise<Found> {
  for (let moments = 0; moments < 80; moments++) {
    const found = find();
    if (found) return found;
    do await moment();
    while (isAwaited());
  }
  const alerts = handset.alerts.map(({ text }) => text);
  throw new Error(format("Waited in vain for %s: %O", what, { page: page(), alerts, errors, texts: textsOnShow() }));
}

function findAll(name: Name) {
  for (const query of [
    "queryAllByTestId",
    "queryAllByText",
    "queryAllByLabelText",
    "queryAllByPlaceholderText",
  ] as const) {
    const found = screen[query](name);
    if (found.length > 0) return found;
  }
  return [];
}

/** Of several the last one, which lies on top; or the one at `index`. */
const see = (name: Name, index = -1) => until(name, () => findAll(name).at(index));

async function tap(name: Name, index?: number) {
  fireEvent.press(await see(name, index));
  await settle();
}

async function type(field: Name, text: string) {
  // A field with a title goes by that title, which is also a text.
  const named = () => [...screen.queryAllByLabelText(field), ...findAll(field)];
  const input = await until(field, () => named().findLast(({ type }) => `${type}` === "TextInput"));
  fireEvent.changeText(input, text);
  await moment();
}

async function typePin(row: Name, pin = "1234") {
  for (const [index, key] of [...pin].entries()) {
    const box = await see(row, index);
    if (os === "ios") fireEvent(box, "keyPress", { nativeEvent: { key } });
    else fireEvent.changeText(box, key);
  }
  await settle();
}

const unlock = (pin?: string) => typePin(AccessibilityConstants.pin.checkPinTextFieldLabel, pin);

/** `day`: "2000-01-31". */
async function pickDate(title: RegExp, day: string) {
  const date = new Date(`${day}T12:00`);
  const chosen = { action: "dateSetAction", timestamp: date.getTime(), utcOffset: 0 };
  if (os === "android") jest.spyOn(NativeModules.RNCDatePicker, "open").mockResolvedValueOnce(chosen);
  fireEvent.press(await until(title, () => screen.queryAllByLabelText(title).at(-1)));
  await settle();
  if (os === "android") return;
  fireEvent(screen.UNSAFE_getByType(DateTimePicker), "valueChange", {}, date);
  await tap(MessageConstants.Common.confirm);
}

/** Waits for the system's alert with this text and presses a button of it, by default the last. */
async function answerAlert(text: Name, button?: string) {
  const alert = await until(text, () =>
    handset.alerts.find((open) => (typeof text === "string" ? open.text.includes(text) : text.test(open.text))),
  );
  const pressed = button ? alert.buttons.find(({ text }) => text === button) : alert.buttons.at(-1);
  if (!pressed) throw new Error(`The alert has no button "${button}"`);
  handset.alerts.splice(handset.alerts.indexOf(alert), 1);
  await act(async () => void pressed.onPress?.());
  await settle();
}

async function start(brand: Brand = "myCorvane") {
  buildSettings.FLAVOR = brand;
  ConfigService.get();
  await checkUserLoggedIn();
  render(<App />);
  await settle();
}

/**
 * The whole app on the phones' side of every adapter, against the local back end, for files named "*.phone.test.tsx".
 * Each test begins with empty storage and fresh stores. It fails over an error that it didn't take and an alert that it
 * didn't answer.
 */
export const phone = {
  /** Signed out, on the landing page. */
  start,

  /** As one of the back end's people, who signed in earlier: through the PIN check to the dashboard. */
  async startSignedIn(name = "nora", given: { brand?: Brand; stored?: Record<string, unknown> } = {}) {
    const { brand, stored } = localBackEnd.returningUser(name);
    await store({ ...stored, ...given.stored });
    await start(given.brand ?? brand);
    await unlock();
    await until("the end of the PIN check", () => page() !== "CheckPin");
  },

  see,
  /** Whether it is on show now. */
  shows: (name: Name) => findAll(name).length > 0,
  tap,
  type,
  typePin,
  pickDate,
  unlock,
  answerAlert,
  settle,
  until,
  /** The name of the route in front. */
  page,
  textsOnShow,

  /** An entry of the side drawer, by its text. */
  async openFromMenu(entry: string) {
    fireEvent.press(await until(entry, () => screen.queryAllByText(entry, { includeHiddenElements: true }).at(-1)));
    await settle();
  },

  async openLink(url: string) {
    await act(async () => sendLink(url));
    await settle();
  },

  async leaveAndComeBack() {
    await act(async () => changeAppState("background"));
    await act(async () => changeAppState("active"));
    await settle();
  },

  /** What the app has recorded, as "label: error", or written to the console since the last call. */
  takeErrors: () => errors.splice(0),

  /** The system ends the app, and the user opens it again. */
  async restart(brand?: Brand) {
    screen.unmount();
    forgetRun();
    await start(brand);
  },

  /** What Android does after a change of font size, display size or language: the script lives on. */
  async renewWindow() {
    screen.unmount();
    render(<App />);
    await settle();
  },
};
