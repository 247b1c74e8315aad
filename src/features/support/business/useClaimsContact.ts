import { useLoadUntilShown } from "@/screen/useLoadUntilShown";
import { useScreenState } from "@/screen/useScreenState";
import { findPartner } from "@/services/accountParts";

export interface ClaimsContact {
  partnerName: string;
  phoneNumber: string;
}

/** Whom a business calls after an incident: the partner. */
export function useClaimsContact() {
  const { state, load } = useScreenState<ClaimsContact>({ partnerName: "", phoneNumber: "" });
  const retry = () =>
    load(undefined, async (show) => {
      const partner = await findPartner();
      show({ partnerName: partner?.partnerName ?? "", phoneNumber: partner?.restorationPhoneNumber ?? "" });
    });
  useLoadUntilShown(state, retry);
  return { ...state, retry };
}
