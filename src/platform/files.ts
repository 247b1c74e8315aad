import { Directory, File, Paths } from "expo-file-system";
import { startActivityAsync } from "expo-intent-launcher";
import { shareAsync } from "expo-sharing";
import { os } from "./os";

export interface Files {
  /**
   * Saves where the user finds it: the phone's Downloads (Android), the app's documents (iOS). Answers the path.
   * The name must not be a path. A file of the same name is replaced.
   */
  save(name: string, base64: string): Promise<string>;
  /** The same with the content of an address. */
  download(name: string, url: string): Promise<string>;
  /** Shows the content in a viewer that the user chooses. */
  view(name: string, base64: string): Promise<void>;
}

/** On Android only a file that exists counts as writable outside the app's own directories. */
const target = (name: string) =>
  os === "android" ? new Directory("file:///sdcard/Download").createFile(name, null) : new File(Paths.document, name);

const pathOf = ({ uri }: File) => decodeURIComponent(uri.replace(/^file:\/\//, ""));

export const files: Files = {
  async save(name, base64) {
    const file = target(name);
    file.write(base64, { encoding: "base64" });
    return pathOf(file);
  },

  async download(name, url) {
    return pathOf(await File.downloadFileAsync(url, target(name), { idempotent: true }));
  },

  async view(name, base64) {
    const file = new File(Paths.document, name);
    file.write(base64, { encoding: "base64" });
    if (os === "ios") await shareAsync(file.uri);
    else {
      const mayRead = 1;
      await startActivityAsync("android.intent.action.VIEW", { data: file.contentUri, flags: mayRead });
    }
  },
};
