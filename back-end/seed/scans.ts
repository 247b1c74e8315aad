/*
 * Makes the phone scans of two accounts and three employees. A table gives the phone, its age in
 * days and the elements at risk, and recordsOf expands each row into one record per known element,
 * risky or not. The employees' member ids come from seedEmployees, the accounts' from the caller.
 */
import { addDays, type Day, type PhoneScan, type ScanRecord } from "../world";
import { seedEmployees } from "./employees";

/** What phones look at: the element, its name, and what is said of it when all is well and when not. */
const elements: [element: string, name: string, good: string, risky: string][] = [
  [
    "os.passcode_alert",
    "Passcode Detected",
    "Passcode or Biometric Authentication Protected",
    "No Device Protection Detected",
  ],
  ["os.rooted", "Non-Rooted Device", "Your Device is not rooted", "Rooted Device Found"],
  ["malware.any", "Malware Scan", "No Device Malware Found", "Device Malware Found"],
  ["os.ver_up_to_date", "Operating System Current", "Android is up to date", "Android is outdated"],
  ["network.wifi", "Secure Wi-Fi", "No Wi-Fi Issues found", "Unsecured Wi-Fi found"],
];

/** Where iOS is named in Android's place. */
const onIOS: Record<string, string> = {
  "Android is up to date": "iOS is Up-to-date",
  "Android is outdated": "iOS Update Found",
};

/**
 * A row lists risks alone; whatever it doesn't name is reported as well, with the good text and a
 * value of 0.
 */
const recordsOf = (type: string, risks: string[]): ScanRecord[] =>
  elements.map(([scanElement, scanName, good, risky]) => {
    const isRisk = risks.includes(scanElement);
    // The Android wording doubles as the key into onIOS, so the texts of both tables must match to
    // the letter. On an iPhone "Android is up to date" becomes "iOS is Up-to-date", and a header
    // without an entry stays as it is.
    const header = isRisk ? risky : good;
    return {
      scanElement,
      scanName,
      scanHeader: (type === "IOS" && onIOS[header]) || header,
      scanDescription: isRisk ? "Please look at the settings of your phone." : "There is nothing to do.",
      additionalData: "",
      scanValue: isRisk ? 1000 : 0,
      scanValueTag: 0,
      lastCalculatedTimestamp: "",
      deviceType: type,
    };
  });

type Row = [memberId: string, device: string, type: "ANDROID" | "IOS", ago: number, risks: string[]];

export function seedScans(today: Day, members: Record<string, string>): PhoneScan[] {
  // Taken by position: these have to remain the first three rows of seedEmployees. The cast is
  // needed because map returns a list of unknown length.
  const [ada, ben, cleo] = seedEmployees().map(({ memberId }) => memberId) as [string, string, string];
  const rows: Row[] = [
    ...[members.nora, members.bruno].flatMap((memberId = ""): Row[] => [
      [memberId, "My phone", "ANDROID", 1, ["network.wifi"]],
      [memberId, "My phone", "ANDROID", 9, []],
      [memberId, "My phone", "ANDROID", 23, ["os.ver_up_to_date", "network.wifi"]],
      [memberId, "My phone", "IOS", 2, []],
    ]),
    [ada, "Ada's phone", "ANDROID", 0, []],
    [ada, "Ada's phone", "ANDROID", 6, ["network.wifi"]],
    [ben, "Ben's phone", "ANDROID", 1, ["os.passcode_alert", "malware.any"]],
    [ben, "Ben's tablet", "ANDROID", 35, ["os.rooted"]],
    [cleo, "Cleo's phone", "IOS", 3, ["network.wifi"]],
  ];
  // Smallest age first, so the newest scan leads; scans of the same age keep their order above.
  // The device id is made from name and member, as in ada-s-phone-70200001, so repeated scans of
  // Ada's phone share it.
  return rows
    .sort((one, other) => one[3] - other[3])
    .map(([memberId, name, type, ago, risks]) => ({
      memberId,
      device: { id: `${name.toLowerCase().replace(/\W+/g, "-")}-${memberId}`, name, type },
      ipAddress: "192.0.2.17",
      at: `${addDays(today, -ago)}T09:05:00`,
      records: recordsOf(type, risks),
    }));
}
