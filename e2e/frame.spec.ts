/*
 * Checks what stays around the pages: the tabs, the header with its back arrow, and the drawer. A
 * test signs in through `app`, moves on with the shared steps, and then compares roles, texts or
 * positions on the page. `entries` finds the drawer's entries, and a count of zero stands for a
 * closed drawer. Where an account has to differ from its usual state, its data is changed through
 * `app.backEnd`.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { button, onShow } from "./controls";
import { askForLogout, createPin, expectFrame, openDrawer, openFromDrawer, selectedTab, signIn, tabs } from "./steps";
import { openWallet, startItem } from "./walletSteps";

/**
 * Both conditions must hold for the same element. getByRole leaves out what is hidden from
 * accessibility, so an entry counts only while it is exposed.
 */
const entries = (page: Page) => page.getByRole("button").and(page.getByTestId("side_menu_entry"));

test("who has no active service finds the services, the settings, the documents and the way out", async ({
  app,
  page,
}) => {
  await app.openSignedIn("zoe", { os: "ios", dark: true });
  await expect(tabs(page)).toHaveText(["Home", "Support"]);
  await expect(entries(page)).toHaveCount(0);
  await openDrawer(page);
  await expect(entries(page)).toHaveText([/^Services/, /^Logout/, /^App Settings/, /^Legal Documents/]);
});

test("a business finds its tools in the drawer, and from each page the way home", async ({ app, page }) => {
  await app.openSignedIn("bruno");
  // Leaving Home first shows that the way back leads to the Dashboard, not to the page the drawer
  // was opened over.
  await page.getByRole("button", { name: "Vault" }).click();
  await openDrawer(page);
  await entries(page).filter({ hasText: "Security Tools" }).click();
  await expect(page.getByRole("heading", { name: "Security Tools" })).toBeVisible();
  await expect(selectedTab(page)).toHaveCount(0);
  await page.getByRole("button", { name: "back" }).click();
  await expect(page.getByRole("heading", { name: "Dashboard" })).toBeVisible();
  await expect(selectedTab(page)).toHaveText("Home");
});

test("behind the clock and battery lies the header's black, also while the drawer is open", async ({ app, page }) => {
  // elementsFromPoint lists from the top layer down, so the first colour that isn't fully
  // transparent is the one seen at that point, 20 pixels below the top edge. With no such colour
  // the result is false.
  const isBlackAt = (x: number) =>
    page.evaluate((x) => {
      const colors = document.elementsFromPoint(x, 20).map((element) => getComputedStyle(element).backgroundColor);
      return colors.find((color) => color !== "rgba(0, 0, 0, 0)") === "rgb(0, 0, 0)";
    }, x);
  await app.openSignedIn("nora", { os: "ios" });
  await expect.poll(() => isBlackAt(40)).toBe(true);
  await openDrawer(page);
  await expect(entries(page).first()).toBeInViewport();
  await expect.poll(() => isBlackAt(40)).toBe(true);
});

test("of two quick taps on a back arrow the second closes no other page and opens no drawer", async ({ app, page }) => {
  const heading = (name: string) => onShow(page.getByRole("heading", { name }));
  const tapArrowTwice = async () => {
    const back = button(page, /^back$/i);
    await back.click({ trial: true }); // waits until it takes taps
    // From within the page, where no busy machine comes between the two.
    await back.evaluate(async (arrow) => {
      // Measured once, so the second tap lands on the same spot, on whatever lies there after the
      // first one.
      const { x, y } = arrow.getBoundingClientRect();
      for (const _tap of [1, 2]) {
        document.elementFromPoint(x + 20, y + 20)?.dispatchEvent(new MouseEvent("click", { bubbles: true }));
        // A timer's turn lets the page handle the first tap before the second comes.
        await new Promise((drawn) => setTimeout(drawn));
      }
    });
  };
  await app.openSignedIn();
  await openWallet(page);
  await startItem(page, "Credit Card");
  // One step back from the item is Select, two would be the Vault. A second tap that counted would
  // therefore fail the next line.
  await tapArrowTwice();
  await expect(heading("Select")).toBeVisible();
  await tapArrowTwice();
  await expect(heading("Vault")).toBeVisible();
  await openFromDrawer(page, "App Settings");
  await tapArrowTwice();
  await expect(heading("Dashboard")).toBeVisible();
  await expect(entries(page)).toHaveCount(0);
});

test("the frame speaks the account's language, also after it was changed elsewhere", async ({ app, page }) => {
  const expectWords = async (title: string, tab: string, entry: string) => {
    await expect(page.getByRole("heading", { name: title })).toBeVisible();
    await expect(tabs(page)).toContainText([tab]);
    await openDrawer(page);
    await expect(entries(page).filter({ hasText: entry })).toBeVisible();
  };
  await app.openSignedIn("maelle");
  await expectWords("Tableau de bord", "Chambre forte", "Déconnexion");

  // The open app isn't told of the new language; it has to take it up after the reload.
  app.backEnd.change("maelle", { language: 1 });
  await page.reload();
  // The keyboard types into whatever has the focus, so the field must have it first.
  await expect(page.locator("input:focus")).toBeVisible();
  await page.keyboard.type("1234");
  await expectFrame(page);
  await expectWords("Dashboard", "Vault", "Logout");
});

test("after a logout, an address with two accounts lets the user choose who signs in by the sensor", async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page);
  await createPin(page);
  await page.getByText("Enable", { exact: true }).click();
  await expectFrame(page);
  await page.getByTestId("dialog").getByRole("button", { name: "Ok" }).click(); // what the scan needs the location for
  // Set after the sign-in, so that it is the logout that meets an address with two partner ids.
  app.backEnd.answer("ValidateIfEmailExist", { body: { SSO: { PartnerId: ["100", "536"] } } });
  await askForLogout(page);
  await expect(page.getByText(/you must first disable Biometrics by choosing Yes/)).toBeVisible();
  await page.getByRole("dialog").getByRole("button", { name: "No" }).click();
  await expect(page.getByTestId("login_button")).toBeVisible();
});

test("a page between the header and the tab bar keeps no room for the notch and the home bar", async ({
  app,
  page,
}) => {
  await app.openSignedIn("nora", { os: "ios" });
  await openFromDrawer(page, "Security Questions");
  const scrolledArea = () =>
    page.getByRole("button", { name: "Save" }).evaluate((button) => {
      // Climbs to the nearest ancestor that scrolls, or to the root element if none does.
      let area: Element = button;
      while (area.parentElement && getComputedStyle(area).overflowY !== "auto") area = area.parentElement;
      const { top, bottom } = area.getBoundingClientRect();
      return [top, bottom].map(Math.round);
    });
  const homeTab = await page.getByRole("button", { name: "Home" }).boundingBox();
  await expect.poll(scrolledArea).toEqual([100, Math.round(homeTab?.y ?? 0)]);
  await expect(page.getByRole("heading", { name: "Security Questions" })).toHaveCount(1);
});
