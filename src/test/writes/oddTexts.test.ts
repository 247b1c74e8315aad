import { AccountApi } from "@/api/AccountApi";
import { useManageInfoLogic } from "@/features/account/contactInfo/useManageInfoLogic";
import { useNotificationPrefLogic } from "@/features/account/notifications/useNotificationPrefLogic";
import { phoneNumberField } from "@/features/account/phoneNumberField";
import { useChangePasswordLogic } from "@/features/account/useChangePasswordLogic";
import { useSecurityQuestionLogic } from "@/features/account/useSecurityQuestionLogic";
import { useBWDBillingLogic } from "@/features/billing/paymentMethod/useBWDBillingLogic";
import type { FieldGroup, FieldRow } from "@/features/billing/paymentMethod/useFieldGroup";
import { useManagePaymentLogic } from "@/features/billing/paymentMethod/useManagePaymentLogic";
import { useContactInfoBusinessLogic } from "@/features/businessCredit/myBusiness/useContactInfoBusinessLogic";
import { useNameAddressBusinessLogic } from "@/features/businessCredit/myBusiness/useNameAddressBusinessLogic";
import { useReviewBusinessLogic } from "@/features/businessCredit/myBusiness/useReviewBusinessLogic";
import { checkIfFieldDisabled } from "@/features/monitoring/detail/detailRows";
import { useMonitoringDetailLogic } from "@/features/monitoring/detail/useMonitoringDetailLogic";
import { MonitoringType } from "@/features/monitoring/MonitoringType";
import { useBusinessMonitoringVaultLogic } from "@/features/monitoring/tab/useBusinessMonitoringVaultLogic";
import { useMonitoringVaultLogic } from "@/features/monitoring/tab/useMonitoringVaultLogic";
import { useAccountInfoLogic } from "@/features/signUp/address/useAccountInfoLogic";
import { useRegistrationInfoLogic } from "@/features/signUp/person/useRegistrationInfoLogic";
import { useAlertPreferenceEditLimitLogic } from "@/features/transactions/alertPreferences/useAlertPreferenceEditLimitLogic";
import { isCardExpiry } from "@/features/vault/wallet/formSlots";
import { useAddLostWalletLogic } from "@/features/vault/wallet/useAddLostWalletLogic";
import { useLostWalletListLogic } from "@/features/vault/wallet/useLostWalletListLogic";
import { sheetOptions, useViewLostWalletLogic } from "@/features/vault/wallet/useViewLostWalletLogic";
import type { WalletKind } from "@/features/vault/wallet/VaultType";
import { walletKinds } from "@/features/vault/wallet/walletKinds";
import { useAddEmployeeLogic } from "@/features/workforce/employees/useAddEmployeeLogic";
import { useEmployeeListLogic } from "@/features/workforce/employees/useEmployeeListLogic";
import { MessageConstants } from "@/i18n/MessageConstants";
import { SecurityQuestionData } from "@/i18n/SecurityQuestionData";
import { BusinessStore } from "@/stores/BusinessStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { FieldTypes } from "@/tables/FieldTypes";
import type { PageProps, Routes } from "@/tables/routes";
import { drawnField } from "@/test/drawnField";
import { localBackEnd } from "@/test/localBackEnd";
import { openAccount } from "@/test/openAccount";
import { renderLogic } from "@/test/renderLogic";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import { decodeHtml } from "@/utils/decodeHtml";
import { openTab } from "./monitoringWrites";
import { press } from "./playWrite";
import { openLimits } from "./transactionWrites";

const marks = "a <b c, <Bob> &amp; x<y z, see <a href='x";
const otherAlphabets = "Привет 漢字 مرحبا 👩‍👩‍👧";
const oddTexts = {
  marks,
  "other alphabets": otherAlphabets,
  "5,000 letters": "long ".repeat(1000).trim(),
  "a name": "O’Neil-Érable",
  "two blanks in a row": "K1A  0B1",
  "blanks alone": "   ",
};

type Account = ReturnType<typeof localBackEnd.account>;

