/*
 * Collects one line per finished test, made of its title and its "figure" annotations, and prints
 * the lines in sorted order at the end of the run.
 */
import type { Reporter, TestCase, TestResult } from "@playwright/test/reporter";

/** Prints what each row has reported, once all have run. */
export default class Table implements Reporter {
  private readonly lines: string[] = [];

  onTestEnd({ title }: TestCase, { annotations, status }: TestResult) {
    const figures = annotations.filter(({ type }) => type === "figure").map(({ description }) => description);
    // Titles are padded to 36 characters to align the figures; a test that did not pass shows
    // FAILED even if it had already reported some.
    this.lines.push(`${title.padEnd(36)} ${status === "passed" ? figures.join("; ") : "FAILED"}`);
  }

  onEnd() {
    console.log(`\n${this.lines.sort().join("\n")}`);
  }
}
