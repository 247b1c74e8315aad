import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { AccountStore } from "@/stores/AccountStore";

/**
 * Starts a section's add, once, if the user came from its step of the get-started list. Checks at each gain of focus,
 * and answers the check for the end of a load. An add that needs the section's data waits until `isReady`.
 */
export function useGetStartedRedirect(vaultIndex: number, onAdd: () => void, isReady = () => true) {
  const redirectForGetStarted = useLatest(() => {
    if (!AccountStore.isFromGetStarted || AccountStore.vaultIndexScreenForGetStarted !== vaultIndex) return;
    if (!isReady()) return;
    AccountStore.isFromGetStarted = false;
    onAdd();
  });
  useFocus(redirectForGetStarted);
  return redirectForGetStarted;
}