/** A form that shows what is held, and changes it. */
interface Form {
  as?: string;
  prepare?(): unknown;
  open(): Promise<{ fields: CustomTextFieldProps[]; save(): unknown; hasLeft(): boolean }>;
  held(account: Account): unknown;
  /** How it shows a text, if not as it was typed. */
  shows?(text: string): string;
}

const leftBy = ({ goBack, pop, navigate }: Awaited<ReturnType<typeof renderLogic>>["navigation"]) =>
  [goBack, pop, navigate].some(({ mock }) => mock.calls.length > 0);

const contact = (section: Routes["ManageContact"]["section"], as?: string): Form => ({
  as,
  held: ({ person, business, email }) => ({ person, business, email }),
  async open() {
    const { logic, navigation } = await renderLogic(useManageInfoLogic, { route: { params: { section } } });
    const fields = logic.fields.map(({ name, ...field }, row) => ({
      ...field,
      ref: logic.form.fieldRef(row),
      valueToShow: logic.values[name],
      storedText: logic.stored[name],
    }));
    return { fields, save: logic.form.submit, hasLeft: () => leftBy(navigation) };
  },
});

const monitored = (type: MonitoringType, as?: string): Form => ({
  as,
  held: (account) => account.monitored,
  async open() {
    const { leave } = await openTab(as ? useBusinessMonitoringVaultLogic : useMonitoringVaultLogic);
    const route = await leave((tab) => tab.showDetailPage(type, 0));
    const { logic, navigation } = await renderLogic(useMonitoringDetailLogic, { route });
    const fields = logic.rows.map((detail) => ({
      fromMonitoring: true,
      ref: logic.fieldRef(detail.id),
      type: detail.row.isPhone ? FieldTypes.phoneNumber : (detail.rule.type ?? ""),
      isDropDown: detail.rule.isStateList,
      required: logic.checkIfFieldIsRequired(detail),
      disabled: checkIfFieldDisabled(detail),
      showAsText: checkIfFieldDisabled(detail),
      valueToShow: logic.getValueToShow(detail),
      storedText: detail.row.value,
      onValueChange: (text: string) => logic.setValueForCurrentObject(detail, text),
    }));
    return { fields, save: logic.handleSaveButton, hasLeft: () => leftBy(navigation) };
  },
});

const walletItem = (kind: WalletKind, textOf: (member: string) => string) => {
  const { group = "", members = [] } = walletKinds[kind].request ?? {};
  const record = Object.fromEntries(members.map((member) => [member, textOf(member)]));
  return { group, record: { ...record, recordExtId: "1" } };
};
const employee: Form = {
  as: "bruno",
  held: ({ employees }) => employees,
  async open() {
    const list = await renderLogic(useEmployeeListLogic);
    const [first] = list.logic.employeeListState.employees;
    const { logic, navigation } = await renderLogic(useAddEmployeeLogic, {
      route: { params: first && { employee: first } },
    });
    const { firstName, lastName, loginEmail, phoneNumber } = FieldTypes;
    const types = [firstName, lastName, loginEmail, phoneNumber];
    const fields = types.map((type, row) => ({ type, required: true, ...logic.rowProps(row) }));
    return { fields, save: logic.handleSaveTap, hasLeft: () => leftBy(navigation) };
  },
};

/** What each kind asks for. */
const required: Record<string, string> = {
  ...{ firstName: "Nora", lastName: "Household", email: "nora@household.example", memberName: "Nora" },
  ...{
    cardType: "VISA",
    cardCategory: "CREDIT",
    cardNumber: "0000000000001111",
    cardName: "Gold",
    memberId: "M000017",
  },
  ...{ accountType: "Other", institutionName: "Lantern", accountNumber: "12345678", ssn: "789000144" },
  ...{ itemName: "Safe", itemCombination: "0417", driverLicenseNumber: "L0000144", passportNumber: "X0000017" },
};

