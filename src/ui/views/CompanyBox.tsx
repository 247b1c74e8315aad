/*
 * Shows a found company as one box in the primary button's colours, read out as a single element.
 * It does nothing on a press by itself.
 */
import { useContext } from "react";
import type { TextStyle, ViewStyle } from "react-native";
import type { BusinessSearchResult } from "@/api/BusinessApi";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { OrientationContext } from "@/ui/theme/OrientationContext";

interface CompanyBoxProps {
  company: BusinessSearchResult;
  /**
   * Applied after the box's own padding and radius, which it can replace.
   */
  viewStyle: ViewStyle;
  /**
   * Shared by all three lines.
   */
  lineStyle: TextStyle;
}

/** Name and address of a company that a business bureau has found. */
export function CompanyBox({ company, viewStyle, lineStyle }: CompanyBoxProps) {
  const { scaleX } = useContext(OrientationContext);
  // Empty parts are dropped before joining, so a city without a state leaves no stray comma:
  // "Reno" and "" give "Reno", "Reno" and "NV" give "Reno, NV".
  return (
    <View
      buttonPrimary
      accessible
      enforceChildProperties
      viewStyle={[{ padding: scaleX(15), borderRadius: 10 }, viewStyle]}
    >
      <Text buttonPrimary bold style={lineStyle}>
        {company.Name}
      </Text>
      <Text buttonPrimary style={lineStyle}>
        {company.Address}
      </Text>
      <Text buttonPrimary style={lineStyle}>
        {[company.City, company.State].filter(Boolean).join(", ")}
      </Text>
    </View>
  );
}
