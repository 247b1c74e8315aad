import { render, screen } from "@testing-library/react-native";
import type { TransactionRecord } from "@/api/useTransactionsApi";
import { I18nService } from "@/i18n/I18nService";
import { AccountUtils } from "@/utils/AccountUtils";
import { ActivityComponent } from "./ActivityComponent";

const purchase: TransactionRecord = {
  description: "Bakery",
  "category-name": "Food",
  "account-name": "Checking",
  "transaction-date": "03/09/2024",
  amount: 12.5,
};

test.each<[Partial<TransactionRecord>, string, string]>([
  [{ "transaction-type": "DEBIT", "account-nickname": "Ours" }, "US", "BakeryFoodOurs03/09/2024- $12.5"],
  [{ "account-nickname": null }, "CA", "BakeryFoodChecking2024/03/09+ $12.5"],
  [{ "account-nickname": "", "transaction-date": "pending" }, "US", "BakeryFoodpending+ $12.5"],
])("a transaction with %j reads in %s as %s", (fields, country, text) => {
  I18nService.setRegionBasedOnCountry(country);
  AccountUtils.reInitializeData();
  render(<ActivityComponent activity={{ ...purchase, ...fields }} />);
  expect(screen.getByTestId("transaction_row")).toHaveTextContent(text);
});
