import type { ParamListBase } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import { MessageConstants } from "@/i18n/MessageConstants";
import { renderHeaderTitle } from "@/ui/headers/HeaderTitle";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { LoginEmailPage } from "./LoginEmailPage";
import { CreatePinPage } from "./pin/CreatePinPage";
import { SSODetailsPage } from "./sso/SSODetailsPage";

const Stack = createStackNavigator<ParamListBase>();

const titled = (title: () => string, more?: StackNavigationOptions) => () => ({
  headerTitle: () => renderHeaderTitle(title()),
  ...more,
});

/** Every screen between "Login" on the landing page and the PIN. */
export function LoginFlow() {
  return (
    <Stack.Navigator initialRouteName="LoginEmail" screenOptions={navigationHeader}>
      <Stack.Screen name="LoginEmail" component={LoginEmailPage} options={titled(() => MessageConstants.Login.title)} />
      <Stack.Screen name="SSOPage" component={SSODetailsPage} options={{ title: "" }} />
      <Stack.Screen name="CreatePin" component={CreatePinPage} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
