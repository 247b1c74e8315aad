import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { ChangePasswordPage } from "./ChangePasswordPage";

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Names both the stack and its one page. */
      AccountPassword: { isLoginFlow: false } | undefined;
    }
  }
}

export function AccountPasswordStack() {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="AccountPassword"
        component={ChangePasswordPage}
        initialParams={{ isLoginFlow: false }}
        options={firstDrawerPage(MessageConstants.drawer.accountPassword)}
      />
    </Stack.Navigator>
  );
}
