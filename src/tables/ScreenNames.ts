/** The names under which the stacks register their screens: one group for each navigator or feature. */
export const BillingScreen = {
  landing: "BillingInfo",
  managePayment: "ManagePayment",
  manageBwdBilling: "ManageBwdBilling",
  paymentHistory: "PaymentHistory",
} as const;

export const AccountLanguageScreen = {
  landing: "AccountLanding",
} as const;

export const AppSettingsScreen = {
  landing: "AppSettingsLanding",
  checkPin: "CheckPin",
  createPin: "CreatePin",
} as const;

export const HandsetThreatGuardScreen = {
  landing: "HandsetThreatGuardLanding",
  latestScan: "LatestScan",
  detailScan: "DetailScan",
} as const;

export const VPNScreen = {
  landing: "VPNLanding",
} as const;

export const LegalDocumentsScreen = {
  landing: "LegalLanding",
  documentContent: "DocumentContent",
} as const;

export const SideDrawerScreen = {
  services: "Services",
  billing: "BillingInformation",
  contactInformation: "ContactInformation",
  notificationPreferences: "NotificationPreferences",
  accountPassword: "AccountPassword",
  securityQuestions: "SecurityQuestions",
  appSettings: "AppSettings",
  handsetThreatGuard: "HandsetThreatGuard",
  secureMyNetwork: "SecureMyNetwork",
  accountLanguage: "AccountLanguage",
  securityTools: "SecurityTools",
  legalDocuments: "LegalDocuments",
} as const;

export const BottomTabScreen = {
  home: "Home",
  alerts: "Alerts",
  vault: "Vault",
  credit: "Credit",
  support: "Support",
  drawer: "Drawer",
  handsetThreatBoard: "HandsetThreatBoard",
} as const;

export const HomeScreen = {
  landing: "HomeLanding",
  securityQuestion: "SecurityQuestion",
  educationCenter: "EducationCenter",
  myBusiness: "MyBusiness",
  employees: "Employees",
  breach: "ExposureRadar",
  transaction: "Transaction",
  alerts: "Alerts",
  handsetThreatBoard: "HandsetThreatBoard",
} as const;

export const EducationCenterScreen = {
  landing: "EducationLanding",
  detail: "Detail",
} as const;

export const BreachScreen = {
  breachLanding: "BreachLanding",
  breachDetails: "BreachDetails",
  actionDetails: "ActionDetails",
} as const;

export const EmployeeScreen = {
  landing: "EmployeeLanding",
  addEmployee: "AddEmployee",
} as const;

export const SupportScreen = {
  landing: "SupportLanding",
  businessLanding: "BusinessLanding",
} as const;

export const BusinessCredit = {
  addBusiness: "AddBusiness",
  searchBusiness: "SearchBusiness",
  nameAddress: "NameAddress",
  contactInfoBusiness: "ContactInfoBusiness",
  reviewBusiness: "ReviewBusiness",
  submitBusiness: "SubmitBusiness",
  connectBusiness: "ConnectBusiness",
} as const;

export const TransactionsScreen = {
  landing: "TransactionsLanding",
  editAccounts: "EditAccounts",
  accountDetails: "AccountDetails",
  addAccount: "AddAccount",
  transactionFilter: "TransactionFilter",
  alertPreference: "AlertPreference",
  alertPreferenceLimit: "AlertPreferenceLimit",
  alertPreferenceEditLimit: "AlertPreferenceEditLimit",
  deleteAccounts: "DeleteAccounts",
} as const;

export const AlertsScreen = {
  landing: "AlertsLanding",
  alertDetails: "AlertDetails",
  breachDetails: "BreachDetails",
  sexOffenderDetails: "SexOffenderDetails",
} as const;

export const HandsetThreatBoardScreen = {
  landing: "HandsetThreatBoardLanding",
  handsetThreatBoardDeviceDetails: "HandsetThreatBoardDeviceDetails",
} as const;

export const ContactInfoScreen = {
  landing: "ContactInfoLanding",
  manageContact: "ManageContact",
} as const;

export const NotificationPrefScreen = {
  landing: "NotificationPrefLanding",
} as const;

export const VaultScreen = {
  landing: "VaultLanding",
  monitoringDetail: "MonitoringDetail",
  addCreditCardBankAccount: "AddCreditCardBankAccount",
  viewCreditCardBankAccount: "ViewCreditCardBankAccount",
  selectLostWallet: "SelectLostWallet",
  addLostWallet: "AddLostWallet",
  viewLostWallet: "ViewLostWallet",
  filterDocumentPage: "FilterDocumentPage",
  documentsImagesDetailPage: "DocumentsImagesDetailPage",
  viewImagePage: "ViewImagePage",
  passwordDetail: "PasswordDetail",
} as const;

export const CreditScreen = {
  landing: "CreditLanding",
  reportDetail: "ReportDetail",
  vqReportDetail: "VQReportDetail",
  summaryLanding: "CreditSummaryLanding",
  historyLanding: "CreditHistoryLanding",
} as const;
