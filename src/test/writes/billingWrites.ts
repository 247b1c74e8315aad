/*
 * Describes the writes that change a plan, the number of employees or the payment method, each
 * with what the account holds and what the pages show afterwards. The plan writes share
 * `openServices`, which keeps the service tabs and the payment history at hand while another page
 * makes the change. The payment writes share `openSummary`, and fill in an editor before its save
 * is tapped. In both groups `held` and `shown` return the same shape, so a field added to one has
 * to be added to the other.
 */
import { packageOf, servicesOf } from "@/../back-end/seed/packages";
import { AccountApi } from "@/api/AccountApi";
import type { PaymentInfo } from "@/api/billingRequests";
import type { PackageListResponse } from "@/api/useServicesApi";
import { useAccountRefresh } from "@/app/useAccountRefresh";
import { useContactInfoLogic } from "@/features/account/contactInfo/useContactInfoLogic";
import { useServicePaymentLogic } from "@/features/billing/packages/charge/useServicePaymentLogic";
import { usePackageDetailsLogic } from "@/features/billing/packages/details/usePackageDetailsLogic";
import { businessPackages } from "@/features/billing/packages/list/packageLists";
import { usePackageLandingLogic } from "@/features/billing/packages/list/usePackageLandingLogic";
import type { ChosenPackage } from "@/features/billing/packages/packagePrices";
import { useBWDBillingLogic } from "@/features/billing/paymentMethod/useBWDBillingLogic";
import type { FieldGroup, FieldRow } from "@/features/billing/paymentMethod/useFieldGroup";
import { useManagePaymentLogic } from "@/features/billing/paymentMethod/useManagePaymentLogic";
import { useServicePageLogic } from "@/features/billing/services/useServicePageLogic";
import { useBillingInformationLogic } from "@/features/billing/summary/useBillingInformationLogic";
import { usePaymentHistoryLogic } from "@/features/billing/summary/usePaymentHistoryLogic";
import { usePartnerContractChangeLogic } from "@/features/signin/contractChange/usePartnerContractChangeLogic";
import { AccountStore } from "@/stores/AccountStore";
import type { PageProps, Routes } from "@/tables/routes";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import type { Write } from "./playWrite";

type Account = ReturnType<typeof localBackEnd.account>;

/** `known`: the services by which the tabs and the side menu go. */
const heldPlan = (account: Account) => {
  const services = servicesOf(account).map(({ name }) => name);
  // The values take the form in which the pages give them: seats as text, with an empty string for
  // no seats, and amounts with two decimals, so 12.5 becomes "12.50". Services are sorted because
  // their order carries no meaning here.
  return {
    plan: packageOf(account)?.name,
    seats: account.seats ? `${account.seats}` : "",
    services: services.toSorted(),
    known: services.toSorted(),
    payments: account.payments.map(({ amount }) => amount.toFixed(2)),
  };
};

/** The two tabs of "Services" and the payments, which the user leaves to change something. */
async function openServices() {
  // Both tabs are rendered inside one hook, together with the account refresh, so a single focus
  // or blur reaches them all.
  const tabs = await renderLogic(() => {
    useAccountRefresh();
    return { ...useServicePageLogic(), ...usePackageLandingLogic() };
  });
  const list = () => tabs.logic.landingState.response;
  // Without a name this looks up the plan nora has at the moment of the call. A write played as
  // someone else must therefore pass a name or search `list()` itself. A list that hasn't loaded
  // ends in the same error as an unknown name.
  const packageNamed = (name = heldPlan(localBackEnd.account("nora")).plan) => {
    const found = list()?.PackageInformation.find(({ PackageName }) => PackageName === name);
    if (!found) throw new Error(`There is no package "${name}"`);
    return found;
  };
  const history = await renderLogic(usePaymentHistoryLogic);
  const pages = [tabs, history];
  for (const { navigation } of pages) await navigation.blur();
  // The pages were left on opening, so each must be focused again before its state is read. They
  // are left again at the end, which puts them back as they were for another call.
  const shown = async () => {
    for (const { navigation } of pages) await navigation.focus();
    const { serviceCategories, hasError } = tabs.logic.serviceState;
    const names = serviceCategories.flatMap(({ services }) => services.map(({ displayName }) => displayName));
    const known = (await AccountStore.myServices.get())?.userServiceDTO ?? [];
    // The keys match those of `heldPlan`. When the services page reports an error, its services
    // count as none, even if older names are still in its state. Sorting in place is harmless,
    // since `flatMap` and `map` have just made these arrays.
    const seen = {
      plan: list()?.PackageInformation.find(({ IsActive }) => IsActive)?.PackageName,
      seats: list()?.LicenseLimit,
      services: hasError ? [] : names.sort(),
      known: known.map(({ displayName }) => displayName).sort(),
      payments: history.logic.paymentHistoryState.payments.map(({ amount }) => amount),
    };
    for (const { navigation } of pages) await navigation.blur();
    return seen;
  };
  return { list, packageNamed, shown };
}