/** From the wallet's list, which holds nothing else. */
async function openWalletForm() {
  const list = await renderLogic(useLostWalletListLogic);
  await list.act(({ shownRows: [row], handleEditWalletTap }) => row && handleEditWalletTap(row));
  const view = await renderLogic(useViewLostWalletLogic, {
    route: { params: list.navigation.navigate.mock.lastCall?.[1] },
  });
  await view.act((logic) => logic.handleActionSheetAction(sheetOptions.edit));
  const { logic, navigation } = await renderLogic(useAddLostWalletLogic, {
    route: { params: view.navigation.navigate.mock.lastCall?.[1] },
  });
  const rows: CustomTextFieldProps[] = logic.arrayToLoad;
  const year = logic.arrayToLoad.filter(isCardExpiry);
  const fields = [...rows, ...year].map((field, slot) => ({ ...field, ...logic.slotProps(slot) }));
  return { fields, save: logic.handleContinueButton, hasLeft: () => leftBy(navigation) };
}

const walletForm: Form = { held: ({ wallet }) => wallet, open: openWalletForm, shows: decodeHtml };

const isShown = (message: string) => device.alert.open.some((alert) => alert.message === message);

/** Fills in the rows of a payment form but for those of the test, which are given back. */
function leaveOpen<Name extends string>(
  group: FieldGroup<Name>,
  rows: FieldRow<Name>[],
  filled: Record<string, string>,
  open: string[],
) {
  return group.propsOf(rows).filter((props, row) => {
    const name = rows[row]?.name ?? "";
    if (open.includes(name)) return true;
    const { type } = drawnField(props);
    if (filled[name]) type(filled[name]);
    return false;
  });
}

const card = { cardType: "Visa", cardNumber: "4242 4242 4242 4242", expiry: "11/30", securityCode: "123" };

/** The payment's own fields; the address stays as it is on file. */
const payment = (isCard: boolean): Form => ({
  held: ({ paymentMethod }) => paymentMethod,
  async open() {
    const paymentInfo = await AccountApi.getPaymentDetails();
    const page = await renderLogic(useManagePaymentLogic, { route: { params: { paymentInfo } } });
    const { creditCard, eft } = MessageConstants.manageAccount.billing;
    await page.act(({ payment: { group, rows } }) =>
      group.propsOf(rows)[0]?.onValueChange?.(isCard ? creditCard : eft, ""),
    );
    const { payment, address } = page.logic;
    const fields = isCard
      ? leaveOpen(payment.group, payment.rows, card, ["nameOnCard"])
      : leaveOpen(payment.group, payment.rows, { accountNumber: "99887766", routingNumber: "000000518" }, [
          "nameOnAccount",
          "bankName",
        ]);
    const rest = leaveOpen(address.group, address.rows, {}, ["phone"]);
    rest.forEach(drawnField);
    const save = async () => {
      rest[0]?.onSubmitEditing?.();
      if (!isCard) await page.logic.handleEFTSave();
    };
    return { fields, save, hasLeft: () => leftBy(page.navigation) };
  },
});

const secondBrandsCard: Form = {
  as: "otis",
  held: ({ paymentMethod }) => paymentMethod,
  async open() {
    const paymentInfo = await AccountApi.getPaymentDetails();
    const { logic, navigation } = await renderLogic(useBWDBillingLogic, { route: { params: { paymentInfo } } });
    const fields = leaveOpen(logic.card, logic.rows, { ...card, billingZip: "14607" }, ["nameOnCard"]);
    const save = () => logic.card.propsOf(logic.rows).at(-1)?.onSubmitEditing?.();
    return { fields, save, hasLeft: () => leftBy(navigation) };
  },
};

const numberForTexts: Form = {
  held: ({ person }) => person,
  async open() {
    const page = await renderLogic(useNotificationPrefLogic);
    if (!page.logic.isTicked("textSMSNotification"))
      await page.act((logic) => logic.handleTick("textSMSNotification", true));
    const field = {
      ...phoneNumberField("", ""),
      ref: page.logic.form.fieldRef(0),
      valueToShow: page.logic.mobileNumber,
      onValueChange: page.logic.handleNumberChange,
    };
    const { saveNotificationPrefMessage } = MessageConstants.ChangeNotificationPreference;
    return {
      fields: [field],
      save: () => page.logic.form.submit(),
      hasLeft: () => isShown(saveNotificationPrefMessage),
    };
  },
};

