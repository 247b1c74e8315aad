import { useState } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { CreditStore } from "@/stores/CreditStore";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage, noHeader, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { BusinessCreditLandingPage } from "./BusinessCreditLandingPage";
import { BusinessCreditTabPage } from "./BusinessCreditTabPage";
import { MyBusinessNavFlow } from "./myBusiness/MyBusinessNavFlow";
import { ViewCreditReport } from "./report/ViewCreditReport";

export type BusinessCreditRoutes = {
  BusinessCreditLanding: undefined;
  /** `creditType`: the bureau that was chosen, one of `AppConstants.Dashboard`. */
  BusinessCreditTabPage: { creditType: string } | undefined;
  ViewCreditReport: { reportId: string; creditType?: string };
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends BusinessCreditRoutes {}
  }
}

/** The business edition's Credit tab. Who has both bureaus when it is first opened begins by choosing one. */
export function BusinessCreditStack() {
  useLanguage();
  const [choosesBureau] = useState(CreditStore.isCreditSelectPresent);
  const { credit } = MessageConstants.Credit;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      {choosesBureau && (
        <Stack.Screen
          name="BusinessCreditLanding"
          component={BusinessCreditLandingPage}
          options={firstTabPage(credit)}
        />
      )}
      <Stack.Screen
        name="BusinessCreditTabPage"
        component={BusinessCreditTabPage}
        options={choosesBureau ? titled(credit) : firstTabPage(credit)}
      />
      <Stack.Screen name="ViewCreditReport" component={ViewCreditReport} options={titled(credit)} />
      <Stack.Screen name="MyBusiness" component={MyBusinessNavFlow} options={noHeader} />
    </Stack.Navigator>
  );
}
