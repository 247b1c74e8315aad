import { loadAsync } from "expo-font";
import { inBackground } from "@/app/screen/inBackground";
import { iconFonts } from "./iconFonts";

/** An icon font otherwise loads with its first icon, which then appears late. Open Sans is part of a phone's build. */
export const loadFonts = () => inBackground(loadAsync(iconFonts));
