/*
 * Draws one of three faces of a bureau, by the state that useBusinessGetStartedLogic loads when
 * the page opens. A company in the state comes first and is offered with two buttons: yes
 * registers it, no leads to the search. Without a company, a submitted profile shows how far it
 * has got, and otherwise an invitation leads to the same search.
 */
import { ScrollView } from "react-native";
import type { BusinessSearchResult } from "@/api/BusinessApi";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { BusinessButton } from "@/features/businessCredit/BusinessButton";
import { BaseContainer } from "@/features/page/BaseContainer";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { useStyles } from "@/ui/theme/useStyles";
import { CompanyBox } from "@/ui/views/CompanyBox";
import { isCreditSafe } from "@/utils/businessBureaus";
import { businessGetStartedStyle } from "./businessGetStartedStyle";
import { ProfileLinking } from "./ProfileLinking";
import { useBusinessGetStartedLogic } from "./useBusinessGetStartedLogic";

/** While the business isn't linked with a bureau: offers the company that was found, the search, or the progress. */
export function BusinessGetStartedPage({ creditType }: BureauProps) {
  const styles = useStyles(businessGetStartedStyle);
  const {
    businessGetStartedState: state,
    handleIsAddMyBusinessFlow,
    handleNotMyBusiness,
  } = useBusinessGetStartedLogic({ creditType });
  const { businessCredit: texts, Common } = MessageConstants;

  // Takes the company as an argument, so the yes button registers the very one that CompanyBox
  // shows, and no check for a missing company is needed inside.
  const offer = (company: BusinessSearchResult) => {
    const { title, description, yesBusinessTitle, noBusinessTitle } = MessageConstants.myBusiness.confirmBusiness;
    const { doubleTapToTextHint } = AccessibilityConstants.Common;
    return (
      <>
        <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.paragraph}>{description}</Text>
        <CompanyBox company={company} viewStyle={styles.block} lineStyle={styles.body} />
        <BusinessButton
          title={yesBusinessTitle}
          accessibilityHint={doubleTapToTextHint + Common.accept}
          containerStyle={styles.button}
          onPress={() => handleIsAddMyBusinessFlow(company)}
        />
        <BusinessButton
          outline
          title={noBusinessTitle}
          accessibilityHint={doubleTapToTextHint + Common.deny}
          containerStyle={styles.button}
          onPress={handleNotMyBusiness}
        />
      </>
    );
  };

  // A submitted profile can have an empty status: then the steps are left out and the bureau's
  // sentence stands alone. Rendering ProfileLinking with an empty status would still show two
  // finished steps, since those don't depend on it.
  const message = state.isSubmitted ? (
    <>
      {state.businessProgressStatus !== "" && <ProfileLinking status={state.businessProgressStatus} />}
      <Text style={styles.paragraph}>
        {isCreditSafe(creditType) ? texts.submittedCreditReportBusinessMessage : texts.submittedDNBBusinessMessage}
      </Text>
    </>
  ) : (
    <>
      <Text style={styles.paragraph}>{texts.gettingStartedMessage}</Text>
      <BusinessButton outline title={texts.getStarted} containerStyle={styles.button} onPress={handleNotMyBusiness} />
    </>
  );

  // Two kinds of waiting are kept apart: finishedLoading goes to the container that holds the
  // page, while processing only shows a loader beside content that stays rendered. The message is
  // built even when a company is offered, but it isn't rendered then.
  return (
    <BaseContainer finishedLoading={state.finishedLoading}>
      <ScrollView contentContainerStyle={styles.container}>{state.company ? offer(state.company) : message}</ScrollView>
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
