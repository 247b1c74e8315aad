/*
 * Finds the sections of the monitoring page and presses their buttons by position, so the same
 * steps serve in both languages.
 */
import type { Page } from "@playwright/test";
import { button } from "./controls";
import { openTab } from "./steps";

export const openMonitoring = (page: Page) => openTab(page, /^(Vault|Chambre forte)/i);

/** By its English title, in every language. */
export const section = (page: Page, name: string) => page.getByTestId(name);

/**
 * The last button of a section opens it for editing, while the first one starts a new entry. A
 * button added at either end would break these steps.
 */
export const openSection = (page: Page, name: string) => section(page, name).getByRole("button").last().click();

export const startAdding = (page: Page, name: string) => section(page, name).getByRole("button").first().click();

export const save = (page: Page) => button(page, /^(save|enregistrer)$/i).click();
