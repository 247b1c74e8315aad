/*
 * Builds the table of spoken texts from the translated keys and adds entries that aren't
 * translated there: the ids of the forgotten password page and one hint of the education center.
 */
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { atFirstUse } from "./atFirstUse";
import { accessibility } from "./keys/accessibility";
import { localisedTable } from "./localisedTable";
import type { TextKeys } from "./TextKey";
import { textsOf } from "./textsOf";

/** What a screen reader says: labels, hints, and pieces of them that screens join with values. */
export const AccessibilityConstants = localisedTable(() => {
  const texts = textsOf(accessibility satisfies TextKeys);
  const { sendCodeButton, alreadyHaveCodeButton, newPasswordTextField, confirmPasswordTextField } =
    AutomationTestIds.forgotPassword;
  return atFirstUse({
    ...texts,
    // Comes after the spread and so replaces the translated group of that name; calling
    // `texts.forgotPassword()` first keeps its texts.
    forgotPassword: () => ({
      ...texts.forgotPassword(),
      sendCodeButton,
      alreadyHaveCodeButton,
      newPasswordTextField,
      confirmPasswordTextField,
    }),
    EducationCenter: () => ({ educationCenterListItemHint: "Double tap to read about this education item" }),
  });
});