/** The charge, agreed to. */
async function openCharge(packageDetails: ChosenPackage, more: Partial<Routes["ServicePayment"]> = {}) {
  // `more` is spread last, so a caller can add to these params or override them.
  const params = { packageDetails, isPackageUpgradeDowngrade: true, ...more };
  const page = await renderLogic(useServicePaymentLogic, { route: { params } });
  await page.act((logic) => logic.setSelection(true));
  // Looks up `page.logic` at the tap, so the charge runs with the logic rendered after the
  // selection was set.
  return () => page.logic.chargeAccountForPackages();
}

/**
 * Call this before `openServices`, so that the tabs are first rendered with the pending contract
 * change already in the account.
 */
const stopPaying = () =>
  localBackEnd.change("nora", {
    contractChange: { status: "CANCELLATION_PAYMENT_CHANGE_PENDING", added: [], removed: [] },
  });

/**
 * A pair of kind and last four digits, in the order `shown` in `openSummary` returns them. Without
 * a payment method both are undefined.
 */
const heldMethod = ({ paymentMethod }: Account) => [paymentMethod?.kind, paymentMethod?.lastFour];

async function openSummary() {
  const summary = await renderLogic(useBillingInformationLogic);
  await summary.navigation.blur();
  const shown = async () => {
    await summary.navigation.focus();
    const { paymentInfoObj } = summary.logic.billingState;
    const { creditCard, eft, paymentMethod } = paymentInfoObj as PaymentInfo;
    await summary.navigation.blur();
    // The card's number comes first and the bank account's is used only when there is no card
    // number. Of "99887766" this keeps "7766".
    return [paymentMethod.selection, (creditCard?.cardNumber ?? eft?.accountNumber)?.slice(-4)];
  };
  // True as soon as one alert doesn't end in "Successfully". No alerts at all, or only such
  // messages, give false.
  const told = (alerts: string[]) => alerts.some((message) => !message.endsWith("Successfully"));
  return { shown, told };
}

/** Draws the fields and types into them. */
function typeInto<Name extends string>(
  group: FieldGroup<Name>,
  rows: FieldRow<Name>[],
  typed: Record<string, string> = {},
) {
  // Walks the rows that exist now, matching props to rows by position. A name in `typed` that has
  // no row is skipped without an error, so a misspelt field name simply isn't typed.
  for (const [row, { ref, onValueChange }] of group.propsOf(rows).entries()) {
    const text = typed[rows[row]?.name ?? ""];
    // The ref is called by hand because nothing here mounts an input that would do it.
    if (typeof ref === "function") ref(typedField(""));
    // Compared with undefined rather than tested for truth, so an empty string still counts as
    // typed text.
    if (text !== undefined) onValueChange?.(text, "");
  }
}

/**
 * The return key on the last field is what submits the form. With no rows, or no handler on the
 * last one, this does nothing.
 */
const lastReturnKey = <Name extends string>(group: FieldGroup<Name>, rows: FieldRow<Name>[]) =>
  group.propsOf(rows).at(-1)?.onSubmitEditing?.();

async function openEditor() {
  const summary = await openSummary();
  const paymentInfo = await AccountApi.getPaymentDetails();
  const page = await renderLogic(useManagePaymentLogic, { route: { params: { paymentInfo } } });
  // Nothing is typed into the address; the call only gives its fields their refs before the return
  // key is used.
  await page.act(({ address }) => typeInto(address.group, address.rows));
  const type = (typed: Record<string, string>) =>
    page.act(({ payment }) => typeInto(payment.group, payment.rows, typed));
  // The card is saved from the last field of the address, not of the payment, because the address
  // form comes after it. Both groups must have been filled in by then.
  return { ...summary, page, type, tap: () => lastReturnKey(page.logic.address.group, page.logic.address.rows) };
}

