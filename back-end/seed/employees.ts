/*
 * Turns a small table into employee records whose ids, phones and member ids count up from the row
 * position. Moving a row changes them, and seedScans relies on the first three.
 */
import type { Employee } from "../world";

type Row = [firstName: string, lastName: string, status: Employee["status"]];
const rows: Row[] = [
  ["Ada", "Miller", "Active"],
  ["Ben", "Oven", "Active"],
  ["Cleo", "Yeast", "Active"],
  ["Dov", "Sourdough", "Pending"],
  ["Etta", "Crumb", "Incomplete"],
  ["Finn", "Baker", "Cancelled"],
];

export const seedEmployees = (): Employee[] =>
  rows.map(([firstName, lastName, status], index) => ({
    id: `${501 + index}`,
    firstName,
    lastName,
    email: `${firstName.toLowerCase()}@quarrylane.example`,
    phone: `585555017${index}`,
    status,
    memberId: `${70200001 + index}`,
  }));

export const takesSeat = ({ status }: Employee) => status !== "Cancelled" && status !== "Incomplete";
