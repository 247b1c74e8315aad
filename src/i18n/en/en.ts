/*
 * Gathers the English texts into one object: page texts under pages, with shared texts beside
 * them. Each page goes to atFirstUse as a function, so its module's binding is read only when that
 * function is called. The shared texts common, validation and drawer sit behind getters and are
 * likewise read on access, while accessibility is read as soon as this object is built. The type
 * of this object is also what the US English changes are checked against, so renaming a key here
 * affects them too.
 */
import { atFirstUse } from "@/i18n/atFirstUse";
import { accessibility } from "./accessibility";
import { account } from "./account";
import { alerts } from "./alerts";
import { breach } from "./breach";
import { business } from "./business";
import { common } from "./common";
import { credit } from "./credit";
import { deviceSecurity } from "./deviceSecurity";
import { drawer } from "./drawer";
import { signIn } from "./signIn";
import { signUp } from "./signUp";
import { support } from "./support";
import { transactions } from "./transactions";
import { validation } from "./validation";
import { vault } from "./vault";

/** The language of the start, which reads few of its pages. */
export const en = {
  appName: "MyCorvane",
  pages: atFirstUse({
    // The key is the page name under en.pages, and the function picks the page out of a module
    // that may hold several. Writing signIn.landing without the arrow would read the module while
    // en is being built.
    landing: () => signIn.landing,
    biometric: () => signIn.biometric,
    login: () => signIn.login,
    pin: () => signIn.pin,
    forgotPassword: () => signIn.forgotPassword,
    termsAndCondition: () => signIn.termsAndCondition,
    register: () => signUp.register,
    accessCode: () => signUp.accessCode,
    mfa: () => signUp.mfa,
    notificationPref: () => signUp.notificationPref,
    subscriberDetails: () => signUp.subscriberDetails,
    enrollment: () => signUp.enrollment,
    manageAccount: () => account.manageAccount,
    appSettings: () => account.appSettings,
    billingInfo: () => account.billingInfo,
    paymentHistory: () => account.paymentHistory,
    contractChange: () => account.contractChange,
    legalDoc: () => account.legalDoc,
    accountLanguage: () => account.accountLanguage,
    // The name appears twice because the module's export wraps its pages: support.support is the
    // contact page and support.educationCenter is its sibling.
    support: () => support.support,
    educationCenter: () => support.educationCenter,
    vaults: () => vault.vaults,
    password: () => vault.password,
    docAndImages: () => vault.docAndImages,
    // The dashboard texts are kept in the alerts module, so a page's key does not always match the
    // module that holds it.
    dashboard: () => alerts.dashboard,
    alerts: () => alerts.alerts,
    breach: () => breach.breach,
    credit: () => credit.credit,
    creditBusiness: () => credit.creditBusiness,
    creditReports: () => credit.creditReports,
    l3: () => credit.l3,
    ssn: () => credit.ssn,
    transactions: () => transactions.transactions,
    vpn: () => deviceSecurity.vpn,
    htgScan: () => deviceSecurity.htgScan,
    myBusiness: () => business.myBusiness,
    employeeAccounts: () => business.employeeAccounts,
    handsetThreatBoard: () => business.handsetThreatBoard,
    securityTools: () => business.securityTools,
  }),
  // A getter puts off reading the import until en.common is used. Spreading or copying en runs the
  // getters at once and stores plain values, which loses that delay.
  get common() {
    return common;
  },
  get validation() {
    return validation;
  },
  get drawer() {
    return drawer;
  },
  accessibility,
};