const signUp = (useStep: typeof useRegistrationInfoLogic | typeof useAccountInfoLogic): Form => ({
  prepare() {
    RegistrationStore.clear();
    RegistrationStore.clearPersonalData();
    Object.assign(RegistrationStore, { accessCode: "HOME", partnerId: 100, BreachCodeType: "IVX", displayDOB: false });
    Object.assign(RegistrationStore, { isPaymentIncluded: true });
    RegistrationStore.drafts.set("person", ["Ines", "Calder", "ines@household.example", "5855550177"]);
    RegistrationStore.drafts.set("address ", ["9 Quarry Lane", "", "Fairport", "NY", "14450"]);
  },
  held() {
    const { firstName, lastName, email, address1, address2, city, zipCode } = RegistrationStore;
    return { firstName, lastName, email, address1, address2, city, zipCode };
  },
  async open() {
    const { logic, navigation } = await renderLogic(useStep as typeof useAccountInfoLogic);
    return { fields: logic.form.fields(), save: logic.form.submit, hasLeft: () => leftBy(navigation) };
  },
});

const kinds = (Object.keys(walletKinds) as WalletKind[]).filter((kind) => walletKinds[kind]?.request);

const forms: [string, Form][] = [
  ...kinds.map((kind): [string, Form] => [
    `the wallet's ${kind}`,
    {
      prepare: () => localBackEnd.change("nora", { wallet: [walletItem(kind, (member) => required[member] ?? "")] }),
      ...walletForm,
    },
  ]),
  ["a name", contact("name")],
  ["a business's name", contact("name", "bruno")],
  ["an address", contact("address")],
  ["an e-mail address", contact("email")],
  ["a phone number", contact("phone")],
  ["monitored personal data", monitored(MonitoringType.PersonalInfo)],
  ["a monitored address", monitored(MonitoringType.Address)],
  ["monitored documents", monitored(MonitoringType.AdditionInfo)],
  ["a business's monitored data", monitored(MonitoringType.AdditionInfo, "bruno")],
  ["an employee", employee],
  [
    "a billing address",
    {
      held: ({ paymentMethod }) => paymentMethod,
      async open() {
        const paymentInfo = await AccountApi.getPaymentDetails();
        const { logic, navigation } = await renderLogic(useManagePaymentLogic, { route: { params: { paymentInfo } } });
        const { payment, address } = logic;
        const card: Record<string, string> = {
          cardNumber: "4242 4242 4242 4242",
          expiry: "11/30",
          securityCode: "123",
        };
        for (const [row, props] of payment.group.propsOf(payment.rows).entries()) {
          const text = card[payment.rows[row]?.name ?? ""];
          const { type } = drawnField(props);
          if (text) type(text);
        }
        const fields = address.group.propsOf(address.rows);
        return { fields, save: () => fields.at(-1)?.onSubmitEditing?.(), hasLeft: () => leftBy(navigation) };
      },
    },
  ],
  ["the name on a card", payment(true)],
  ["a bank account", payment(false)],
  ["a card of the second brand", secondBrandsCard],
  ["the number for text messages", numberForTexts],
  ["a sign-up's person", signUp(useRegistrationInfoLogic)],
  ["a sign-up's address", signUp(useAccountInfoLogic)],
];

/** Types the text wherever the field takes it. Gives what these fields then hold, by their rows. */
function typeInto(fields: CustomTextFieldProps[], text: string) {
  return fields.map((props) => {
    const { field, type } = drawnField(props);
    if (props.isDropDown || props.isDatePicker || props.disabled) return undefined;
    if (type(text) && field.getValue()) return field.getValue();
    type(props.valueToShow ?? "");
    return undefined;
  });
}

beforeEach(() => {
  device.reset();
  device.clock.pause = async () => {};
});

describe.each(forms)("%s", (_name, { as = "nora", prepare, open, held, shows = (text) => text }) => {
  test.each(Object.entries(oddTexts))("keeps %s", async (_what, text) => {
    prepare?.();
    await openAccount(as);
    const form = await open();
    const typed = typeInto(form.fields, text);
    await press(form.save);
    expect(form.hasLeft()).toBe(true);
    const saved = structuredClone(held(localBackEnd.account(as)));

    const again = await open();
    const shown = again.fields.map(({ valueToShow }, row) => typed[row] && valueToShow);
    expect(shown).toEqual(typed.map((value) => value && shows(value)));
    again.fields.forEach(drawnField);
    await press(again.save);
    expect(again.hasLeft()).toBe(true);
    expect(held(localBackEnd.account(as))).toEqual(saved);
  });
});

