/*
 * Draws one page of UI parts in an app of its own, picked by the `page` parameter of the address.
 * The page is looked up once, while the module loads. Then come the fakes, the fonts and the
 * colour mode, and last the root component, which wraps the page in the providers of safe area,
 * orientation and theme.
 */
import "react-native-gesture-handler";
import { registerRootComponent } from "expo";
import type { ComponentType } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { appearance } from "@/platform/appearance";
import { loadFakes } from "@/platform/scripting/loadFakes";
import { ThemeStore } from "@/stores/ThemeStore";
import { loadFonts } from "@/ui/theme/loadFonts";
import { OrientationProvider } from "@/ui/theme/OrientationContext";
import { ThemeProvider } from "@/ui/theme/ThemeContext";
import { CardsPage } from "./CardsPage";
import { ChartsPage, GaugesPage } from "./ChartsPage";
import { DialogsPage } from "./DialogsPage";
import { FieldsPage } from "./FieldsPage";
import { FormPage } from "./FormPage";
import { HeadersPage } from "./HeadersPage";
import { IconsPage } from "./IconsPage";
import { ListPage } from "./ListPage";
import { RowsPage } from "./RowsPage";
import { TabsPage } from "./TabsPage";
import { TextsPage } from "./TextsPage";
import { ViewsPage } from "./ViewsPage";

/** Each shows a part of the kit in all its states: `/?page=fields&os=ios`. The last two are there to be measured. */
const pages: Record<string, ComponentType> = {
  texts: TextsPage,
  icons: IconsPage,
  fields: FieldsPage,
  dialogs: DialogsPage,
  headers: HeadersPage,
  views: ViewsPage,
  tabs: TabsPage,
  rows: RowsPage,
  cards: CardsPage,
  charts: ChartsPage,
  gauges: GaugesPage,
  list: ListPage,
  form: FormPage,
};
/**
 * A missing or unknown name, such as `?page=foo`, falls back to the texts.
 */
const Page = pages[new URLSearchParams(location.search).get("page") ?? ""] ?? TextsPage;

loadFakes();
loadFonts();
// Set before the root is registered, so that the first drawing has the right colours. Without a
// scheme from the platform it is light.
ThemeStore.currentMode = appearance.colorScheme() ?? "light";

registerRootComponent(() => (
  <SafeAreaProvider>
    <OrientationProvider>
      <ThemeProvider>
        <Page />
      </ThemeProvider>
    </OrientationProvider>
  </SafeAreaProvider>
));
