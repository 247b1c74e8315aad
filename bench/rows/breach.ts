/*
 * Counts the request rounds for the breach overview, and times a search by company name from the
 * tap to its first results.
 */
import { expect } from "../../e2e/app";
import { breachRow, openBreaches, openBreachTab, searchBreaches } from "../../e2e/breachSteps";
import { list, records, screen } from "../row";

screen("ID safety score", { open: openBreaches, content: (page) => page.getByText("total breaches") });

list("Breach search", {
  fill(backEnd, count) {
    // Every name starts with "Company", from "Company 1" on, so the first row can be found by that
    // word for any count.
    const body = records(count, (index) => ({
      breach_ID: index,
      organization: `Company ${index + 1}`,
      date_Of_Breach: "2021-03-04",
    }));
    // The records sit in a `body` field within the response's own body.
    backEnd.answer("getPremiumSearchBreachesByName", { body: { body } });
  },
  async before(page) {
    await openBreaches(page);
    await expect(page.getByText("SAVED SEARCHES", { exact: true })).toBeAttached(); // the last tab to load
    await openBreachTab(page, "Search Breaches");
  },
  open: (page) => searchBreaches(page, "company"),
  firstRow: (page) => breachRow(page, "Company"),
});