export const billingWrites: Write[] = [
  {
    route: "UpgradeDowngradePackages",
    by: "another plan",
    held: heldPlan,
    isCostly: true,
    async open() {
      // The tabs are opened before the charge page, since the package to charge is taken from
      // their list.
      const { packageNamed, shown } = await openServices();
      return { shown, tap: await openCharge(packageNamed("Corvane Plus")) };
    },
  },
  {
    route: "UpgradeDowngradePackages",
    by: "more seats",
    as: "bruno",
    held: heldPlan,
    isCostly: true,
    async open() {
      const { list, shown } = await openServices();
      // Prices the business packages for fifty seats and takes the active one, so the plan stays
      // the same and only the seats change.
      const atFiftySeats = businessPackages(list() as PackageListResponse, "50");
      return { shown, tap: await openCharge(atFiftySeats.find(({ IsActive }) => IsActive) as ChosenPackage) };
    },
  },
  {
    route: "UpgradeDowngradePackages",
    by: "a cancellation",
    held: heldPlan,
    isCostly: true,
    async open() {
      const { packageNamed, shown } = await openServices();
      // `packageNamed()` without a name gives the current plan, the one that can be cancelled.
      const params = { packageInfo: packageNamed(), purchaseDone: false };
      const details = await renderLogic(usePackageDetailsLogic, { route: { params } });
      return { shown, tap: () => details.logic.onCancelSubscriptionPress() };
    },
  },
  {
    route: "UpgradeDowngradePackages",
    by: "a plan that the partner no longer pays, taken over",
    held: heldPlan,
    isCostly: true,
    async open() {
      // The contract change is pending before anything is rendered; then the current plan is
      // bought again in the contract change flow.
      stopPaying();
      const { packageNamed, shown } = await openServices();
      return { shown, tap: await openCharge(packageNamed(), { isContractChangeFlow: true }) };
    },
  },
  {
    route: "UpgradeDowngradePackages",
    by: "a plan that the partner no longer pays, given up",
    held: heldPlan,
    isCostly: true,
    async open() {
      stopPaying();
      const { packageNamed, shown } = await openServices();
      // The hook wants the package as a second argument, so it is wrapped in a function that takes
      // only the page's props.
      const page = await renderLogic((props: PageProps<"PartnerContractChange">) =>
        usePartnerContractChangeLogic(props, packageNamed()),
      );
      return { shown, tap: () => page.logic.cancelButtonTapped() };
    },
  },
  {
    route: "UpdateNumberOfEmployees",
    as: "bruno",
    isSilent: true,
    held: ({ business }) => business?.numberOfEmployees,
    async open() {
      // Empties the number first, so that "250-499" in the account or on the page can only come
      // from this write.
      localBackEnd.change("bruno", { business: { numberOfEmployees: "" } });
      const { packageNamed } = await openServices();
      const contactInfo = await renderLogic(useContactInfoLogic);
      await contactInfo.navigation.blur();
      // The package is named because the default would look up nora's plan, while this write is
      // bruno's.
      const params = { packageInfo: packageNamed("Business Suite"), purchaseDone: true };
      const details = await renderLogic(usePackageDetailsLogic, { route: { params } });
      const shown = async () => {
        await contactInfo.navigation.focus();
        return contactInfo.logic.contactInfoState.account._businessInformation.numberOfEmployees;
      };
      return { shown, tap: () => details.logic.handleNoOfEmployeesChange("250-499") };
    },
  },
  {
    route: "save-billing-info",
    by: "a card",
    held: heldMethod,
    async open() {
      const editor = await openEditor();
      await editor.type({ cardNumber: "4242424242424242", expiry: "11/30", securityCode: "123" });
      return editor;
    },
  },
  {
    route: "save-billing-info",
    by: "a bank account",
    held: heldMethod,
    async open() {
      const editor = await openEditor();
      // The method is chosen in a call of its own. Each call reads the rows afresh, so the second
      // one finds those that belong to a bank account; typed together, they could be skipped.
      await editor.type({ method: "EFT" });
      await editor.type({ accountNumber: "99887766", routingNumber: "000000518", bankName: "Lantern" });
      // A bank account has its own save handler, which replaces the return key that `openEditor`
      // set as the tap.
      return { ...editor, tap: () => editor.page.logic.handleEFTSave() };
    },
  },
  {
    route: "save-billing-info",
    by: "a card of the second brand",
    as: "otis",
    held: heldMethod,
    async open() {
      const summary = await openSummary();
      const paymentInfo = await AccountApi.getPaymentDetails();
      const page = await renderLogic(useBWDBillingLogic, { route: { params: { paymentInfo } } });
      const card = { cardType: "Visa", cardNumber: "4242424242424242", expiry: "11/30", securityCode: "123" };
      // This editor keeps the card and the billing zip in a single group, so one call fills
      // everything in and the return key of that same group saves it.
      await page.act((logic) => typeInto(logic.card, logic.rows, { ...card, billingZip: "14607" }));
      return { ...summary, tap: () => lastReturnKey(page.logic.card, page.logic.rows) };
    },
  },
];
