import { useIsFocused } from "@react-navigation/native";
import type { PropsWithChildren } from "react";
import { TabPage } from "@/ui/views/TabPage";

/** A tab or a page of the drawer: it stays open while another one is shown. */
export const FramePage = ({ children }: PropsWithChildren) => <TabPage isShown={useIsFocused()}>{children}</TabPage>;
