import type { NavigatorScreenParams } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { SecurityQuestionPage } from "./SecurityQuestionPage";

type SecurityQuestionRoutes = {
  /** The root stack, the home stack and sign-up have this page too. */
  SecurityQuestion:
    | {
        /** There is no account yet that the answers could be saved to. */
        isFromRegistration?: boolean;
        isTitleInHeader?: boolean;
        /** The page was opened in the middle of something, which goes on once the answers are saved. */
        performNextStep?: () => unknown;
      }
    | undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends SecurityQuestionRoutes {
      SecurityQuestions: NavigatorScreenParams<SecurityQuestionRoutes> | undefined;
    }
  }
}

export function SecurityQuestionStack() {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="SecurityQuestion"
        initialParams={{ isTitleInHeader: true }}
        component={SecurityQuestionPage}
        options={firstDrawerPage(MessageConstants.drawer.securityQuestions)}
      />
    </Stack.Navigator>
  );
}
