import { AuthApi } from "@/api/AuthApi";
import { useContactInfoLogic } from "@/features/account/contactInfo/useContactInfoLogic";
import { useManageInfoLogic } from "@/features/account/contactInfo/useManageInfoLogic";
import { useAccountLanguageLogic } from "@/features/account/language/useAccountLanguageLogic";
import { useNotificationPrefLogic } from "@/features/account/notifications/useNotificationPrefLogic";
import { useChangePasswordLogic } from "@/features/account/useChangePasswordLogic";
import { useSecurityQuestionLogic } from "@/features/account/useSecurityQuestionLogic";
import { usePostLoginChecks } from "@/features/page/usePostLoginChecks";
import { usePartnerContractChangeLogic } from "@/features/signin/contractChange/usePartnerContractChangeLogic";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { GlobalStore } from "@/stores/GlobalStore";
import type { PageProps } from "@/tables/routes";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import type { Write } from "./playWrite";
import { agreed } from "./shown";

type Account = ReturnType<typeof localBackEnd.account>;

interface Form {
  fieldRef(row: number): (field: ReturnType<typeof typedField>) => void;
}
const fill = (form: Form, values: string[]) => {
  for (const [row, value] of values.entries()) form.fieldRef(row)(typedField(value));
};

/** The password that the token service takes. The app's own session has to outlive the look. */
async function acceptedPassword(email: string) {
  const { logic } = await renderLogic(useContactInfoLogic);
  if (logic.contactInfoState.hasError) return "The session is over";
  for (const password of ["Household-1", "Household-2"])
    if (await AuthApi.validateLoginDetails(email, password, "").catch(() => undefined)) return password;
  return "None";
}

const openPassword = (isLoginFlow: boolean) =>
  renderLogic<ReturnType<typeof useChangePasswordLogic>, PageProps<"ChangePassword" | "AccountPassword">>(
    useChangePasswordLogic,
    { route: { params: { isLoginFlow } } },
  );

const heldContact = ({ person, email }: Account) => ({
  name: `${person.firstName} ${person.lastName}`,
  street: person.address.street,
  email,
  phone: person.phone,
});

/** The cards, left for the form behind one of them. */
export async function openContact(section: "name" | "address" | "email" | "phone", row: number, text: string) {
  const cards = await renderLogic(useContactInfoLogic);
  await cards.navigation.blur();
  const form = await renderLogic<ReturnType<typeof useManageInfoLogic>, PageProps<"ManageContact">>(
    useManageInfoLogic,
    { route: { params: { section } } },
  );
  const { fields, values } = form.logic;
  fill(
    form.logic.form,
    fields.map(({ name }, at) => (at === row ? text : (values[name] ?? ""))),
  );
  return {
    tap: () => form.logic.form.submit(),
    async shown() {
      await cards.navigation.focus();
      const { account } = cards.logic.contactInfoState;
      await cards.navigation.blur();
      const { firstName, lastName } = account._personalAccountInformation;
      const { address1, email, phone } = account;
      return { name: `${firstName} ${lastName}`, street: address1, email, phone };
    },
  };
}

/** The checks after an unlock. */
async function openUnlocked() {
  const page = await renderLogic(usePostLoginChecks);
  const unlock = async () => {
    await page.navigation.blur();
    GlobalStore.setCheckUpdatedTermsCondition(true);
    await page.navigation.focus();
  };
  await unlock();
  return { page, unlock };
}

