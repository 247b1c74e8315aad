import { Linking } from "react-native";

export interface Links {
  canOpen(url: string): Promise<boolean>;
  /** Fails when no app opens the address. */
  open(url: string): Promise<void>;
  /** The system's settings of this app. */
  openSettings(): Promise<void>;
}

export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: (url) => Linking.openURL(url),
  openSettings: () => Linking.openSettings(),
};
