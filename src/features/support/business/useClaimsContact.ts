import { useEffect } from "react";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { findPartner } from "@/services/accountParts";

export interface ClaimsContact {
  partnerName: string;
  phoneNumber: string;
}

/** Whom a business calls after an incident: the partner. */
export function useClaimsContact() {
  const { state, load } = useScreenState<ClaimsContact>({ partnerName: "", phoneNumber: "" });
  const initialLoad = useLatest(() =>
    load(undefined, async (show) => {
      const partner = await findPartner();
      show({ partnerName: partner?.partnerName ?? "", phoneNumber: partner?.restorationPhoneNumber ?? "" });
    }),
  );
  useEffect(() => void initialLoad(), []);
  return { ...state, retry: initialLoad };
}