describe("what another client has stored is saved back as it was", () => {
  // A code, and a number that the back end shortens.
  const isFree = (member: string) => !["cardCategory", "cardNumber"].includes(member);
  const reachedAt = { email: "gus@quarrylane.example", phone: "5855550188" };
  const worker = { ...reachedAt, id: "1", firstName: marks, lastName: "Rye", status: "Pending", memberId: "" };
  const items = kinds.flatMap((kind) =>
    [marks, otherAlphabets].map((text): [string, Form, object] => [
      `the wallet's ${kind}, ${text}`,
      walletForm,
      { wallet: [walletItem(kind, (member) => (isFree(member) ? text : (required[member] ?? "")))] },
    ]),
  );

  test.each([
    ...items,
    ["a name", contact("name"), { person: { firstName: marks } }],
    ["an address", contact("address"), { person: { address: { street: marks, city: "Fairport (NY)" } } }],
    ["a monitored address", monitored(MonitoringType.Address), { monitored: { address: { street: marks } } }],
    ["an employee", employee, { employees: [worker] }],
  ] as [string, Form, object][])("%s", async (_name, { as = "nora", open, held }, stored) => {
    localBackEnd.change(as, structuredClone(stored));
    const before = structuredClone(held(localBackEnd.account(as)));
    await openAccount(as);
    const form = await open();
    form.fields.forEach(drawnField);
    await press(form.save);
    expect(form.hasLeft()).toBe(true);
    expect(held(localBackEnd.account(as))).toEqual(before);
  });
});

test("what nobody can read again goes out as it was typed", async () => {
  await openAccount("nora");
  const questions = await renderLogic<ReturnType<typeof useSecurityQuestionLogic>, PageProps<"SecurityQuestion">>(
    useSecurityQuestionLogic,
    { route: { params: undefined } },
  );
  const { form, questionsLeft } = questions.logic;
  const answers = [marks, otherAlphabets, "two  blanks"];
  for (const [row, answer] of answers.entries()) {
    drawnField({ type: "text", valueToShow: questionsLeft[row], ref: form.fieldRef(2 * row) });
    const field = SecurityQuestionData.textFieldsData[2 * row + 1];
    drawnField({ ...field, ref: form.fieldRef(2 * row + 1) }).type(answer);
  }
  await press(form.submit);
  expect(JSON.stringify(localBackEnd.requests("save-security-questions"))).toContain(
    JSON.stringify(answers.map((answer, row) => ({ question: questionsLeft[row], answer }))),
  );

  const page = await renderLogic<ReturnType<typeof useChangePasswordLogic>, PageProps<"AccountPassword">>(
    useChangePasswordLogic,
    { route: { params: undefined } },
  );
  const password = " Garden  gate 7! ";
  for (const [row, text] of ["Household-1", password, password].entries())
    drawnField({ type: FieldTypes.password, required: true, ref: page.logic.form.fieldRef(row) }).type(text);
  await press(page.logic.form.submit);
  expect(localBackEnd.account("nora").password).toBe(password);
});

test("a business's profile takes the names of people, firms and streets", async () => {
  await openAccount("bruno");
  const { logic, navigation } = await renderLogic(useNameAddressBusinessLogic, {
    route: { params: { selectedCreditType: "CREDITSAFE" } },
  });
  const texts = ["Érable & Fils", "12 Rue de l’Église", "Coeur d'Alene"];
  for (const [row, props] of logic.form.fields().entries()) {
    const { type } = drawnField(props);
    if (texts[row]) type(texts[row]);
  }
  await press(logic.form.submit);
  expect(leftBy(navigation)).toBe(true);
  expect(Object.values(BusinessStore.profile())).toEqual(expect.arrayContaining(texts));
});

const moreOddTexts = {
  ...oddTexts,
  "a site": "https://Mühle.example/über?x=1",
  "other digits": "٧٢٥",
  figures: "12-3456789",
};

