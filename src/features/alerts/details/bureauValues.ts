import dayjs from "dayjs";
import { MessageConstants } from "@/i18n/MessageConstants";
import { readDate } from "@/utils/dates";
import type { AlertDetailRow } from "./alertDetailRows";

// A bureau's record was XML: its element names carry a prefix, and a nil element is an object with a mark.

export const notAvailable = "N/A";

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === "object" && value !== null;

export const isNil = (element: unknown) => isObject(element) && "xsi:nil" in element;

/** Null counts as missing. */
export const memberOf = (element: unknown, name: string) =>
  isObject(element) ? (element[name] ?? undefined) : undefined;

export const childOf = (element: unknown, name: string) => memberOf(element, `d3p1:${name}`);

export const hasChild = (element: unknown, name: string) => childOf(element, name) !== undefined;

export function getData(element: unknown, name: string) {
  const child = childOf(element, name);
  return isNil(element) || child === undefined || isObject(child) ? notAvailable : `${child}`;
}

const isoDate = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d)(:\d\d)?(?:[.,]\d+)?)?(?:(Z)|([+-]\d\d):?(\d\d)?)?$/;

/** A day stays that day in every time zone. The time shows only where the text has an offset to the west. */
export function getDate(value: unknown) {
  const [text = "", day = "", time, seconds = ":00", utc = "", hours, minutes = "00"] =
    (typeof value === "string" && isoDate.exec(value.trim())) || [];
  const { dateFormate, dateTimeFormate } = MessageConstants.Alerts;
  const date = readDate(day, "YYYY-MM-DD");
  if (!date.isValid()) return notAvailable;
  if (!time) return date.format(dateFormate);
  // In the one form that every engine reads.
  const moment = dayjs(`${day}T${time}${seconds}${hours ? `${hours}:${minutes}` : utc}`);
  return moment.isValid() ? moment.format(text.includes("-", 8) ? dateTimeFormate : dateFormate) : notAvailable;
}

export function getAddressData(element: unknown, rows: AlertDetailRow[]) {
  const { address, address2, city, zip, state } = MessageConstants.Alerts;
  const add = (key: string, name: string) => rows.push({ key, value: getData(element, name) });
  add(address, "StreetAddressLineOne");
  if (element === undefined || element === null || isNil(element)) return rows;
  const lineTwo = childOf(element, "StreetAddressLineTwo") ?? "";
  if (lineTwo !== "" && !isNil(lineTwo)) add(address2, "StreetAddressLineTwo");
  add(city, "City");
  add(zip, "Zip");
  add(state, "State");
  return rows;
}

export function getPhoneData(element: unknown, rows: AlertDetailRow[]) {
  const parts = [getData(element, "AreaCode"), getData(element, "Number")];
  const phone = parts.filter((part) => part && part !== notAvailable).join("-");
  rows.push({ key: MessageConstants.Alerts.phone, value: phone || notAvailable });
  return rows;
}

/** The longer the number, the more of it shows. */
export function maskAcctNum(text: string) {
  const { length } = text;
  const first = length >= 13 ? 4 : 0;
  const last = length >= 8 ? 4 : length >= 5 ? 2 : 1;
  return text.slice(0, first) + text.slice(-last).padStart(length - first, "*");
}
