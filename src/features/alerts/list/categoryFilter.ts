import { MessageConstants } from "@/i18n/MessageConstants";
import type { AlertItem } from "@/stores/AlertStore";

export interface CategoryFilter {
  /** What the sheet offers beside "Cancel". A category once seen stays. */
  options: string[];
  /** Empty: all of them. */
  chosen: string;
}

export const noFilter: CategoryFilter = { options: [], chosen: "" };

export function withCategoriesOf(alerts: AlertItem[], filter: CategoryFilter): CategoryFilter {
  const categories = alerts.map(({ alertCategory }) => alertCategory).filter((name) => typeof name === "string");
  return { ...filter, options: [...new Set([...filter.options, ...categories])] };
}

/** "All" is offered only while a category is chosen. */
export function withChoice(option: string, { options }: CategoryFilter): CategoryFilter {
  const { all } = MessageConstants.Common;
  if (option === all) return { chosen: "", options: options.filter((other) => other !== all) };
  return { chosen: option, options: [...new Set([...options, all])] };
}
