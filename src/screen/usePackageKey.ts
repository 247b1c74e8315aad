import { useState } from "react";
import { DashboardStore } from "@/stores/DashboardStore";
import { useChange } from "./useChange";

/** The `navigationKey` of screens that show what the package holds: a change of package closes them. */
export function usePackageKey() {
  const { packageChanges } = DashboardStore;
  const [count, setCount] = useState(packageChanges.count);
  useChange(packageChanges, "count", setCount);
  return `${count}`;
}
