import { I18nService } from "@/i18n/I18nService";
import { clock } from "@/platform/clock";
import { BusinessStore } from "@/stores/BusinessStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { signInAfresh } from "@/test/signedInAccount";
import { AccountUtils } from "@/utils/AccountUtils";
import { countLine } from "./employeeRules";
import { saveEmployee } from "./saveEmployee";
import { useEmployeeListLogic } from "./useEmployeeListLogic";

const finn = {
  EmployeeId: "506",
  FirstName: "Finn",
  LastName: "Baker",
  Email: "finn@quarrylane.example",
  PhoneNumber: "5855550175",
  Status: "Cancelled",
};
const details = { EmployeeList: [finn], LicenseCount: 25, LicenseAvailable: 21, StatusCounts: { Cancelled: 1 } };

function speak(language: string) {
  I18nService.setRegionBasedOnLanguage(language);
  AccountUtils.reInitializeData();
}

async function openList(changes = {}) {
  gateway.answers({ GetEmployeeDetails: { ...details, ...changes } });
  const screen = await renderLogic(useEmployeeListLogic);
  const choose = (text: string) => screen.act(({ sheet }) => sheet.onPress(sheet.options.indexOf(text)));
  const actOnFinn = async (action: string) => {
    await screen.act((logic) => logic.handleEmployeeTap(finn));
    await choose(action);
  };
  return { screen, choose, actOnFinn };
}

beforeEach(async () => {
  await signInAfresh("corvaneBusiness");
  speak("English");
  jest.spyOn(clock, "pause").mockResolvedValue();
});
const told = () => device.alert.open.map(({ message }) => message);

test("each status has its actions; an unknown one has none", async () => {
  const invited = ["Edit Employee", "Resend Invite", "Cancel Employee"];
  const expected = {
    Pending: invited,
    Incomplete: invited,
    Active: ["Cancel Employee"],
    Enrolled: ["Cancel Employee"],
    Registered: ["Cancel Employee"],
    Cancelled: ["Reactivate Employee"],
  };
  for (const [Status, actions] of Object.entries({ ...expected, Suspended: [] })) {
    const { screen } = await openList({ EmployeeList: [{ ...finn, Status }] });
    await screen.act((logic) => logic.handleEmployeeTap(finn));
    expect([Status, screen.logic.sheet.options]).toEqual([Status, ["Cancel", ...actions]]);
  }
});

test("the filter offers the statuses in use, and is sent in the app's language at each focus", async () => {
  speak("French");
  const { screen, choose } = await openList({ StatusCounts: { Enrolled: 1, Registered: 2, Pending: 0, Cancelled: 1 } });
  await screen.act((logic) => logic.handleFilterTap());
  expect(screen.logic.sheet.options).toEqual(["Annuler", "Tous", "Annulé", "Actif"]);
  gateway.answers({ GetEmployeeDetails: { ...details, EmployeeList: [] } });
  await choose("Actif");
  await screen.navigation.blur();
  await screen.navigation.focus();
  expect(gateway.requests("GetEmployeeDetails")).toEqual([
    { status: "Tous" },
    { status: "Actif" },
    { status: "Actif" },
  ]);
  await screen.act(() => speak("English"));
  expect(countLine(screen.logic.employeeListState)).toBe("No Record Found");
});

test.each([
  ["Pending", "Resend Invite", "RESEND-INVITE"],
  ["Active", "Cancel Employee", "CANCEL"],
  ["Cancelled", "Reactivate Employee", "REACTIVATE"],
])("%s: %s sends the record", async (Status, action, Action) => {
  const employee = { ...finn, Status };
  const { actOnFinn } = await openList({ EmployeeList: [employee] });
  for (const answer of [{}, { IsSuccess: false, Errors: ["No seat."] }, { IsSuccess: true }]) {
    gateway.answers({ SaveEmployeeDetails: answer });
    await actOnFinn(action);
  }
  const EmployeeList = [{ ...employee, Action }];
  expect(gateway.requests("SaveEmployeeDetails")[0]).toEqual({ EmployeeList, Source: "Mobile" });
  expect(told()).toEqual(["Something went wrong. Please try again!", "No seat."]);
});

test("without a free seat, adding and reactivating only say so", async () => {
  const { screen, actOnFinn } = await openList({ LicenseAvailable: "0" });
  await screen.act((logic) => logic.handleAddTap());
  await actOnFinn("Reactivate Employee");
  expect(told()).toEqual(Array(2).fill(expect.stringContaining("all of your employee licenses")));
  expect(device.telemetry.events.map(({ name }) => name)).toEqual(["LimitExceeded", "LimitExceeded"]);
  expect(screen.navigation.navigate).not.toHaveBeenCalled();
  expect(gateway.requests("SaveEmployeeDetails")).toEqual([]);
});

test("whoever comes back from adding somebody waits for the new list; any other visit keeps the one on show", async () => {
  const { screen } = await openList();
  let answer = () => {};
  gateway.answers({ GetEmployeeDetails: () => new Promise((resolve) => (answer = () => resolve(details))) });
  for (const hasAdded of [true, false]) {
    BusinessStore.isEmployeeListOutdated = hasAdded;
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(screen.logic.employeeListState.finishedLoading).toBe(!hasAdded);
    await screen.act(answer);
    expect(screen.logic.employeeListState.finishedLoading).toBe(true);
  }
});

test("an empty answer is a failure, from which a retry recovers", async () => {
  gateway.answers({ GetEmployeeDetails: {} });
  const screen = await renderLogic(useEmployeeListLogic);
  expect(screen.logic.employeeListState.hasError).toBe(true);
  gateway.answers({ GetEmployeeDetails: details });
  await screen.act((logic) => logic.reload());
  expect(screen.logic.employeeListState).toMatchObject({ hasError: false, employees: [finn] });
});

test("the first employee can be sent again when the back end didn't say whether it has him", async () => {
  gateway.answers({ GetEmployeeDetails: { ...details, EmployeeList: null }, SaveEmployeeDetails: {} });
  const gus = { ...finn, EmployeeId: "", FirstName: "Gus", Status: "" };
  for (const _try of [1, 2]) await expect(saveEmployee(gus)).rejects.toThrow("Something went wrong");
  expect(gateway.requests("SaveEmployeeDetails")).toHaveLength(2);
});
