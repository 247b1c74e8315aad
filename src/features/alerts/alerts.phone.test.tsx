import dayjs from "dayjs";
import { os } from "@/platform/os";
import { localBackEnd } from "@/test/localBackEnd";
import { phone } from "@/test/phone/phone";

test("a credit alert shows its report, fitted to the phone, and becomes a case", async () => {
  await phone.startSignedIn("nora");
  await phone.tap("Alerts");
  await phone.tap("Your credit report has changed");

  const report = await phone.see("credit_alert_report");
  const scale = os === "ios" ? "1" : "0\\.[89]5";
  expect(report.props.injectedJavaScript).toMatch(new RegExp(`"width=device-width, initial-scale=${scale}, maximum`));

  await phone.tap("Open Case");
  await phone.answerAlert("Resolution Specialist", "Open Case");
  expect(localBackEnd.requests("updateAlertItem")).toMatchObject([{ alertItemRequest: [{ status: "NOT_MINE" }] }]);
  expect(phone.page()).toBe("AlertsLanding");
});

test("a French reader finds the dates of an alert day first", async () => {
  localBackEnd.change("nora", { partnerId: 712, language: 2 }); // who offers French
  await phone.startSignedIn("nora");
  await phone.tap("Alertes");
  await phone.tap("New inquiry on your credit file");
  await phone.see(dayjs(localBackEnd.today()).subtract(19, "day").format("DD/MM/YYYY"));
});
