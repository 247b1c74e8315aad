import { useContext } from "react";
import { View as PlatformView, ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { SwiperView } from "@/ui/views/SwiperView";
import { BrandLogo } from "./BrandLogo";
import { onboardingStyles } from "./onboardingStyles";
import type { useOnboardingLogic } from "./useOnboardingLogic";
import { ValueProp } from "./ValueProp";

type LandingPageProps = ReturnType<typeof useOnboardingLogic>;

/** What whoever isn't signed in sees first. */
export function LandingPage({
  onboardingState,
  showRegistrationOption,
  handleLoginButton,
  handleSignUpButton,
}: LandingPageProps) {
  const orientation = useContext(OrientationContext);
  const styles = onboardingStyles(orientation);
  const { isLandscape } = orientation;
  const { top, left, right, bottom } = useSafeAreaInsets();

  const cards = onboardingState.valuePropositions.map(({ key, ...card }) => <ValueProp key={key} {...card} />);
  const isLoginAlone = !showRegistrationOption;
  const look = {
    containerStyle: isLoginAlone && !isLandscape ? styles.loneButton : styles.button,
    titleStyle: styles.buttonText,
    maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.medium,
  };
  return (
    <Container screenBackground>
      <ScrollView contentContainerStyle={[styles.page, { marginLeft: left, marginRight: right }]}>
        <PlatformView style={[styles.logoRow, { paddingTop: top }]}>
          <BrandLogo style={styles.logo} />
        </PlatformView>
        {isLandscape ? (
          <PlatformView style={styles.cardRow}>{cards}</PlatformView>
        ) : (
          <SwiperView showsButtons={false}>{cards}</SwiperView>
        )}
        <PlatformView style={[styles.buttons, { paddingBottom: Math.max(styles.buttons.paddingBottom, bottom) }]}>
          <Button
            buttonPrimary
            title={MessageConstants.Landing.login}
            testID={AutomationTestIds.onboarding.loginButton}
            accessibilityLabel={AccessibilityConstants.onboarding.loginButtonLabel}
            accessibilityHint={AccessibilityConstants.onboarding.loginButtonHint}
            onPress={handleLoginButton}
            {...look}
          />
          {!isLoginAlone && (
            <Button
              outline
              title={MessageConstants.Landing.signUp}
              testID={AutomationTestIds.onboarding.signupButton}
              accessibilityLabel={AccessibilityConstants.onboarding.signUpButtonLabel}
              accessibilityHint={AccessibilityConstants.onboarding.signUpButtonHint}
              onPress={handleSignUpButton}
              {...look}
            />
          )}
        </PlatformView>
      </ScrollView>
    </Container>
  );
}
