/*
 * Registers a benchmark of the start, whose content is the Home button.
 */
import { screen } from "../row";

screen("Start of a returning user", { content: (page) => page.getByRole("button", { name: "Home" }) });
