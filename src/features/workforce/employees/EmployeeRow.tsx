import { memo } from "react";
import { TouchableOpacity, View } from "react-native";
import type { EmployeeRecord } from "@/api/EmployeeAccountsApi";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { getIconSize } from "@/utils/icons";
import { getMaskEmail, getMaskedValue } from "@/utils/masks";
import { nameOf, statusOf, statusText } from "./employeeRules";

interface EmployeeRowProps {
  employee: EmployeeRecord;
  onPress: (employee: EmployeeRecord) => unknown;
}

/** A status that isn't known shows as it was sent, and has no actions. */
export const EmployeeRow = memo(({ employee, onPress }: EmployeeRowProps) => {
  const styles = useStyles(workforceStyles);
  const status = statusOf(employee.Status);
  const isInvited = status === "pending" || status === "incomplete";
  return (
    <TouchableOpacity
      accessibilityRole={AppAccessibilityRole.button}
      disabled={!status}
      testID="employee_row"
      style={styles.row}
      onPress={() => onPress(employee)}
    >
      <View style={styles.rest}>
        <View style={styles.ends}>
          <Text semiBold style={styles.body}>
            {nameOf(employee)}
          </Text>
          <Text semiBold greenPalette={status === "active"} orangePalette={isInvited} style={styles.label}>
            {status ? statusText(status) : employee.Status}
          </Text>
        </View>
        <Text subTabTitle style={styles.label}>
          {getMaskEmail(employee.Email, true)}
        </Text>
        <Text subTabTitle style={styles.label}>
          {getMaskedValue(employee.PhoneNumber)}
        </Text>
      </View>
      {status && (
        <AppThemeIcon
          materialIcon
          overrideIconColor
          subTabTitle
          name={Icons.materialIcon.moreVert}
          size={getIconSize(22, 30)}
        />
      )}
    </TouchableOpacity>
  );
});
