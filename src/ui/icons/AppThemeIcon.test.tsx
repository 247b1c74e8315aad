/*
 * Draws an icon with various flags and compares its flattened style, which shows the font and
 * colour that won.
 */
import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { Colors } from "@/tables/Colors";
import { AppThemeIcon, type AppThemeIconProps } from "./AppThemeIcon";
import { Icons } from "./Icons";

// The cases go up in rank: the mode's colour holds until `overrideIconColor` lets the palette in,
// and `headerIcon` beats both.
test.each<[AppThemeIconProps, object]>([
  [
    { materialIcon: true, entypoIcon: true },
    { fontFamily: "material", color: Colors.black },
  ],
  [{ materialIcon: true, redPalette: true }, { color: Colors.black }],
  [{ materialIcon: true, redPalette: true, overrideIconColor: true }, { color: Colors.lightModeRed }],
  [{ materialIcon: true, redPalette: true, overrideIconColor: true, headerIcon: true }, { color: Colors.white }],
])("an icon with %j looks like %j", (properties, expected) => {
  render(<AppThemeIcon {...properties} name={Icons.materialIcon.star} testID="icon" />);
  // An icon without a label is `aria-hidden`, which queries may skip.
  const icon = screen.getByTestId("icon", { includeHiddenElements: true });
  expect(StyleSheet.flatten(icon.props.style)).toMatchObject(expected);
});
