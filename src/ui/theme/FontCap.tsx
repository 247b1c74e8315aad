import { createContext, type PropsWithChildren, useContext } from "react";
import { AppConstants } from "@/config/AppConstants";

export type FontCapSize = keyof typeof AppConstants.maxFontSizeMultiplier;

export const FontCapContext = createContext<number | undefined>(undefined);

/** Sets how far the texts, fields and buttons in it grow with the system's font size. Elsewhere the cap is `large`. */
export const FontCap = ({ size, children }: PropsWithChildren<{ size: FontCapSize }>) => (
  <FontCapContext value={AppConstants.maxFontSizeMultiplier[size]}>{children}</FontCapContext>
);

/** A text's own `maxFontSizeMultiplier`, where 0 means no limit, else the cap around it. */
export function useFontCap(own?: number | null) {
  const around = useContext(FontCapContext);
  return own ?? around ?? AppConstants.maxFontSizeMultiplier.large;
}
