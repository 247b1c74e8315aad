import { makeObservable, observable } from "mobx";
import { DefaultTheme } from "@/tables/palettes";
import { PersistedValue } from "./PersistedValue";

class Store {
  /** The last mode that the system changed to. It never decides what is shown. */
  readonly mode = new PersistedValue("theme:mode", "light");
  readonly isUserSelectedTheme = new PersistedValue("theme:userSelected", "");
  readonly theme = new PersistedValue("theme:currentTheme", DefaultTheme);
  /** The mode in effect, for code that draws outside the component tree. */
  currentMode = "";

  constructor() {
    makeObservable(this, { currentMode: observable });
  }

  async getMode() {
    this.currentMode = await this.mode.get();
    return this.currentMode;
  }

  async clear() {
    await this.mode.set("light");
    await this.isUserSelectedTheme.clear();
    await this.theme.set(DefaultTheme);
  }
}

export const ThemeStore = new Store();
