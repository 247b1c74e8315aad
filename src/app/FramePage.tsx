import { useIsFocused } from "@react-navigation/native";
import type { PropsWithChildren } from "react";
import { TabPage } from "@/ui/views/TabPage";
import { useAccountRefresh } from "./useAccountRefresh";

/** A tab or a page of the drawer: it stays open while another one is shown. */
export function FramePage({ children }: PropsWithChildren) {
  useAccountRefresh();
  return <TabPage isShown={useIsFocused()}>{children}</TabPage>;
}
