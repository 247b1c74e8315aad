import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { askForAndroidPermissions, download, downloadFileFromUrl } from "./downloads";

beforeEach(() => {
  device.reset();
  device.files.save = async (name) => `/Download/${name}`;
  device.files.download = async (name) => `/Download/${name}`;
});

const notifications = async () => {
  await jest.advanceTimersByTimeAsync(0);
  return device.localNotifications.shown.map(({ id, title, message, data }) => [id, title, message, data]);
};

test("a file's name can't lead out of the directory, and its end is announced", async () => {
  await download("../../a.pdf", "JVBERi0=");
  expect(device.files.calls.at(-1)?.arguments).toEqual([".._.._a.pdf", "JVBERi0="]);
  const data = { path: "/Download/.._.._a.pdf", isImageDownload: true };
  expect(await notifications()).toEqual([[69, "MyCorvane", "Your file has been saved!", data]]);
  await downloadFileFromUrl("kit.pdf", "https://partners.example/kit.pdf");
  expect((await notifications()).at(-1)?.[2]).toBe("Your file has been downloaded!");
});

test("a file that can't be written is told as a failure", async () => {
  device.files.save = () => Promise.reject(new Error("disk full"));
  await download("a.pdf", "JVBERi0=");
  expect(await notifications()).toEqual([]);
  await jest.advanceTimersByTimeAsync(100);
  expect(device.alert.open.map(({ message }) => message)).toEqual(["Something went wrong. Please try again!"]);
  expect(telemetry.errors).toEqual(["Android Download"]);
});

test("the end of a download that a logout has overtaken is told to nobody", async () => {
  const ends: (() => void)[] = [];
  device.files.save = (name) =>
    new Promise((resolve, reject) => ends.push(() => (name === "a.pdf" ? resolve(name) : reject(new Error("full")))));
  await download("a.pdf", "JVBERi0=");
  await download("b.pdf", "JVBERi0=");
  await AuthenticationStore.clear();
  for (const end of ends) end();
  expect(await notifications()).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  expect(device.alert.open).toEqual([]);
});

test("without notifications a message tells that the file is saved", async () => {
  device.push.permission = async () => "denied";
  await download("a.pdf", "JVBERi0=");
  await jest.advanceTimersByTimeAsync(200);
  expect(device.alert.open.map(({ message }) => message)).toEqual(["Your file has been saved!"]);
});

test("an older Android is asked for the right to write before the file is saved", async () => {
  device.deviceInfo.getApiLevel = async () => 29;
  device.permissions.request = async (name) => (name === "WRITE_EXTERNAL_STORAGE" ? "denied" : "granted");
  await download("a.pdf", "JVBERi0=");
  expect(device.files.calls).toHaveLength(os === "android" ? 0 : 1);
});

test("only Android below level 32 asks for the storage, and a refusal saves nothing", async () => {
  const asked: unknown[] = [];
  device.permissions.request = async (name) => {
    asked.push([name, GlobalStore.isIAPFlow]);
    return "denied";
  };
  for (const level of [32, 31]) {
    device.deviceInfo.getApiLevel = async () => level;
    await download(`${level}.pdf`, "");
  }
  const isAndroid = os === "android";
  expect(asked).toEqual(isAndroid ? [["READ_EXTERNAL_STORAGE", true]] : []);
  expect(device.files.calls.map((call) => call.arguments[0])).toEqual(isAndroid ? ["32.pdf"] : ["32.pdf", "31.pdf"]);
  expect(device.alert.open).toEqual([]);
});

test("the answer to the storage question ends the time without a PIN check", async () => {
  expect(await askForAndroidPermissions()).toBe(true);
  expect(GlobalStore.isIAPFlow).toBe(false);
  device.permissions.request = async () => "never_ask_again";
  expect(await askForAndroidPermissions()).toBe(false);
  await jest.advanceTimersByTimeAsync(100);
  expect(device.alert.open[0]?.message).toMatch(/^Allow permission to access external storage/);
  device.permissions.request = () => Promise.reject(new Error("no activity"));
  expect(await askForAndroidPermissions()).toBe(false);
  expect([GlobalStore.isIAPFlow, telemetry.errors]).toEqual([false, ["Android Permission"]]);
});
