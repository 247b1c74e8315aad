import type { NavigatorScreenParams } from "@react-navigation/native";
import type { BusinessSearchResult } from "@/api/BusinessApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { AccountInformation } from "@/stores/accountRecords";
import type { BusinessProfile } from "@/stores/BusinessStore";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { AddBusinessPage } from "./AddBusinessPage";
import { ConnectBusinessPage } from "./ConnectBusinessPage";
import { ContactInfoBusinessPage } from "./ContactInfoBusinessPage";
import { NameAddressBusinessPage } from "./NameAddressBusinessPage";
import { ReviewBusinessPage } from "./ReviewBusinessPage";
import { SearchMyBusinessPage } from "./SearchMyBusinessPage";

type MyBusinessRoutes = {
  /** One of `AppConstants.Dashboard`. */
  AddBusiness: { selectedCreditType: string };
  SearchBusiness: {
    /** Missing after a search that failed. */
    searchedCompanyArray?: BusinessSearchResult[];
    selectedCreditType: string;
    searchedName: string;
    searchedCity: string;
    searchedState: string;
  };
  NameAddress: { selectedCreditType: string };
  ContactInfoBusiness: {
    selectedCreditType: string;
    /** What the first step has taken. */
    nameAndAddress: Partial<BusinessProfile>;
    personalInfo?: AccountInformation;
  };
  ReviewBusiness: { selectedCreditType: string; profile: BusinessProfile };
  ConnectBusiness: { selectedCreditType: string };
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends MyBusinessRoutes {
      MyBusiness: NavigatorScreenParams<MyBusinessRoutes> | undefined;
    }
  }
}

/** Ties the subscriber's business to a bureau. The Home tab and the Credit tab each mount it. */
export function MyBusinessNavFlow() {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Group screenOptions={titled(MessageConstants.businessCredit.addBusiness)}>
        <Stack.Screen name="AddBusiness" component={AddBusinessPage} />
        <Stack.Screen name="SearchBusiness" component={SearchMyBusinessPage} />
        <Stack.Screen name="NameAddress" component={NameAddressBusinessPage} />
        <Stack.Screen name="ContactInfoBusiness" component={ContactInfoBusinessPage} />
        <Stack.Screen name="ReviewBusiness" component={ReviewBusinessPage} />
      </Stack.Group>
      <Stack.Screen name="ConnectBusiness" component={ConnectBusinessPage} />
    </Stack.Navigator>
  );
}
