import { useRef } from "react";
import { RegisterApi } from "@/api/RegisterApi";
import { saveAccountChanges } from "@/features/account/accountRecord";
import { addressFields } from "@/i18n/addressFields";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { silent } from "@/screen/notify";
import { useFormFields } from "@/screen/useFormFields";
import { useLoadUntilShown } from "@/screen/useLoadUntilShown";
import { useScreenState } from "@/screen/useScreenState";
import { isVaultMonitoringShown } from "@/services/redirectToMonitoringTabForVault";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { defaultAccountInformation, type UnifiedAccountInfo } from "@/stores/accountRecords";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { VaultStore } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { getCountryCode } from "@/utils/countries";
import { requiredList } from "@/utils/requiredList";
import { type ContactValues, contactSections, type Places } from "./contactSections";

const logTap = buttonTaps(AnalyticsCategories.SideMenu);
const labels = CrashContexts.sideMenu.contactInfoPage;
const noPlaces: Places = { country: "", countries: {}, states: [] };

async function loadPlaces(country: string, known: Places["countries"]): Promise<Places> {
  const [, , , stateField] = addressFields(country);
  const isListMissing = AccountStore.isSupportInternational && !known.Country;
  const [countries, states] = await Promise.all([
    isListMissing ? RegisterApi.getCountryList() : known,
    stateField.isDropDown
      ? RegisterApi.getStateListByCountry(country).then(({ States }) => requiredList(States.Options ?? []))
      : [],
  ]);
  if (isListMissing && !countries.Country) throw new Error("The list of countries is missing");
  return { country, countries, states };
}

/** Tells the rest of the app. */
async function followSave({ before, after }: Record<"before" | "after", UnifiedAccountInfo>) {
  AccountStore.country = after.country;
  if (await isVaultMonitoringShown()) VaultStore.showMonitoringRedirectionPopUp = true;
  await AuthenticationStore.moveUser(
    before._personalAccountInformation.primaryEmail,
    after._personalAccountInformation.primaryEmail,
  );
  await HtgScanStore.moveHtgScanNotifications(before.email, after.email);
}

export function useManageInfoLogic({ navigation, route }: PageProps<"ManageContact">) {
  const sectionName = route.params.section;
  const section = contactSections[sectionName];
  const { state, update, load, runLast } = useScreenState({
    shown: defaultAccountInformation._unifiedAccountInfo,
    places: noPlaces,
  });
  const { shown, places } = state;
  /** Outlives the fields, which an error view takes away. */
  const typed = useRef<ContactValues>({});

  const loadForm = (chosenCountry: string, keepContent = false) =>
    load(
      labels.getCountryOrStateList,
      async (show) => {
        const account = (await AccountStore.accountInfo.get())._unifiedAccountInfo;
        const country = AccountStore.isSupportInternational ? chosenCountry || account.country : "";
        const offered = sectionName === "address" ? await loadPlaces(country, places.countries) : noPlaces;
        show({ shown: account, places: offered });
      },
      { keepContent },
    );
  const initialLoad = () => loadForm(places.country);
  useLoadUntilShown(state, initialLoad);

  const handleValueChange = (name: string, value: string) => {
    typed.current[name] = value;
    const country = name === "country" && getCountryCode(places.countries, value);
    if (!country || country === places.country) return;
    typed.current.state = "";
    update({ places: { ...places, country, states: [] } });
    void loadForm(country, true);
  };

  const fields = section.fields(places);

  const handleSave = async (rows: string[]) => {
    logTap(AnalyticsEvents.manageAccount.contactInfo.saveContactInfo);
    const values = Object.fromEntries(fields.map(({ name }, row) => [name, rows[row]?.trim() ?? ""]));
    const isSaved = await runLast(labels.savePersonalInfo, async () => {
      const records = await saveAccountChanges(labels.savePersonalInfo, (account) =>
        section.write(values, { account, shown, places }),
      );
      await attempt(labels.savePersonalInfo, () => followSave(records), silent);
    });
    if (isSaved) navigation.goBack();
  };

  const form = useFormFields<TextFieldHandle>(handleSave);
  const stored = section.read(shown, places);

  return {
    manageInfoState: state,
    fields,
    values: { ...stored, ...typed.current },
    /** Another country has another form of address. */
    stored: places.country === "" || places.country === shown.country ? stored : {},
    form,
    initialLoad,
    handleValueChange,
  };
}
