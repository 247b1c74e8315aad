import { useAddCreditAndBankAccountLogic } from "@/features/monitoring/accounts/useAddCreditAndBankAccountLogic";
import { useViewCreditBankAccountLogic } from "@/features/monitoring/accounts/useViewCreditBankAccountLogic";
import { useMonitoringDetailLogic } from "@/features/monitoring/detail/useMonitoringDetailLogic";
import type { MonitoredItem, MonitoringAsset } from "@/features/monitoring/MonitoringAsset";
import { MonitoringType } from "@/features/monitoring/MonitoringType";
import { useBusinessMonitoringVaultLogic } from "@/features/monitoring/tab/useBusinessMonitoringVaultLogic";
import { useMonitoringVaultLogic } from "@/features/monitoring/tab/useMonitoringVaultLogic";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import type { Write } from "./playWrite";

const ids = ["monitor-id", "record-id", "is-monitored"];
const valuesOf = (...items: (MonitoredItem | null | undefined)[]) =>
  items.flatMap((item) => Object.entries(item ?? {}).flatMap(([key, value]) => (ids.includes(key) ? [] : value)));

const shownData = (asset: MonitoringAsset = {}) => {
  const { personalInformation, additionalInformation, creditCardInformation, bankAccountInformation } = asset;
  return {
    emails: valuesOf(
      personalInformation?.["primary-email-address"],
      ...(personalInformation?.["additional-emails-address"] ?? []),
    ),
    domain: personalInformation?.["company-domain"],
    street: asset.addressInformation?.["address-street"],
    licence: valuesOf(additionalInformation?.["drivers-licence"]),
    passports: valuesOf(
      additionalInformation?.["passport-primary"],
      ...(additionalInformation?.["additional-passports"] ?? []),
    ),
    cards: valuesOf(
      creditCardInformation?.["monitor-creditcard"],
      ...(creditCardInformation?.["additional-creditcards"] ?? []),
    ),
    bankAccounts: valuesOf(
      bankAccountInformation?.["monitor-bankaccount"],
      ...(bankAccountInformation?.["additional-backaccounts"] ?? []),
    ),
    networks: Object.values(asset.socialMediaInformation ?? {}).flatMap((monitor) => monitor?.detail ?? []),
  };
};

const held: Write["held"] = ({ monitored }) => {
  const values = (items: { value: string }[]) => items.map(({ value }) => value);
  return {
    emails: values(monitored.emails),
    domain: monitored.companyDomain,
    street: monitored.address.street,
    licence: values(monitored.driverLicence ? [monitored.driverLicence] : []),
    passports: values(monitored.passports),
    cards: values(monitored.cards),
    bankAccounts: values(monitored.bankAccounts),
    networks: monitored.socialMedia.map(({ network }) => network),
  };
};

export async function openTab<Tab extends ReturnType<typeof useBusinessMonitoringVaultLogic>>(useTab: () => Tab) {
  const tab = await renderLogic(useTab);
  return {
    tab,
    /** Does what opens a page, and gives its parameters. */
    async leave(step: (logic: typeof tab.logic) => unknown) {
      await tab.act(step);
      await tab.navigation.blur();
      return { params: tab.navigation.navigate.mock.lastCall?.[1] };
    },
    async shown() {
      await tab.navigation.focus();
      return shownData(tab.logic.monitoringState.monitoringObject?.asset);
    },
  };
}

/** With `texts` in the fields, by their titles. */
export async function openSection(
  type: MonitoringType,
  texts: Record<string, string>,
  { newEmail = "", isBusiness = false } = {},
) {
  const { leave, shown } = await openTab(isBusiness ? useBusinessMonitoringVaultLogic : useMonitoringVaultLogic);
  const page = await renderLogic(useMonitoringDetailLogic, {
    route: await leave((tab) => tab.showDetailPage(type, 0)),
  });
  const { logic } = page;
  for (const detail of logic.rows) {
    const text = texts[detail.row.title];
    if (text) await page.act((logic) => logic.setValueForCurrentObject(detail, text));
    logic.fieldRef(detail.id)(typedField(logic.getValueToShow(detail)));
    if (!newEmail || !detail.row.isEmail) continue;
    await page.act((logic) => logic.addNewField(detail));
    const [id = ""] = page.logic.rows.find(({ row }) => row.isEmail)?.newFields ?? [];
    logic.setNewText(id, newEmail);
    logic.fieldRef(id)(typedField(newEmail));
  }
  return { shown, tap: () => page.logic.handleSaveButton(), told: () => page.logic.refusalText };
}

const { PersonalInfo, Address, AdditionInfo, CreditDebitCard, BankAccount } = MonitoringType;

export const monitoringWrites: Write[] = [
  {
    route: "manageMonitoredAssets",
    by: "an e-mail address",
    held,
    open: () => openSection(PersonalInfo, {}, { newEmail: "second@household.example" }),
  },
  {
    route: "manageMonitoredAssets",
    by: "the address",
    held,
    open: () => openSection(Address, { Street: "3 Mill Lane" }),
  },
  {
    route: "manageMonitoredAssets",
    by: "the additional information",
    held,
    open: () => openSection(AdditionInfo, { "Driver's License": "L0000999", Passport: "X0000999" }),
  },
  {
    route: "manageMonitoredAssets",
    by: "a business's additional information",
    as: "bruno",
    held,
    open: () => openSection(AdditionInfo, { "Company Domain Name": "mill.test" }, { isBusiness: true }),
  },
  ...[CreditDebitCard, BankAccount].flatMap((type): Write[] => [
    {
      route: "manageMonitoredAssets",
      by: `${type}, a new one`,
      held,
      async open() {
        const { leave, shown } = await openTab(useMonitoringVaultLogic);
        const form = await renderLogic(useAddCreditAndBankAccountLogic, {
          route: await leave((tab) => tab.onAddPress(type)),
        });
        const { ref, onValueChange } = form.logic.fieldProps({}, 0);
        if (typeof ref === "function") ref(typedField("4000000000000077"));
        onValueChange?.("4000000000000077", "");
        return { shown, tap: () => form.logic.handleAddButton(), told: () => form.logic.responseError };
      },
    },
    {
      route: "manageMonitoredAssets",
      by: `${type}, one less`,
      held,
      async open() {
        const { leave, shown } = await openTab(useMonitoringVaultLogic);
        const list = await renderLogic(useViewCreditBankAccountLogic, {
          route: await leave((tab) => tab.showDetailPage(type, 0)),
        });
        const [row] = list.logic.rows;
        return {
          shown,
          prepare: () => list.act((logic) => row && logic.handleDeleteButton(row)),
          tap: () => list.logic.deleteMonitoringData(),
        };
      },
    },
  ]),
  {
    route: "deleteMonitor",
    held,
    async open() {
      const { tab, shown } = await openTab(useMonitoringVaultLogic);
      return {
        shown,
        prepare: () => tab.act((logic) => logic.handleDeleteSocialMedia(71, "Facebook")),
        tap: () => tab.logic.handleSocialMediaDeleteTap(),
      };
    },
  },
];
