import { writingRoutes } from "@/../back-end/server";
import { accountWrites } from "./accountWrites";
import { alertWrites } from "./alertWrites";
import { billingWrites } from "./billingWrites";
import { breachWrites } from "./breachWrites";
import { businessCreditWrites } from "./businessCreditWrites";
import { creditWrites } from "./creditWrites";
import { deviceSecurityWrites } from "./deviceSecurityWrites";
import { homeWrites } from "./homeWrites";
import { monitoringWrites } from "./monitoringWrites";
import { testWrite } from "./playWrite";
import { signUpWrites } from "./signUpWrites";
import { transactionWrites } from "./transactionWrites";
import { vaultWrites } from "./vaultWrites";
import { workforceWrites } from "./workforceWrites";

const writes = [
  ...homeWrites,
  ...creditWrites,
  ...businessCreditWrites,
  ...billingWrites,
  ...signUpWrites,
  ...vaultWrites,
  ...monitoringWrites,
  ...accountWrites,
  ...workforceWrites,
  ...deviceSecurityWrites,
  ...transactionWrites,
  ...breachWrites,
  ...alertWrites,
];

for (const write of writes) testWrite(write);

test("every route that writes is among them", () => {
  const isNamed = (name: string) => writes.some(({ route }) => name.endsWith(`/${route}`));
  expect(writingRoutes.filter((name) => !isNamed(name))).toEqual([]);
});
