import { files } from "./files";
import { os } from "./os";

const mockDisk = new Map<string, string>();
const mockForeignFiles = new Set<string>();

jest.mock("expo-intent-launcher", () => ({ startActivityAsync: async () => {} }));
jest.mock("expo-sharing", () => ({ shareAsync: async () => {} }));
jest.mock("expo-file-system", () => {
  class Entry {
    uri: string;
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === "string" ? part : part.uri)).join("/");
    }
    get exists() {
      return [...mockDisk.keys()].some((uri) => uri.startsWith(this.uri));
    }
    delete() {
      for (const uri of mockDisk.keys()) if (uri.startsWith(this.uri)) mockDisk.delete(uri);
    }
  }
  class File extends Entry {
    static async downloadFileAsync(url: string, file: File) {
      file.write("half");
      if (url.endsWith("broken")) throw new Error("The connection broke");
      file.write("whole");
    }
    bytes = async () => mockDisk.get(this.uri);
    write(content: string, { append = false } = {}) {
      if (mockForeignFiles.has(this.uri)) throw new Error("Missing 'WRITE' permission");
      mockDisk.set(this.uri, (append ? (mockDisk.get(this.uri) ?? "") : "") + content);
    }
  }
  class Directory extends Entry {
    create() {}
    createFile = (name: string) => new File(this, name);
  }
  const Paths = { cache: new Directory("file:///cache"), document: new Directory("file:///documents") };
  return { File, Directory, Paths };
});

const folder = os === "android" ? "/sdcard/Download" : "/documents";
const disk = () => Object.fromEntries(mockDisk);

beforeEach(() => {
  mockDisk.clear();
  mockForeignFiles.clear();
});

test("a broken download spoils no earlier file and leaves nothing behind", async () => {
  await files.save("kit.pdf", "earlier");
  await expect(files.download("kit.pdf", "https://partners.example/broken")).rejects.toThrow("broke");
  expect(disk()).toEqual({ [`file://${folder}/kit.pdf`]: "earlier" });
  expect(await files.download("kit.pdf", "https://partners.example/kit")).toBe(`${folder}/kit.pdf`);
  expect(disk()).toEqual({ [`file://${folder}/kit.pdf`]: "whole" });
});

test("a name that another app holds in the Downloads gets a number", async () => {
  for (const name of ["tax.2025.pdf", "tax.2025 (1).pdf"]) mockForeignFiles.add(`file:///sdcard/Download/${name}`);
  const name = os === "android" ? "tax.2025 (2).pdf" : "tax.2025.pdf";
  expect(await files.save("tax.2025.pdf", "mine")).toBe(`${folder}/${name}`);
});

test("of the viewed files only the last one stays, in the cache", async () => {
  await files.view("passport.pdf", "first");
  await files.view("will.pdf", "second");
  expect(disk()).toEqual({ "file:///cache/viewed/will.pdf": "second" });
});
