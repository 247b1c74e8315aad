import { requiredList } from "@/utils/requiredList";
import type { PasswordRecord } from "./SecurePasswordApi";

const nameOf = (record: PasswordRecord) => (record.websiteName ?? "").toUpperCase();

/** By code units: the order is the same in every language. */
const sortedByName = (records: PasswordRecord[]) =>
  records
    .map((record) => ({ record, name: nameOf(record) }))
    .sort((one, other) => Number(one.name > other.name) - Number(one.name < other.name))
    .map(({ record }) => record);

/** The favourites, then the others. The back end tells of a failure in the first record. */
export function sortAndFormArray(answer: PasswordRecord[]) {
  if (requiredList(answer)[0]?.hasError) return [];
  const sorted = sortedByName(answer);
  return [...sorted.filter(({ favorite }) => favorite), ...sorted.filter(({ favorite }) => !favorite)];
}

export function passwordsNamed(text: string, records: PasswordRecord[]) {
  const wanted = text.toUpperCase();
  return records.filter((record) => nameOf(record).includes(wanted));
}
