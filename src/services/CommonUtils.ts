import * as countries from "@/utils/countries";
import * as dates from "@/utils/dates";
import { decodeHtml } from "@/utils/decodeHtml";
import * as dialogs from "@/utils/dialogs";
import * as fileTypes from "@/utils/fileTypes";
import { getFirstTwoCharacters } from "@/utils/getFirstTwoCharacters";
import { groupArrayByKey } from "@/utils/groupArrayByKey";
import * as icons from "@/utils/icons";
import * as links from "@/utils/links";
import { getMaskEmail } from "@/utils/masks";
import { getPhoneNumberWithoutCountryCallingToDisplay } from "@/utils/nationalPhoneNumber";
import { isPackageMonthly } from "@/utils/packages";
import * as phoneNumbers from "@/utils/phoneNumbers";
import * as runningPlatform from "@/utils/runningPlatform";
import * as scoreBands from "@/utils/scoreBands";
import { showTab } from "@/utils/showTab";
import * as downloads from "./downloads";
import * as getStartedFlows from "./getStartedFlows";
import * as partnerBranding from "./partnerBranding";
import * as signInFollowUps from "./signInFollowUps";

/** The shared helpers under one name. Screens import the single files, since this one loads them all. */
export const CommonUtils = {
  ...countries,
  ...dates,
  ...dialogs,
  ...fileTypes,
  ...icons,
  ...links,
  ...phoneNumbers,
  ...runningPlatform,
  ...scoreBands,
  ...downloads,
  ...getStartedFlows,
  ...partnerBranding,
  ...signInFollowUps,
  decodeHtml,
  getFirstTwoCharacters,
  getMaskEmail,
  getPhoneNumberWithoutCountryCallingToDisplay,
  groupArrayByKey,
  isPackageMonthly,
  showTab,
};
