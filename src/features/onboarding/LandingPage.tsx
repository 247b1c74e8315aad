import { type ComponentType, useContext } from "react";
import { View as PlatformView, ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Button } from "@/ui/base/Button";
import { buttonStyle } from "@/ui/base/buttonStyle";
import { Container } from "@/ui/base/Container";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { SwiperView } from "@/ui/views/SwiperView";
import { BrandLogo } from "./BrandLogo";
import { onboardingStyles } from "./onboardingStyles";
import type { useOnboardingLogic } from "./useOnboardingLogic";
import { ValueProp } from "./ValueProp";
import { type AnimationName, valuePropositions } from "./valuePropositions";

interface LandingPageProps {
  /** What moves and what can be tapped. The page can be read without it, and keeps its places free. */
  live?: { animations: Record<AnimationName, ComponentType>; logic: ReturnType<typeof useOnboardingLogic> };
}

/** What whoever isn't signed in sees first. */
export function LandingPage({ live }: LandingPageProps) {
  const orientation = useContext(OrientationContext);
  const theme = useContext(ThemeContext);
  const styles = onboardingStyles(orientation);
  const { isLandscape } = orientation;
  const { top, left, right } = useSafeAreaInsets();

  const cards = valuePropositions().map(({ key, imageString, ...texts }) => (
    <ValueProp {...texts} imageString={live?.animations[imageString]} key={key} />
  ));
  const isLoginAlone = !live?.logic.showRegistrationOption.current;
  const containerStyle = isLoginAlone && !isLandscape ? styles.loneButton : styles.button;
  const look = {
    containerStyle,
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
        <PlatformView style={styles.buttons}>
          {live ? (
            <Button
              buttonPrimary
              title={MessageConstants.Landing.login}
              testID={AutomationTestIds.onboarding.loginButton}
              accessibilityLabel={AccessibilityConstants.onboarding.loginButtonLabel}
              accessibilityHint={AccessibilityConstants.onboarding.loginButtonHint}
              onPress={live.logic.handleLoginButton}
              {...look}
            />
          ) : (
            <PlatformView style={buttonStyle(orientation, theme, { buttonPrimary: true, containerStyle })} />
          )}
          {live && !isLoginAlone && (
            <Button
              outline
              title={MessageConstants.Landing.signUp}
              testID={AutomationTestIds.onboarding.signupButton}
              accessibilityLabel={AccessibilityConstants.onboarding.signUpButtonLabel}
              accessibilityHint={AccessibilityConstants.onboarding.signUpButtonHint}
              onPress={live.logic.handleSignUpButton}
              {...look}
            />
          )}
        </PlatformView>
      </ScrollView>
    </Container>
  );
}
