import * as countries from "@/app/utils/countries";
import * as dates from "@/app/utils/dates";
import { decodeHtml } from "@/app/utils/decodeHtml";
import * as dialogs from "@/app/utils/dialogs";
import * as fileTypes from "@/app/utils/fileTypes";
import { getFirstTwoCharacters } from "@/app/utils/getFirstTwoCharacters";
import { groupArrayByKey } from "@/app/utils/groupArrayByKey";
import * as icons from "@/app/utils/icons";
import * as links from "@/app/utils/links";
import { getMaskEmail } from "@/app/utils/masks";
import { getPhoneNumberWithoutCountryCallingToDisplay } from "@/app/utils/nationalPhoneNumber";
import { isPackageMonthly } from "@/app/utils/packages";
import * as phoneNumbers from "@/app/utils/phoneNumbers";
import * as runningPlatform from "@/app/utils/runningPlatform";
import * as scoreBands from "@/app/utils/scoreBands";
import { showTab } from "@/app/utils/showTab";
import * as downloads from "./downloads";
import * as getStartedFlows from "./getStartedFlows";
import * as partnerBranding from "./partnerBranding";
import * as signInFollowUps from "./signInFollowUps";

/** What screens share, in one place. Whatever lies above the screens imports the single files. */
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
