/*
 * Lays out the freeze tab as one scrolling column: a heading, a bordered row for each bureau with
 * its logo and a button, a paragraph of detail and an accordion of questions. The data and both
 * handlers come from `useCreditFreezeLogic`, the sizes from `creditFreezeStyle`. A button hands
 * its whole bureau record back to `handleManageFreeze`, which logs the tap and opens the bureau's
 * page. A press in the accordion goes to `updateLayout`.
 */
import { View as PlatformView, ScrollView } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Images } from "@/tables/Images";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { Image } from "@/ui/icons/Image";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { Accordion } from "@/ui/views/Accordion";
import { creditFreezeStyle } from "./creditFreezeStyle";
import { useCreditFreezeLogic } from "./useCreditFreezeLogic";

/** A freeze is placed and lifted at each bureau's own site. */
export function CreditFreezePage() {
  const styles = useStyles(creditFreezeStyle);
  // A bureau's `name` does three jobs: it is the row's key, it picks the logo from
  // `Images.credit`, and it forms the key of the logo's spoken label, as in `veltrumImageLabel`. A
  // new bureau therefore needs an entry in both tables.
  const { bureaus, accordionData, handleManageFreeze, updateLayout } = useCreditFreezeLogic();
  const texts = MessageConstants.Credit.CreditFreeze;
  const spoken = AccessibilityConstants.Credit;
  // The larger font cap holds only for the heading and the bureau rows; the detail and the
  // questions stand outside it. Within a row both halves have the same flex, so logo and button
  // share the width evenly.
  return (
    <ScrollView contentContainerStyle={styles.container} testID={AutomationTestIds.credit.creditFreezeScrollView}>
      <PlatformView>
        <FontCap size="larger">
          <Text semiBold accessible style={styles.heading}>
            {texts.title}
          </Text>
          {bureaus.map((bureau) => (
            <View
              key={bureau.name}
              placeholders
              borderPalette
              noBackground
              enforceChildProperties
              viewStyle={styles.bureau}
            >
              <PlatformView style={styles.half}>
                <Image
                  source={Images.credit[bureau.name]}
                  style={styles.logo}
                  accessibilityRole={AppAccessibilityRole.image}
                  accessibilityLabel={spoken[`${bureau.name}ImageLabel`]}
                />
              </PlatformView>
              <PlatformView style={styles.half}>
                <Button
                  buttonPrimary
                  center
                  noMargin
                  title={texts.manage}
                  titleStyle={styles.buttonTitle}
                  accessibilityHint={spoken.manageFreezeButtonHint}
                  onPress={() => handleManageFreeze(bureau)}
                />
              </PlatformView>
            </View>
          ))}
        </FontCap>
        <View sectionBackground enforceChildProperties viewStyle={styles.detail}>
          <Text style={styles.text}>{texts.creditFreezeDetail}</Text>
        </View>
        <PlatformView style={styles.questions}>
          <Accordion items={accordionData} onPress={updateLayout} />
        </PlatformView>
      </PlatformView>
    </ScrollView>
  );
}
