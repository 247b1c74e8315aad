/** Which tabs, drawer entries, cards and sections exist, all off. */
const allOff = () => ({
  showVPN: false,
  showHTG: false,
  showHandsetThreatBoard: false,
  showEmployees: false,
  useMobileApp: false,
  showSecurityAssessment: false,
  showEducationCenter: false,
  credit: {
    showCredit: false,
    showCreditScore: false,
    showCreditReport: false,
    showCreditScoreTracker: false,
    showCreditLock: false,
    showCreditFreeze: false,
    isVQ: false,
    isCanada: false,
    isDailyRefreshCreditActive: false,
    showOneTimeCredit: false,
    showWYNTK: false,
    hasCreditCombinationServiceForCreditScore: false,
    hasCreditCombinationServiceForCreditReport: false,
    isOneTimeScore: false,
    isOneTimeOnlyReport: false,
    showCreditSafe: false,
    showDNB: false,
    showCreditSelect: false,
    isThreeBureauCreditServiceActiveForScore: false,
    isThreeBureauCreditServiceActiveForReport: false,
    isDailyRefreshCreditServiceActiveForScore: false,
  },
  alert: { showAlert: false, showCases: false },
  vault: {
    showVault: false,
    showPassword: false,
    showLostWallet: false,
    showDocuments: false,
    showImages: false,
    monitoring: {
      showMonitoring: false,
      showPersonalInfo: false,
      showFullName: false,
      showDOB: false,
      showSSN: false,
      showNationalId: false,
      showAddress: false,
      showEmail: false,
      showPhone: false,
      showAdditionalPhoneNumber: false,
      showAdditionalInformation: false,
      showDriversLicense: false,
      showPassport: false,
      showMedical: false,
      showMotherMaidenName: false,
      showCreditDebitCard: false,
      showBankAccount: false,
      showIBankAccount: false,
      showSocialMedia: false,
      showCreditBureauInformation: false,
    },
  },
  breach: { showExposureRadar: false, isExposureLensServiceActive: false, showExposureRadarFAQ: false },
  support: { showSupport: false, showIncidentResponse: false, showBreachSupport: false, showCyberClaimSupport: false },
  financial: { showMX: false },
});

/**
 * Derived from allOff, so a new flag is added there and nowhere else. TypeScript widens the false
 * values to boolean, which PathIn tests for and which lets sectionsWith assign true.
 */
type Sections = ReturnType<typeof allOff>;
/**
 * Builds the union of all dotted paths to a flag. A boolean key stands for itself, while a group
 * puts its name before each path found inside it, to any depth. So showVPN stays as it is, and
 * showSSN becomes vault.monitoring.showSSN. The closing index turns the mapped object into a union
 * of its values, and a path that doesn't exist fails to compile.
 */
type PathIn<T> = { [K in keyof T & string]: T[K] extends boolean ? K : `${K}.${PathIn<T[K]>}` }[keyof T & string];
/** "credit.showCreditLock" */
export type Switch = PathIn<Sections>;

/** The sections with these switches on. */
export function sectionsWith(switches: Switch[]): Sections {
  // A fresh object for each call; with a shared one, the switches of one account would stay on for
  // the next.
  const sections = allOff();
  // Nothing is switched off here, so neither the order of the paths nor repeats matter. A flag
  // doesn't switch on its group's main flag either: credit.showCreditLock alone leaves
  // credit.showCredit false, and lists have to name both where both are wanted.
  for (const path of switches) {
    const names = path.split(".");
    // Split gives at least one part, so pop finds a string here.
    const last = names.pop() as string;
    // Walks down from the root to the group that holds the flag. For vault.monitoring.showSSN the
    // remaining names are vault and monitoring, and the walk ends in the monitoring object. For
    // showVPN no names remain, and reduce returns its starting value, the root itself. The casts
    // are there because the compiler can't follow a path held in a string.
    const group = names.reduce(
      (inner, name) => inner[name] as Record<string, unknown>,
      sections as Record<string, unknown>,
    );
    group[last] = true;
  }
  return sections;
}

export interface Service {
  id: number;
  /**
   * What packages refer to; servicesIn looks services up by it and not by the id.
   */
  code: string;
  name: string;
  category: string;
  /**
   * May be empty: the service then belongs to the package but changes no section.
   */
  turnsOn: Switch[];
}

/**
 * Names showCredit along with the score, as does the report list below, so either one opens the
 * credit section by itself. The score trackers don't, and need a score or report service beside
 * them in the package.
 */
