import { OpenSans_300Light_Italic } from "@expo-google-fonts/open-sans/300Light_Italic";
import { OpenSans_400Regular } from "@expo-google-fonts/open-sans/400Regular";
import { OpenSans_500Medium } from "@expo-google-fonts/open-sans/500Medium";
import { OpenSans_600SemiBold } from "@expo-google-fonts/open-sans/600SemiBold";
import { OpenSans_700Bold } from "@expo-google-fonts/open-sans/700Bold";
import { OpenSans_800ExtraBold } from "@expo-google-fonts/open-sans/800ExtraBold";
import { Fonts } from "./fonts";

const faces = {
  [Fonts.OpenSansRegular]: OpenSans_400Regular,
  [Fonts.OpenSansMedium]: OpenSans_500Medium,
  [Fonts.OpenSansSemiBold]: OpenSans_600SemiBold,
  [Fonts.OpenSansBold]: OpenSans_700Bold,
  [Fonts.OpenSansExtraBold]: OpenSans_800ExtraBold,
  [Fonts.OpenSansLightItalic]: OpenSans_300Light_Italic,
};

/** Else the browser slants the letters a second time. */
const styleOf = (name: string) => (name === Fonts.OpenSansLightItalic ? "italic" : "normal");

/** A text waits unseen for its face, which the browser fetches then, so that it doesn't jump when the face arrives. */
export function loadFonts() {
  const rules = Object.entries(faces).map(
    ([name, address]) =>
      `@font-face{font-family:"${name}";src:url("${address}");font-display:block;font-style:${styleOf(name)}}`,
  );
  document.head.append(Object.assign(document.createElement("style"), { textContent: rules.join("") }));
}
