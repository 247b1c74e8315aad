import { AppConstants } from "@/config/AppConstants";
import { Colors } from "@/tables/Colors";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

type Scalers = Pick<OrientationContextProperties, "scaleX" | "scaleY" | "scaleFont">;
type Mode = { mode: string };

/** Of a PIN box's border, and of the whole box once it holds a digit. */
const getBorderAndBackColorForPin = ({ mode }: Mode) =>
  mode === AppConstants.Theme.Light ? Colors.vqDarkBlue : Colors.white;

/** The pieces that the sign-in and PIN screens' styles are put together from. */
export const loginCommonStyles = {
  getBorderAndBackColorForPin,

  getButtonGridStyle: ({ scaleY }: Scalers, top: number) =>
    ({ flex: 1, flexDirection: "column", justifyContent: "flex-end", marginTop: scaleY(top) }) as const,

  getErrorTextStyle: ({ scaleY, scaleFont }: Scalers, size: number) => ({
    fontSize: scaleFont(size),
    marginTop: scaleY(10),
  }),

  getPinContainer: ({ scaleY }: Scalers, vertical: number) =>
    ({ flexDirection: "row", justifyContent: "center", marginVertical: scaleY(vertical) }) as const,

  /** A digit has the colour of its box: nobody reads it over the user's shoulder. */
  getPinFieldStyle({ scaleX, scaleFont }: Scalers, theme: Mode, backgroundColor: string, isLarge: boolean) {
    const size = isLarge ? 60 : 30;
    return {
      backgroundColor,
      color: backgroundColor,
      textAlign: "center",
      fontSize: scaleFont(20),
      borderWidth: scaleX(1),
      borderRadius: 30,
      borderColor: getBorderAndBackColorForPin(theme),
      width: size,
      height: size,
    } as const;
  },

  getPinViewStyle: ({ scaleX }: Scalers, index: number) =>
    ({ flexDirection: "row", justifyContent: "center", marginLeft: index > 0 ? scaleX(30) : 0 }) as const,

  getTitleStyle: ({ scaleY, scaleFont }: Scalers, size: number, top: number) =>
    ({ fontSize: scaleFont(size), textAlign: "center", height: "auto", marginTop: scaleY(top) }) as const,
};
