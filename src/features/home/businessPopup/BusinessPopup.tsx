import { View as PlatformView, ScrollView, TouchableOpacity } from "react-native";
import type { BusinessSearchResult } from "@/api/BusinessApi";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useEdgeInsets } from "@/platform/useEdgeInsets";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { View } from "@/ui/base/View";
import { ModalLayer } from "@/ui/dialogs/ModalLayer";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { CompanyBox } from "@/ui/views/CompanyBox";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { getIconSize } from "@/utils/icons";
import { businessPopupStyles } from "./businessPopupStyles";
import { useBusinessPopupLogic } from "./useBusinessPopupLogic";

interface BusinessPopupProps {
  /** One of `AppConstants.Dashboard`. */
  selectedCreditType: string;
  onIsMyBusinessPress: (company: BusinessSearchResult) => void;
  onNotMyBusinessPress: () => void;
  onAddBusinessDismissPress: () => void;
}

/** The same in every language. */
const searchFailure = "Not able to get business right now.";

/** Asks whether the company that a bureau finds for the account is the subscriber's. */
export function BusinessPopup(props: BusinessPopupProps) {
  const styles = useStyles(businessPopupStyles);
  const { finishedLoading, company } = useBusinessPopupLogic(props).businessPopupState;
  const { top, bottom } = useEdgeInsets();
  const { closeButton, doubleTapToTextHint } = AccessibilityConstants.Common;
  const outcome = (
    <>
      <TouchableOpacity
        style={styles.close}
        accessibilityRole={AppAccessibilityRole.button}
        accessibilityLabel={closeButton}
        accessibilityHint={doubleTapToTextHint + MessageConstants.Common.close}
        onPress={props.onAddBusinessDismissPress}
      >
        <AppThemeIcon materialIcon name={Icons.materialIcon.close} size={getIconSize(24, 30)} />
      </TouchableOpacity>
      {company ? (
        <Question {...props} company={company} />
      ) : (
        <PlatformView style={[styles.content, styles.failure]}>
          <Text style={styles.title}>{searchFailure}</Text>
        </PlatformView>
      )}
    </>
  );
  return (
    <ModalLayer visible animationType="slide" name={MessageConstants.myBusiness.confirmBusiness.title}>
      <View opacityPalette enforceChildProperties viewStyle={styles.backdrop}>
        <ScrollView style={{ marginTop: top, marginBottom: bottom }} contentContainerStyle={styles.scrollArea}>
          <View sectionBackground enforceChildProperties viewStyle={[styles.box, !finishedLoading && styles.searching]}>
            {finishedLoading ? outcome : <SpinnerView centred />}
          </View>
        </ScrollView>
      </View>
    </ModalLayer>
  );
}

function Question({ company, ...props }: BusinessPopupProps & { company: BusinessSearchResult }) {
  const styles = useStyles(businessPopupStyles);
  const { title, description, yesBusinessTitle, noBusinessTitle } = MessageConstants.myBusiness.confirmBusiness;
  const answer = {
    align: "right",
    bold: true,
    singleLine: true,
    titleStyle: styles.button,
    containerStyle: styles.answer,
  } as const;
  return (
    <PlatformView style={styles.content}>
      <Text semiBold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
      <CompanyBox company={company} viewStyle={styles.card} lineStyle={styles.line} />
      <TextLink {...answer} title={yesBusinessTitle} onPress={() => props.onIsMyBusinessPress(company)} />
      <TextLink {...answer} title={noBusinessTitle} onPress={props.onNotMyBusinessPress} />
    </PlatformView>
  );
}
