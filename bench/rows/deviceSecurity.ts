/*
 * Counts the request rounds for the latest scan and for the VPN screen, both opened from the
 * drawer, and times the list of past scans, which shares its page with the latest one.
 */
import type { Page } from "@playwright/test";
import { openFromDrawer } from "../../e2e/steps";
import { list, records, screen } from "../row";

const openScans = (page: Page) => openFromDrawer(page, "Handset Threat Guard");

screen("Latest scan", { open: openScans, content: (page) => page.getByText("Passcode Detected") });

list("Past scans", {
  fill(backEnd, count) {
    const scan = () => ({ scanDate: "07/15/2024 09:05:00 PM", mobileScanResultResponse: [] });
    // Answers one scan more than the count, so 21 for 20; all have the same date and no results.
    backEnd.answer("GetMobileScanResult", { body: { mobileScanDetailsResponse: records(count + 1, scan) } });
  },
  open: openScans,
  firstRow: (page) => page.getByText("Scan Date:"),
});

screen("VPN", {
  open: (page) => openFromDrawer(page, "Secure My Network"),
  content: (page) => page.getByText("Private Network is Off"),
});
