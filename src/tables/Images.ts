import { brandLogos } from "./images/brandLogos";
import { creditImages } from "./images/creditImages";
import { drawn, picture } from "./images/picture";
import { vaultImages } from "./images/vaultImages";

/**
 * The app's own pictures. They are SVG text, sharp at any size on phones and in the browser, and so no source for React
 * Native's image: `Image` in ui/icons draws them, and takes remote addresses and all other sources as well.
 */
export const Images = {
  onboarding: brandLogos,
  whiteBackIcon: picture(24, 24, drawn("#FFFFFF", 2, "M14.3 6.9L9.2 12L14.3 17.1")),
  menuIcon: picture(24, 18, drawn("#FFFFFF", 2.2, "M2 2H22M2 9H22M2 16H22")),
  // Getters, so that the start doesn't evaluate the pictures of features.
  get credit() {
    return creditImages;
  },
  get vault() {
    return vaultImages;
  },
};
