import type { ParamListBase } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { type ComponentType, type PropsWithChildren, useContext } from "react";
import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { AccountStore } from "@/stores/AccountStore";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { renderHeaderTitle } from "@/ui/headers/HeaderTitle";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { renderHeaderLeft } from "@/ui/headers/renderHeaderLeft";
import { renderScreenHeader } from "@/ui/headers/ScreenHeader";
import { OrientationContext } from "@/ui/theme/OrientationContext";

const centred = { flex: 1, justifyContent: "center", alignItems: "center", padding: 30 } as const;

/** Fills the routes whose feature is still being built. It goes with the last of them, and its two texts with it. */
export function NotAvailableYet({ children }: PropsWithChildren) {
  useLanguage();
  const { scaleFont } = useContext(OrientationContext);
  const isFrench = I18nService.getSelectedRegion() === "fr_CA";
  return (
    <BaseContainer finishedLoading>
      <View screenBackground override viewStyle={centred}>
        <Text
          sectionTitle
          style={{ fontSize: scaleFont(14), textAlign: "center" }}
          maxFontSizeMultiplier={AppConstants.maxFontSizeMultiplier.larger}
        >
          {isFrench ? "Cette section n’est pas encore offerte." : "This part isn’t available yet."}
        </Text>
        {children}
      </View>
    </BaseContainer>
  );
}

/** In place of the bureau's identity check, which lies over the signed-in frame: it can be left only by its own end. */
export function IdentityCheckNotAvailableYet() {
  const end = () => {
    AccountStore.l3Complete.l3Complete = true;
    AccountStore.disclosureDialog.isFirstCall = true;
    AccountStore.l3Complete.l3Complete = false;
  };
  return (
    <NotAvailableYet>
      <Button buttonPrimary title={MessageConstants.Common.continue} onPress={end} />
    </NotAvailableYet>
  );
}

const Stack = createStackNavigator<ParamListBase>();

interface StackProps {
  route: string;
  kind: "tab" | "drawerPage";
  title: () => string;
}

function StackNotAvailableYet({ route, kind, title }: StackProps) {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name={route}
        component={NotAvailableYet}
        options={({ navigation }) =>
          kind === "tab"
            ? { header: (props) => renderScreenHeader(props, title()) }
            : { headerLeft: () => renderHeaderLeft(navigation), headerTitle: () => renderHeaderTitle(title()) }
        }
      />
    </Stack.Navigator>
  );
}

/** The stack of such a feature: the first screen of a tab has the menu button, that of a drawer page leads back home. */
export const stackNotAvailableYet =
  (route: string, kind: StackProps["kind"], title: () => string): ComponentType =>
  () => <StackNotAvailableYet route={route} kind={kind} title={title} />;
