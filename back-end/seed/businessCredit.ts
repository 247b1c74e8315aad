/*
 * Seeds the reports of two business credit bureaus, dated back from today, and a fixed list of
 * companies.
 */
import { type Account, addDays, type Day } from "../world";

/** The first bureau rates from 1 to 100, the second in classes from 1 (best) to 5. */
export function seedBureaus(today: Day): Account["bureaus"] {
  // Scores go in oldest first. With six of them the days run from 166 before today (-31 * 6 + 20)
  // to 11 before it, and the last report is 11 days old whatever the length.
  const reports = (scores: number[], firstId: number) =>
    scores.map((score, index) => ({
      id: `${firstId + index}`,
      day: addDays(today, -31 * (scores.length - index) + 20),
      score,
    }));
  return {
    CREDITSAFE: { state: "linked", isMonitored: true, reports: reports([61, 64, 63, 68, 71, 74], 8101) },
    DUNBRADSTREET: { state: "linked", isMonitored: true, reports: reports([3, 3, 2], 8201) },
  };
}

export interface Company {
  id: string;
  name: string;
  address: string;
  city: string;
  state: string;
  zip: string;
  phone: string;
}

/**
 * Three names begin with Quarry and two with Quarry Lane, so only the id tells companies apart for
 * certain.
 */
export const companies: Company[] = [
  {
    id: "C104",
    name: "Quarry Lane Bakery",
    address: "12 Lantern Row",
    city: "Fairport",
    state: "NY",
    zip: "14450",
    phone: "5855550104",
  },
  {
    id: "C105",
    name: "Quarry Auto Finance",
    address: "12 Bank Square",
    city: "Fairport",
    state: "NY",
    zip: "14450",
    phone: "5855550162",
  },
  {
    id: "C106",
    name: "Quarry Lane Books",
    address: "40 Quarry Lane",
    city: "Rochester",
    state: "NY",
    zip: "14604",
    phone: "5855550106",
  },
  {
    id: "C107",
    name: "Harbor Electronics",
    address: "2 Harbor Steps",
    city: "Oswego",
    state: "NY",
    zip: "13126",
    phone: "3155550107",
  },
];
