import type { Page } from "@playwright/test";
import type { BackEnd } from "../back-end/server";
import { openTab } from "./steps";

/** Gives Nora a document of each name, in front of her own files. */
export function addDocuments(backEnd: BackEnd, names: string[]) {
  const { files } = backEnd.account("nora");
  const at = "2024-03-15T10:30:00";
  files.unshift(...names.map((name) => ({ id: name, name, kind: "Document" as const, at, content: "bm90ZXM=" })));
}

export async function openVaultSection(page: Page, section: string | RegExp) {
  await openTab(page, /^(Vault|Chambre forte)$/i);
  await page.getByRole("tab", { name: section }).click();
}

/** The sections that aren't shown stay open beside the one that is. */
export const shownSection = (page: Page) => page.locator(":not([inert] *)");
