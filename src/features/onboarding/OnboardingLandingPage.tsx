import { useContext } from "react";
import { View as PlatformView, ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AutomationTestIds } from "@/api/tables/AutomationTestIds";
import { AppConstants } from "@/app/config/AppConstants";
import { BaseContainer } from "@/features/signin/BaseContainer";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { SwiperView } from "@/ui/views/SwiperView";
import { BrandLogo } from "./BrandLogo";
import { onboardingStyles } from "./onboardingStyles";
import { type OnboardingProps, useOnboardingLogic } from "./useOnboardingLogic";
import { ValueProp } from "./ValueProp";

export function OnboardingLandingPage(props: OnboardingProps) {
  const orientation = useContext(OrientationContext);
  const styles = onboardingStyles(orientation);
  const { onboardingState, showRegistrationOption, handleLoginButton, handleSignUpButton } = useOnboardingLogic(props);
  const { isLandscape } = orientation;
  const { top, left, right } = useSafeAreaInsets();

  // The start-up checks bring up the PIN check over it.
  if (onboardingState.userLoggedIn) {
    if (isLandscape) return <SpinnerView />;
    return (
      <BaseContainer finishedLoading fromPinScreen>
        <SpinnerView />
      </BaseContainer>
    );
  }

  const cards = onboardingState.valuePropositions.map((card) => <ValueProp {...card} key={card.key} />);
  const isLoginAlone = !showRegistrationOption.current;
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
        <PlatformView style={styles.buttons}>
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
