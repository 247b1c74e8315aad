import { View as PlatformView } from "react-native";
import { BusinessButton } from "@/features/businessCredit/BusinessButton";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { useStyles } from "@/ui/theme/useStyles";
import { ListRow } from "@/ui/views/ListRow";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { MyBusinessPage } from "./MyBusinessPage";
import { myBusinessStyle } from "./myBusinessStyle";
import { useSearchMyBusinessLogic } from "./useSearchMyBusinessLogic";

/** The companies that the search has found, ten at most. */
export function SearchMyBusinessPage(props: PageProps<"SearchBusiness">) {
  const styles = useStyles(myBusinessStyle);
  const {
    searchMyBusinessState: state,
    handleAddBusiness,
    addBusiness,
    handleContinueButton,
  } = useSearchMyBusinessLogic(props);
  const { searchedCompanyArray: companies, searchedName, searchedCity, searchedState } = props.route.params;
  const { myBusiness, businessCredit, Common } = MessageConstants;
  const texts = myBusiness.searchBusiness;
  return (
    <MyBusinessPage processing={state.processing} buttonTitle={texts.continueButton} onContinue={handleContinueButton}>
      <PlatformView style={styles.searched}>
        {/* Without the button, which a screen reader couldn't reach inside it. */}
        <PlatformView accessible style={styles.half}>
          <Text bold style={styles.body}>
            {texts.businessName}
          </Text>
          <Text style={styles.body}>{`${searchedName}\n${searchedCity},${searchedState}`}</Text>
        </PlatformView>
        <PlatformView style={styles.half}>
          <BusinessButton outline title={texts.backButton} onPress={() => props.navigation.goBack()} />
        </PlatformView>
      </PlatformView>
      <ListViewItemSeparator />
      <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
        {companies ? `${texts.title} ${companies.length} ${myBusiness.matchesFound}` : Common.error}
      </Text>
      {companies && <Text style={styles.paragraph}>{texts.instructionText}</Text>}
      {companies?.map((company) => (
        <ListRow
          key={company.Id}
          title={company.Name}
          subtitle={company.Address}
          control={<BusinessButton rounded title={Common.add} onPress={() => handleAddBusiness(company)} />}
        />
      ))}
      <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
        {texts.bottomTitle}
      </Text>
      <Text style={styles.body}>{texts.bottomInstructionText}</Text>
      <AlertDialog
        isVisible={state.businessSelectedOnTap !== undefined}
        title={businessCredit.addBusiness}
        message={businessCredit.addBusinessConfirmation}
        leftButtonText={Common.no}
        leftButtonAction={() => handleAddBusiness()}
        rightButtonText={Common.yes}
        rightButtonAction={addBusiness}
      />
    </MyBusinessPage>
  );
}