test.each(Object.entries(moreOddTexts))("a business's contact page files %s with the bureau", async (_what, text) => {
  await openAccount("bruno");
  localBackEnd.change("bruno", { bureaus: { CREDITSAFE: { state: "unlinked" } } });
  const personalInfo = await AccountApi.getPersonalInfoFromConsolidation(false, false);
  const params = { selectedCreditType: "CREDITSAFE", nameAndAddress: {}, personalInfo };
  const page = await renderLogic(useContactInfoBusinessLogic, { route: { params } });
  const typed = typeInto(page.logic.form.fields(), text);
  await press(page.logic.handleContinueButton);
  const [route, reviewed] = page.navigation.navigate.mock.lastCall ?? [];
  expect([route, Object.values(reviewed?.profile ?? {})]).toEqual([
    "ReviewBusiness",
    expect.arrayContaining(typed.filter((value) => value !== undefined)),
  ]);
  const review = await renderLogic(useReviewBusinessLogic, { route: { params: reviewed } });
  await press(review.logic.handleContinueButton);
  expect(localBackEnd.account("bruno").bureaus.CREDITSAFE.state).toBe("SUBMITTED");
});

const { PersonalInfo, AdditionInfo } = MonitoringType;

test.each(
  [PersonalInfo, AdditionInfo].flatMap((type) =>
    [...Object.entries(moreOddTexts), ["an address", " Gus.Rye+home@Household.example "]].map(
      ([what, text]) => [type, what, text] as [MonitoringType, string, string],
    ),
  ),
)("a new entry of %s keeps %s", async (type, _what, text) => {
  await openAccount("nora");
  const openPage = async () => {
    const { leave } = await openTab(useMonitoringVaultLogic);
    return renderLogic(useMonitoringDetailLogic, { route: await leave((tab) => tab.showDetailPage(type, 0)) });
  };
  const page = await openPage();
  for (const row of page.logic.rows) {
    const valueToShow = page.logic.getValueToShow(row);
    drawnField({ ref: page.logic.fieldRef(row.id), fromMonitoring: true, showAsText: true, valueToShow });
  }
  const detail = page.logic.rows.find(({ kind }) => kind);
  if (!detail?.kind) throw new Error("Nothing can be added");
  await page.act((logic) => logic.addNewField(detail));
  const [id = ""] = page.logic.rows.find(({ id }) => id === detail.id)?.newFields ?? [];
  const { field, type: typeText } = drawnField({
    ...detail.kind.newField,
    required: true,
    ref: page.logic.fieldRef(id),
    valueToShow: page.logic.getNewText(id),
    onValueChange: (typed) => page.logic.setNewText(id, typed),
  });
  const isTaken = typeText(text);
  await press(page.logic.handleSaveButton);
  expect(leftBy(page.navigation)).toBe(isTaken);
  if (!isTaken) return;
  const value = JSON.stringify(field.getValue());
  expect(JSON.stringify(localBackEnd.account("nora").monitored)).toContain(value);
  expect(JSON.stringify((await openPage()).logic.rows)).toContain(value);
});

const oddNumbers = Object.entries({
  ...moreOddTexts,
  "a comma": "725,50",
  "a power": "1e3",
  hex: "0x10",
  less: "-5",
  zeros: "00725",
});

test.each(oddNumbers)("an alert's limit stays a number after %s", async (_what, text) => {
  await openAccount("nora");
  const { page } = await openLimits();
  const rowOf = () => page.logic.cards[0]?.accountsList[0];
  await page.act((logic) => logic.onAccountLimitPress(rowOf() as never));
  const params = page.navigation.navigate.mock.lastCall?.[1];
  const editor = await renderLogic(useAlertPreferenceEditLimitLogic, { route: { params } });
  const { field, type } = drawnField({ type: FieldTypes.onlyNumber, maxLength: 100 });
  editor.logic.alertLimitField.current = field;
  const isTaken = type(text) && text.trim() !== "";
  await editor.act((logic) => logic.handleSaveAlertLimit(field.getValue()));
  await editor.act((logic) => logic.saveAlertLimit());
  expect([leftBy(editor.navigation), rowOf()?.["setting-value"]]).toEqual([isTaken, isTaken ? text : "500"]);
});
