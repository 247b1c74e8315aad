/** The faces that the app brings along, by the names that the phones and the browser know them by. */
export const Fonts = {
  OpenSansRegular: "OpenSans-Regular",
  OpenSansMedium: "OpenSans-Medium",
  OpenSansSemiBold: "OpenSans-SemiBold",
  OpenSansBold: "OpenSans-Bold",
  OpenSansExtraBold: "OpenSans-ExtraBold",
  OpenSansLightItalic: "OpenSans-LightItalic",
} as const;