const creditScore: Switch[] = ["credit.showCredit", "credit.showCreditScore"];
const creditReport: Switch[] = ["credit.showCredit", "credit.showCreditReport"];
/**
 * The base for monitoring of personal data: alerts and cases, together with the vault and its
 * monitoring part, where the watched values are kept.
 */
const watching: Switch[] = ["alert.showAlert", "alert.showCases", "vault.showVault", "vault.monitoring.showMonitoring"];
/**
 * Leaves out four monitoring flags: showNationalId, showIBankAccount, showSocialMedia and
 * showCreditBureauInformation. Those come from particular services or from the extras of a
 * package, as showNationalId does for the Canadian ones.
 */
const personalData: Switch[] = [
  ...watching,
  "vault.monitoring.showPersonalInfo",
  "vault.monitoring.showFullName",
  "vault.monitoring.showDOB",
  "vault.monitoring.showSSN",
  "vault.monitoring.showAddress",
  "vault.monitoring.showEmail",
  "vault.monitoring.showPhone",
  "vault.monitoring.showAdditionalPhoneNumber",
  "vault.monitoring.showAdditionalInformation",
  "vault.monitoring.showDriversLicense",
  "vault.monitoring.showPassport",
  "vault.monitoring.showMedical",
  "vault.monitoring.showMotherMaidenName",
  "vault.monitoring.showCreditDebitCard",
  "vault.monitoring.showBankAccount",
];
/**
 * Has no vault.showPassword. That one comes with the password-manager service or the extras of a
 * package, so a vault can be shown without passwords.
 */
const wallet: Switch[] = ["vault.showVault", "vault.showLostWallet", "vault.showDocuments", "vault.showImages"];

type Row = [code: string, name: string, category: string, turnsOn: Switch[]];
/**
 * Category texts shared by the rows. They are separate from the groups of the same name in allOff:
 * a service of category Credit may well turn on an alert.
 */
const monitoring = "Monitoring";
const credit = "Credit";
const restoration = "Restoration";
const devices = "Devices and privacy";
const business = "Business protection";

/**
 * Codes must be unique and match those in the packages, and the report services also those in
 * reportEvery of credit.ts. New rows belong at the end, since the position of a row decides its
 * id. Several rows may turn on the same switch: showEmployees comes with either of two business
 * services, so removing one of these from a package needn't hide the section.
 */