export const accountWrites: Write[] = [
  {
    route: "ChangePassword",
    held: ({ password }) => password,
    async open() {
      const page = await openPassword(false);
      fill(page.logic.form, ["Household-1", "Household-2", "Household-2"]);
      return {
        tap: () => page.logic.form.submit(),
        shown: () => acceptedPassword("nora@household.example"),
        told: (alerts) => alerts.some((text) => text !== MessageConstants.changePassword.passChange),
      };
    },
  },
  {
    route: "ChangePassword",
    by: "the first one of a user who signs on elsewhere",
    as: "hugo",
    held: ({ password, signsInBy }) => (signsInBy === "password" ? password : "None"),
    async open() {
      await AccountStore.isSSOUser.set(true);
      await AccountStore.isAuth0SSOUser.set(true);
      const page = await openPassword(false);
      fill(page.logic.form, ["", "Household-2", "Household-2"]);
      return {
        tap: () => page.logic.form.submit(),
        shown: () => acceptedPassword("hugo@household.example"),
        told: (alerts) => alerts.some((text) => text !== MessageConstants.changePassword.passChange),
      };
    },
  },
  {
    route: "ChangePassword",
    by: "a sign-in that asks for it",
    as: "remy",
    held: ({ password }) => password,
    async open() {
      AuthenticationService.email = "remy@household.example";
      AuthenticationService.password = "Household-1";
      const page = await openPassword(true);
      fill(page.logic.form, ["", "Household-2", "Household-2"]);
      return { tap: () => page.logic.form.submit(), shown: () => acceptedPassword("remy@household.example") };
    },
  },
  {
    route: "save-security-questions",
    held: ({ securityQuestions }) => securityQuestions.map(({ question }) => question).sort(),
    async open() {
      const open = () =>
        renderLogic<ReturnType<typeof useSecurityQuestionLogic>, PageProps<"SecurityQuestion">>(
          useSecurityQuestionLogic,
          { route: { params: undefined } },
        );
      const page = await open();
      const questions = page.logic.questionsLeft.slice(0, 3);
      fill(
        page.logic.form,
        questions.flatMap((question) => [question, "Fairport"]),
      );
      return {
        tap: () => page.logic.form.submit(),
        shown: async () => [...(await open()).logic.questionState.chosen].sort(),
        told: (alerts) => alerts.some((text) => text !== MessageConstants.Common.dataSavedMessage),
      };
    },
  },
  {
    route: "saveContactInformation",
    by: "a name",
    held: heldContact,
    open: () => openContact("name", 0, "Norah"),
  },
  {
    route: "saveContactInformation",
    by: "an address",
    held: heldContact,
    open: () => openContact("address", 0, "9 Quarry Lane"),
  },
  {
    route: "saveContactInformation",
    by: "an e-mail address",
    held: heldContact,
    open: () => openContact("email", 0, "lind@household.example"),
  },
  {
    route: "saveContactInformation",
    by: "a phone number",
    held: heldContact,
    open: () => openContact("phone", 0, "5855550177"),
  },
  {
    route: "saveContactInformation",
    by: "the notification preferences",
    held: ({ optOuts }) => optOuts.texts,
    async open() {
      const page = await renderLogic(useNotificationPrefLogic);
      const { saveNotificationPrefMessage } = MessageConstants.ChangeNotificationPreference;
      await page.act((logic) => logic.handleTick("textSMSNotification", !logic.isTicked("textSMSNotification")));
      return {
        tap: () => page.logic.form.submit(),
        told: (alerts) => alerts.some((text) => text !== saveNotificationPrefMessage),
        async shown() {
          const other = await renderLogic(useNotificationPrefLogic);
          return !other.logic.isTicked("textSMSNotification");
        },
      };
    },
  },
  {
    route: "userServices/language",
    as: "maelle",
    held: ({ language }) => language,
    async open() {
      const page = await renderLogic(useAccountLanguageLogic);
      await page.act((logic) => logic.handleLanguageSelect("1"));
      return {
        tap: () => page.logic.saveLanguageChange(),
        async shown() {
          const other = await renderLogic(useAccountLanguageLogic);
          return agreed(other.logic.accountLanguageState.language.id, MessageConstants.Common.name === "Name" ? 1 : 2);
        },
      };
    },
  },
  {
    route: "acceptTermsConditions",
    held: ({ hasNewTerms }) => hasNewTerms,
    async open() {
      localBackEnd.change("nora", { hasNewTerms: true });
      const { page, unlock } = await openUnlocked();
      return {
        prepare: async () => page.logic.updatedTerms || unlock(),
        tap: () => page.logic.acceptTermsAndConditions(),
        async shown() {
          await unlock();
          return page.logic.updatedTerms !== "";
        },
      };
    },
  },
  {
    route: "PrescribeMobileEvent",
    by: "a change of the contract, read",
    held: ({ contractChange }) => contractChange !== null,
    isSilent: true,
    async open() {
      const status = "CHANGE_COMPLETE";
      localBackEnd.change("nora", { contractChange: { status, added: [], removed: [] } });
      const { page, unlock } = await openUnlocked();
      const notice = await renderLogic<
        ReturnType<typeof usePartnerContractChangeLogic>,
        PageProps<"PartnerContractChange">
      >(usePartnerContractChangeLogic);
      return {
        tap: () => notice.logic.continueButtonTapped(),
        async shown() {
          notice.navigation.navigate.mockClear();
          page.navigation.navigate.mockClear();
          GlobalStore.rootNavigation = page.navigation as never;
          await unlock();
          return page.navigation.navigate.mock.calls.some(([name]) => name === "ContractChange");
        },
      };
    },
  },
];
