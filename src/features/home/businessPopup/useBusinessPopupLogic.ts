import { useEffect } from "react";
import type { BusinessSearchResult } from "@/api/BusinessApi";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { findOwnBusiness } from "@/services/findOwnBusiness";

/** Searches once. Without a `company` at its end, the search failed or found none. */
export function useBusinessPopupLogic({ selectedCreditType }: { selectedCreditType: string }) {
  const { state, load } = useScreenState<{ company?: BusinessSearchResult }>({});
  const handleInitialLoad = useLatest(() =>
    load(undefined, async (show) => show({ company: await findOwnBusiness(selectedCreditType) })),
  );
  useEffect(() => void handleInitialLoad(), []);
  return { businessPopupState: state };
}
