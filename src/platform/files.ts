import { Directory, File, Paths } from "expo-file-system";
import { startActivityAsync } from "expo-intent-launcher";
import { shareAsync } from "expo-sharing";
import { os } from "./os";

export interface Files {
  /**
   * Saves where the user finds it: the phone's Downloads (Android), the app's folder in Files (iOS). Answers the path.
   * The name must not be a path. A file of the same name is replaced; where Android forbids that, the name gets a number.
   */
  save(name: string, base64: string): Promise<string>;
  /** The same with the content of an address. */
  download(name: string, url: string): Promise<string>;
  /**
   * Shows the content in a viewer that the user chooses. On iOS other apps can only be given it: PDF, Office files and
   * pictures stay in the app, and the answer is their address for a web view.
   */
  view(name: string, base64: string): Promise<string | undefined>;
  /** Shows a file in a viewer, by the path that its saving answered. */
  viewSaved(path: string): Promise<void>;
  /** Deletes the copy that a viewer was given. */
  clearViewed(): Promise<void>;
}

const highestNumber = 20;
const numbered = (name: string, number: number) => name.replace(/(\.[^.]*)?$/, ` (${number})$1`);

/** Since Android 11 a file in the Downloads is closed to all but the installation that made it. */
function fileInDownloads(name: string, number = 0): File {
  try {
    // Outside the app's own directories only a file that exists counts as writable.
    const file = new Directory("file:///sdcard/Download").createFile(number ? numbered(name, number) : name, null);
    file.write("", { append: true });
    return file;
  } catch (error) {
    if (number === highestNumber) throw error;
    return fileInDownloads(name, number + 1);
  }
}

/** The library leaves brackets and the like as they are, which are none of an address. */
const fileIn = ({ uri }: Directory, name: string) => new File(`${uri}/${encodeURIComponent(name)}`);

const target = (name: string) => (os === "android" ? fileInDownloads(name) : fileIn(Paths.document, name));

const pathOf = ({ uri }: File) => decodeURIComponent(uri.replace(/^file:\/\//, ""));

/** The cache is in no backup and closed to other apps. */
const viewedFiles = () => new Directory(Paths.cache, "viewed");

function deleteViewed() {
  const directory = viewedFiles();
  if (directory.exists) directory.delete();
}

/** Only the file that was viewed last stays. */
function fileToView(name: string) {
  deleteViewed();
  const directory = viewedFiles();
  directory.create();
  return fileIn(directory, name);
}

const shownByWebView = /\.(pdf|docx?|xlsx?|pptx?|png|jpe?g|gif|bmp|tiff?|heic|webp)$/i;

async function handToViewer(file: File) {
  const mayRead = 1;
  if (os === "ios") await shareAsync(file.uri);
  else await startActivityAsync("android.intent.action.VIEW", { data: file.contentUri, flags: mayRead });
}

let downloadCount = 0;

export const files: Files = {
  async save(name, base64) {
    const file = target(name);
    file.write(base64, { encoding: "base64" });
    return pathOf(file);
  },

  /** By way of the cache: a transfer that breaks leaves no half of a file, and spoils no earlier one. */
  async download(name, url) {
    const arriving = new File(Paths.cache, `download-${++downloadCount}`);
    try {
      await File.downloadFileAsync(url, arriving, { idempotent: true });
      const content = await arriving.bytes();
      const file = target(name);
      file.write(content);
      return pathOf(file);
    } finally {
      if (arriving.exists) arriving.delete();
    }
  },

  async view(name, base64) {
    const file = fileToView(name);
    file.write(base64, { encoding: "base64" });
    if (os === "ios" && shownByWebView.test(name)) return file.uri;
    await handToViewer(file);
  },

  /** Android hands other apps only files from the app's own directories. */
  async viewSaved(path) {
    const saved = new File(`file://${path.split("/").map(encodeURIComponent).join("/")}`);
    const content = await saved.bytes();
    const file = fileToView(path.slice(path.lastIndexOf("/") + 1));
    file.write(content);
    await handToViewer(file);
  },

  clearViewed: async () => deleteViewed(),
};
