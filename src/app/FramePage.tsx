import { useIsFocused } from "@react-navigation/native";
import type { PropsWithChildren } from "react";
import { TabPage } from "@/ui/views/TabPage";
import { useServicesRefresh } from "./useServicesRefresh";

/** A tab or a page of the drawer: it stays open while another one is shown. */
export function FramePage({ children }: PropsWithChildren) {
  useServicesRefresh();
  return <TabPage isShown={useIsFocused()}>{children}</TabPage>;
}