const rows: Row[] = [
  ["SVC-IDR", "Identity Concierge", restoration, []],
  ["SVC-IDR-LITE-PARENT", "Identity Restoration", restoration, []],
  ["SVC-FAMILY-SERVICE", "Family Protection", restoration, []],
  ["SVC-INTMON", "Dark Web Monitoring", monitoring, personalData],
  ["SVC-EWS", "Financial Account Monitoring", monitoring, ["alert.showAlert", "alert.showCases"]],
  ["SVC-SOMON", "Sex Offender Monitoring", monitoring, ["alert.showAlert", "alert.showCases"]],
  ["SVC-COAMON", "Change of Address Monitoring", monitoring, ["alert.showAlert", "alert.showCases"]],
  ["SVC-ZEROFOX", "Social Media Monitoring", monitoring, [...watching, "vault.monitoring.showSocialMedia"]],
  [
    "SVC-EXLNP",
    "ExposureRadar",
    monitoring,
    ["breach.showExposureRadar", "breach.isExposureLensServiceActive", "breach.showExposureRadarFAQ"],
  ],
  ["SVC-FTM-MX", "Transaction Monitoring", monitoring, ["financial.showMX", "alert.showAlert", "alert.showCases"]],
  ["SVC-VAULT", "Secure Vault", devices, wallet],
  ["SVC-MOB-DEF", "Handset Threat Guard", devices, ["showHTG"]],
  ["SVC-PC-TOOLS", "Online Privacy Suite", devices, []],
  [
    "SVCLVL-VQ-DCRDRPT-SCORE",
    "Daily Credit Report and Score",
    credit,
    [
      ...creditScore,
      ...creditReport,
      "credit.isVQ",
      "credit.isDailyRefreshCreditActive",
      "credit.isDailyRefreshCreditServiceActiveForScore",
      "credit.showWYNTK",
    ],
  ],
  [
    "SVCLVL-VQ-QCRDRPT-SCORE",
    "Quarterly Credit Report and Score",
    credit,
    [...creditScore, ...creditReport, "credit.isVQ"],
  ],
  [
    "SVCLVL-VQ-MCRDRPT-3B-SCORE",
    "Monthly Three-Bureau Credit Report and Score",
    credit,
    [
      ...creditScore,
      ...creditReport,
      "credit.isVQ",
      "credit.isThreeBureauCreditServiceActiveForScore",
      "credit.isThreeBureauCreditServiceActiveForReport",
      // Every package with this service holds the daily one too.
      "credit.hasCreditCombinationServiceForCreditScore",
      "credit.hasCreditCombinationServiceForCreditReport",
    ],
  ],
  ["SVC-VQ-CST", "Credit Score Tracker", credit, ["credit.showCreditScoreTracker"]],
  ["SVC-VQ-CREDIT-LOCK", "Credit Lock", credit, ["credit.showCreditLock"]],
  ["SVCLVL-VQ-CRDMON-3B", "Three-Bureau Credit Monitoring", credit, ["alert.showAlert", "credit.showCreditFreeze"]],
  [
    "SVCLVL-VQ-CA-QCRDRPT-SCORE",
    "Canadian Credit Report and Score",
    credit,
    [...creditScore, ...creditReport, "credit.isVQ", "credit.isCanada"],
  ],
  ["SVC-VQ-CA-CST", "Canadian Credit Score Tracker", credit, ["credit.showCreditScoreTracker", "credit.isCanada"]],
  [
    "SVCLVL-HVX-ACRDRPT-3B-SCORE",
    "Annual Three-Bureau Credit Report and Score",
    credit,
    [...creditScore, ...creditReport],
  ],
  // The second brand names its services by words.
  ["three-bureau-credit-score", "3-Bureau Credit Scores", credit, creditScore],
  ["three-bureau-credit-report", "3-Bureau Credit Reports", credit, creditReport],
  ["credit-score-monitoring", "Credit Score Monitoring", credit, ["credit.showCreditScoreTracker"]],
  ["three-bureau-credit-monitoring", "3-Bureau Credit Monitoring", credit, ["alert.showAlert", "alert.showCases"]],
  ["dark-web-monitoring", "Dark Web Monitoring", monitoring, personalData],
  ["social-media-monitoring", "Social Media Monitoring", monitoring, ["vault.monitoring.showSocialMedia"]],
  ["sex-offender-monitoring", "Sex Offender Monitoring", monitoring, ["alert.showAlert"]],
  ["lost-wallet", "Lost Wallet Assistance", devices, wallet],
  ["handset-threat-guard", "Handset Threat Guard", devices, ["showHTG"]],
  ["virtual-private-network", "Virtual Private Network", devices, ["showVPN"]],
  ["password-manager", "Password Manager", devices, ["vault.showVault", "vault.showPassword"]],
  ["SVC-IDR4BIZ", "Business Identity Concierge", business, []],
  [
    "SVC-BUSINTMON",
    "Business Dark Web Monitoring",
    monitoring,
    [...personalData, "vault.monitoring.showSocialMedia", "vault.monitoring.showIBankAccount"],
  ],
  [
    "SVC-BIZ-CREDIT-SELECT",
    "Business Credit Select",
    credit,
    [
      ...creditScore,
      ...creditReport,
      "credit.showCreditSelect",
      "credit.showCreditSafe",
      "credit.showDNB",
      "vault.monitoring.showCreditBureauInformation",
    ],
  ],
  ["SVC-BIZ-CREDIT", "Business Credit", credit, [...creditScore, ...creditReport, "credit.showCreditSafe"]],
  ["SVC-MOB-HTGBIZ", "Handset Threat Guard for Business", devices, ["showHTG", "showEmployees"]],
  ["SVC-SMB-HTB", "Handset Threat Board", devices, ["showHandsetThreatBoard", "showEmployees"]],
  ["SVC-PSPET", "Security Assessment and Readiness Kit", business, ["showSecurityAssessment"]],
  ["SVC-BIZ-CCS", "Cyber Claim Support", business, ["support.showCyberClaimSupport"]],
  ["SVC-BIZ-IRF", "Incident Response and Forensics", business, ["support.showIncidentResponse"]],
  ["SVC-BIZ-BFS", "Breach Fulfillment Support", business, ["support.showBreachSupport"]],
];

/**
 * Ids count from 101 in row order: SVC-IDR is 101 and SVC-INTMON, the fourth row, 104. A row put
 * in the middle would renumber all that follow. The turnsOn arrays are passed on without copying,
 * so SVC-INTMON and dark-web-monitoring hold the same personalData list; treat them as read-only,
 * as sectionsOf does.
 */
export const services: Service[] = rows.map(([code, name, category, turnsOn], index) => ({
  id: 101 + index,
  code,
  name,
  category,
  turnsOn,
}));
