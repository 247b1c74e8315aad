/*
 * Draws the step that asks for the person's details. The form and its submit action come from
 * useRegistrationInfoLogic, which also decides which fields appear. A sentence about terms and
 * privacy stands above the button if hasOwnBrand says so, with links that depend on the partner.
 */
import { hasOwnBrand } from "@/features/signUp/planRules";
import { StepButton } from "@/features/signUp/step/StepButton";
import { StepPage } from "@/features/signUp/step/StepPage";
import { signUpStyles } from "@/features/signUp/step/signUpStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import type { PageProps } from "@/tables/routes";
import { SentenceLink } from "@/ui/base/SentenceLink";
import { Text } from "@/ui/base/Text";
import { FormFields } from "@/ui/form/FormFields";
import { useStyles } from "@/ui/theme/useStyles";
import { useRegistrationInfoLogic } from "./useRegistrationInfoLogic";
import { isNimbleGuard, useRegistrationLegalLinks } from "./useRegistrationLegalLinks";

export function RegistrationInfoPage(props: PageProps<"RegistrationInfo">) {
  // processing covers the first load as well as the checks after a tap on the button.
  const { processing, form } = useRegistrationInfoLogic(props);
  return (
    <StepPage processing={processing}>
      <FormFields form={form} />
      {hasOwnBrand() && <PolicyAndTerms partnerId={RegistrationStore.partnerId} />}
      <StepButton
        accessibilityHint={AccessibilityConstants.signUp.registrationInfo.registrationInfoContinueButtonHint}
        testID={AutomationTestIds.registration.personalInfoOneContinueButton}
        onPress={form.submit}
      />
    </StepPage>
  );
}

/**
 * Builds one sentence from text pieces and links. For isNimbleGuard it joins two links with "and";
 * for other partners a comma follows the first link, and "and" leads to a third one about personal
 * information. The separators and the third link therefore have to change together.
 */
function PolicyAndTerms({ partnerId }: { partnerId: number }) {
  const styles = useStyles(signUpStyles);
  const links = useRegistrationLegalLinks();
  const { Register } = MessageConstants;
  return (
    <Text style={styles.note}>
      {Register.agreeMessage}
      <SentenceLink title={Register.termsOfUse} onPress={() => links.redirectOnTermsUrl(partnerId)} />
      {isNimbleGuard(partnerId) ? Register.and : ", "}
      <SentenceLink title={Register.privacyNotice} onPress={() => links.redirectOnPrivacyUrl(partnerId)} />
      {!isNimbleGuard(partnerId) && (
        <>
          {Register.and}
          <SentenceLink title={Register.personalInformation} onPress={links.redirectOnPersonalInfoUrl} />
          {Register.weCollect}
        </>
      )}
    </Text>
  );
}
