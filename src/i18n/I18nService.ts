import { AppConstants } from "@/config/AppConstants";
import { locale } from "@/platform/locale";
import { setPageLanguage } from "@/platform/pageLanguage";
import { en } from "./en/en";
import { type LocaleTable, Region, type RegionCode } from "./LocaleTable";
import type { TextKey } from "./TextKey";
import { Translator } from "./Translator";

/** Evaluated when someone chooses its language. */
function lateTable(region: RegionCode, load: () => LocaleTable["content"]): LocaleTable {
  let content: LocaleTable["content"] | undefined;
  return {
    region,
    fallback: true,
    get content() {
      content ??= load();
      return content;
    },
  };
}

const localeTables: LocaleTable[] = [
  { region: Region.en, fallback: true, content: en },
  lateTable(Region.us, () => (require("./en_US") as typeof import("./en_US")).enUS),
  lateTable(Region.frca, () => (require("./fr_CA/fr_CA") as typeof import("./fr_CA/fr_CA")).frCA),
  lateTable(Region.ca, () => (require("./ca") as typeof import("./ca")).ca),
];

/** For screen readers, to which "ca" is Catalan. */
const languageTags: Record<RegionCode, string> = {
  [Region.en]: "en",
  [Region.us]: "en-US",
  [Region.ca]: "en-CA",
  [Region.frca]: "fr-CA",
};

class Service {
  readonly translator = new Translator();
  private selectedRegion: RegionCode = Region.us;

  constructor() {
    for (const table of localeTables) this.translator.addLocale(table);
    this.init();
  }

  /** Texts start in neutral English, though the region reported is the United States until one is chosen. */
  init() {
    this.translator.setLocale(Region.en);
  }

  /** At the start of the app texts are in neutral English, which isn't the region reported. */
  isRegionChosen() {
    return this.translator.currentLocale?.region === this.selectedRegion;
  }

  /** Whoever chooses a region rebuilds the localised tables afterwards. */
  setRegionBasedOnCountry(country?: string | null) {
    this.select(this.regionOfCountry(country));
  }

  /** Takes the English name of a language: "French", not "Français". */
  setRegionBasedOnLanguage(language?: string | null) {
    this.select(language === AppConstants.language.french.displayName ? Region.frca : Region.us);
  }

  get(key: TextKey): string {
    if (!key) throw new Error("Failed to retrieve i18n value for null key");
    return this.translator.get(key);
  }

  /** For a text that has to be recognised in a language other than the one shown. */
  getIn(region: RegionCode, key: TextKey) {
    return this.translator.get(
      key,
      localeTables.find((table) => table.region === region),
    );
  }

  getSelectedRegion() {
    return this.selectedRegion;
  }

  getLanguageTag() {
    return languageTags[this.selectedRegion];
  }

  /** The phone's own locale. It never chooses the texts. */
  getRegion() {
    return locale.identifier();
  }

  private regionOfCountry(country?: string | null): RegionCode {
    if (!country) return Region.en;
    if (country === this.get("common.countryCA") || country === this.get("common.countryTW")) return Region.ca;
    return country === this.get("common.countryUS") ? Region.us : Region.en;
  }

  private select(region: RegionCode) {
    this.selectedRegion = region;
    this.translator.setLocale(region);
    setPageLanguage(this.getLanguageTag());
  }
}

export const I18nService = new Service();
