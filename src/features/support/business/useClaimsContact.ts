import { useEffect } from "react";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";

export interface ClaimsContact {
  partnerName: string;
  phoneNumber: string;
}

/** Whom a business calls after an incident: the stored partner. */
export function useClaimsContact() {
  const { state, load } = useScreenState<ClaimsContact>({ partnerName: "", phoneNumber: "" });
  const initialLoad = useLatest(() =>
    load(undefined, async (show) => {
      const partner = await AccountStore.partnerDetails.get();
      show({ partnerName: partner?.partnerName ?? "", phoneNumber: partner?.restorationPhoneNumber ?? "" });
    }),
  );
  useEffect(() => void initialLoad(), []);
  return state;
}
