/*
 * Keeps the seat count chosen on the business page and derives the cards and the sheet's options
 * from it. The packages for all counts are prepared together when the response or the language
 * changes, so choosing another count only picks a different prepared list. A choice is checked
 * against the seats in use before it is stored, and a tap on a card opens the details with that
 * card's package.
 */
import { useMemo, useState } from "react";
import type { PackageListResponse } from "@/api/useServicesApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import type { PackageListPageProps } from "./PackageList";
import type { BusinessPackage, LicenseLimitEntry } from "./packageLists";
import { businessPackages, preparedOr } from "./packageLists";

function getLicenseLimitData(response: PackageListResponse): LicenseLimitEntry[] {
  const entries = Object.entries(response.smbLicenseLimits ?? {}).map(([key, value]) => ({ key, value }));
  // One malformed package empties the lists of all counts, but the counts and their labels remain,
  // so the selector still has its options.
  return preparedOr(
    () => entries.map((entry) => ({ ...entry, packageList: businessPackages(response, entry.key) })),
    entries.map((entry) => ({ ...entry, packageList: [] })),
  );
}

/**
 * The number is how many seats the choice falls short by, and it picks the singular or plural
 * noun.
 */
function tooFewSeatsText(missing: number) {
  const { preLimitErrorMessage, postLimitErrorMessage } = MessageConstants.manageAccount.service;
  const { employee, employees } = MessageConstants.handsetThreatBoard;
  return `${preLimitErrorMessage} ${missing} ${missing > 1 ? employees : employee}${postLimitErrorMessage}`;
}

export function useBusinessPackageLogic({ navigation, response }: PackageListPageProps, cancelIndex: number) {
  const language = useLanguage();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a package's action is known by its text
  const entries = useMemo(() => getLicenseLimitData(response), [response, language]);
  // Undefined until a count is accepted, which leaves the account's own count on show.
  const [chosenSeats, setChosenSeats] = useState<string>();
  const [showActionSheet, setShowActionSheet] = useState(false);

  const held = entries.find(({ key }) => key === response.LicenseLimit);
  const chosen = entries.find(({ key }) => key === chosenSeats);
  const shown = chosen ?? held;
  // Only an accepted choice is left out of the options. The account's own count is listed until it
  // is chosen itself.
  const labels = entries.map(({ value }) => value).filter((label) => label !== chosen?.value);
  const licenseLimitArr = [MessageConstants.Common.cancel, ...labels];

  const setLicenseLimitValue = (index: number) => {
    setShowActionSheet(false);
    // Looked up by label, since leaving one out shifts the indexes away from those of `entries`.
    // If two counts share a label, the later one is taken.
    const entry = entries.findLast(({ value }) => value === licenseLimitArr[index]);
    if (index === cancelIndex || !entry) return;
    // With 10 seats in use, choosing 9 gives 1 and is refused, while 10 gives 0 and is accepted. A
    // missing number in use counts as none.
    const missing = Number(response.ActiveAndPendingLicenseLimit ?? 0) - Number(entry.key);
    if (missing > 0) showAlertWithoutTitle(tooFewSeatsText(missing));
    else setChosenSeats(entry.key);
  };

  const handlePackageTap = (item: BusinessPackage) => {
    // The account's own package at another number of seats has to be bought like any other.
    const isKept = item.ActionButtonText === MessageConstants.manageAccount.service.keepPackage;
    navigation.navigate("PackageDetails", {
      packageInfo: isKept ? { ...item, IsActive: false } : item,
      purchaseDone: false,
      isPurchaseFlow: item.isPurchaseFlow,
      partnerId: item.PartnerId,
    });
  };

  // isVSKPackage looks at the account's own count and not the chosen one, so the selector can't
  // vanish because of a choice made with it.
  return {
    showActionSheet,
    isVSKPackage: !!held?.packageList.some(({ IsVSK }) => IsVSK),
    licenseLimitArr,
    selectedLicenseLimit: shown?.value ?? "",
    currentDisplayPackageData: shown?.packageList ?? [],
    showLicenseLimitSelection: () => setShowActionSheet(true),
    setLicenseLimitValue,
    handlePackageTap,
  };
}
