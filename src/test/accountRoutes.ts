/** What a sign-in asks for besides. None of it decides on whether the user may come in. */
export const accountRoutes = [
  "getAccountInformation",
  "getPartnerDetails",
  "GetPartnerLanguage",
  "GetSectionsToDisplay",
  "Get-User-Active-Service-Details",
  "SaveDeviceInformation",
  "PrescribeMobileEvent",
];
