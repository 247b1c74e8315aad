/*
 * Gathers the Canadian French texts of the app into one object. The groups spread into `pages`
 * lose their module's name, and their own top-level names become the names of pages: `support.ts`,
 * for example, brings both `support` and `educationCenter`. The last four groups keep their
 * module's name and stand beside `pages`.
 */
import { accessibility } from "./accessibility";
import { account } from "./account";
import { alerts } from "./alerts";
import { breach } from "./breach";
import { business } from "./business";
import { common } from "./common";
import { credit } from "./credit";
import { deviceSecurity } from "./deviceSecurity";
import { drawer } from "./drawer";
import { signIn } from "./signIn";
import { signUp } from "./signUp";
import { support } from "./support";
import { transactions } from "./transactions";
import { validation } from "./validation";
import { vault } from "./vault";

/**
 * In `pages` a later spread silently replaces a page of the same name from an earlier one, so page
 * names must differ between the spread modules. Keys such as
 * `accessibility.employee.filterButtonHint` start with the name of a member here.
 */
export const frCA = {
  appName: "MyCorvane",
  pages: {
    ...signIn,
    ...signUp,
    ...account,
    ...support,
    ...vault,
    ...alerts,
    ...breach,
    ...credit,
    ...transactions,
    ...deviceSecurity,
    ...business,
  },
  common,
  validation,
  drawer,
  accessibility,
};
