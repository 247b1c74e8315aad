import { useState } from "react";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { CreditStore } from "@/stores/CreditStore";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage, noHeader, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { MyBusinessNavFlow } from "./myBusiness/MyBusinessNavFlow";

export type BusinessCreditRoutes = {
  BusinessCreditLanding: undefined;
  BusinessCreditTabPage: undefined;
  ViewCreditReport: undefined;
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
        <Stack.Screen name="BusinessCreditLanding" component={NotAvailableYet} options={firstTabPage(credit)} />
      )}
      <Stack.Screen
        name="BusinessCreditTabPage"
        component={NotAvailableYet}
        options={choosesBureau ? titled(credit) : firstTabPage(credit)}
      />
      <Stack.Screen name="ViewCreditReport" component={NotAvailableYet} options={titled(credit)} />
      <Stack.Screen name="MyBusiness" component={MyBusinessNavFlow} options={noHeader} />
    </Stack.Navigator>
  );
}
