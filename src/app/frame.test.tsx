/*
 * Renders the signed-in frame of header, tabs and drawer in a real navigation container, without
 * the sign-in. Tests move through `open` or by pressing buttons and read the result from the
 * accessibility props and the current route. The stores are shared by all tests, so `beforeEach`
 * sets them before it renders.
 */
import {
  CommonActions,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { AppConstants } from "@/config/AppConstants";
import { AccountStore, accountParts } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { AccountUtils } from "@/utils/AccountUtils";
import "@/test/gateway";
import { AppContainer } from "./AppContainer";

const container = createRef<NavigationContainerRef<ParamListBase>>();
const { english, french } = AppConstants.language;
/**
 * Runs 500 ms of fake time, enough for the transitions and late loading that these tests wait for.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

beforeEach(async () => {
  device.reset();
  AccountStore.loadedParts = [...accountParts];
  AccountStore.isTranslateAvailable = true;
  AccountUtils.setRegionBasedOnLanguage(english.displayName);
  render(
    <NavigationContainer ref={container} navigationInChildEnabled>
      <AppContainer />
    </NavigationContainer>,
  );
  await open("DrawerMenu");
});

async function open(name: string, params?: object) {
  act(() => container.current?.dispatch(CommonActions.navigate(name, params)));
  await settle();
}
/**
 * Tabs are told from other buttons by their accessibility hint.
 */
const tabs = () =>
  screen.getAllByRole("button").flatMap(({ props }) => (props.accessibilityHint ? [props.accessibilityLabel] : []));
/**
 * `queryAll` returns an empty list where `getAll` would throw; the drawer's pages need that, as no
 * tab is selected there.
 */
const selected = () => screen.queryAllByRole("button", { selected: true }).map(({ props }) => props.accessibilityLabel);
const route = () => container.current?.getCurrentRoute()?.name;

test("header, tabs and drawer change their language at once, on the pages behind too", async () => {
  await open("Vault");
  // There is no `settle` before the checks: the texts have to change in the same update.
  act(() => AccountUtils.setRegionBasedOnLanguage(french.displayName));
  expect(tabs()).toEqual(expect.arrayContaining(["Accueil", "Alertes", "Chambre forte", "Crédit", "Assistance"]));
  expect(screen.getByRole("header", { name: "Chambre forte" })).toBeOnTheScreen();
  // These belong to the closed drawer, so they are found only as hidden elements.
  for (const hidden of ["Tableau de bord", "Déconnexion"]) {
    expect(screen.getByText(hidden, { includeHiddenElements: true })).toBeTruthy();
  }
});

test("a tab goes and comes with its service", () => {
  expect(tabs()).toContain("Alerts");
  act(() => {
    AlertStore.showAlertsTab = false;
  });
  expect(tabs()).not.toContain("Alerts");
  act(() => {
    AlertStore.showAlertsTab = true;
  });
  expect(tabs()).toContain("Alerts");
});

test("the drawer's pages belong to no tab, and every way back leads from them to Home", async () => {
  for (const goBack of [
    () => fireEvent.press(screen.getByRole("button", { name: "back" })),
    () => act(() => container.current?.goBack()), // Android's button
  ]) {
    // Starting from Credit shows that the way back leads to Home and not to the tab that was open
    // before.
    fireEvent.press(screen.getByRole("button", { name: "Credit" }));
    await settle();
    expect(selected()).toEqual(["Credit"]);
    await open("Drawer", { screen: "LegalDocuments" });
    expect([route(), selected()]).toEqual(["LegalLanding", []]);
    goBack();
    await settle();
    expect([route(), selected()]).toEqual(["HomeLanding", ["Home"]]);
  }
  // Home is the end of the road: one more step back must change nothing.
  act(() => container.current?.goBack());
  expect(route()).toBe("HomeLanding"); // not the sign-in
});

test("a tap on the selected tab leaves its stack as it is", async () => {
  await open("Home", { screen: "EducationCenter" });
  expect(route()).toBe("EducationLanding");
  fireEvent.press(screen.getByRole("button", { name: "Home" }));
  // The stack would go back to its first page a frame after the tap, so without this wait the
  // check would pass too early.
  await settle();
  expect(route()).toBe("EducationLanding");
});
