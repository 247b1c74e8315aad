/*
 * Turns a list of field definitions into the inputs of a wallet form. The form keeps no text
 * itself: `slotProps` ties each input to a numbered slot held by the caller, and the number is the
 * field's position in the list. A card's expiry takes two inputs, so its year uses the extra slot
 * just past the last row.
 */
import { View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { Text } from "@/ui/base/Text";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { useStyles } from "@/ui/theme/useStyles";
import { addLostWalletStyle } from "./addLostWalletStyle";
import { isCardExpiry } from "./formSlots";
import type { AddLostWalletLogic } from "./useAddLostWalletLogic";
import type { WalletField } from "./walletFields";

/**
 * "01" to "12", padded so that a stored "04/2027" yields a month that is in the list.
 */
const months = Array.from({ length: 12 }, (_, index) => `${index + 1}`.padStart(2, "0"));
/** From the first that the app has ever offered to ten years from today. */
const expiryYears = () => {
  const last = new Date(clock.now()).getFullYear() + 10;
  // Both ends count: in 2025 `last` is 2035, and the 15 entries run from "2021" to "2035".
  return Array.from({ length: last - 2020 }, (_, index) => `${2021 + index}`);
};

interface WalletFormProps {
  fields: WalletField[];
  /**
   * Called with 0 to `fields.length`, the last of these for the year of a card's expiry.
   */
  slotProps: AddLostWalletLogic["slotProps"];
}

export function WalletForm({ fields, slotProps }: WalletFormProps) {
  const styles = useStyles(addLostWalletStyle);
  const { selectMonth, selectYear } = MessageConstants.Vault.lostWallet.add.creditCard;
  const { selectMonthLabel, selectYearLabel } = AccessibilityConstants.Vault;
  const look = { bold: true, titleStyle: styles.fieldTitle, autoCorrectType: false }; // a keyboard learns nothing here

  const drawExpiry = ({ member, title, type, required }: WalletField, slot: number) => {
    // Shared by the month and the year. The slot's props are spread after it and win where names
    // clash, while the title, choices and placeholder come last and can't be overridden by either.
    const half = { ...look, type, required, isDropDown: true };
    return (
      <View key={member}>
        <Text bold style={styles.fieldTitle}>
          {title.toUpperCase()}
        </Text>
        <View style={styles.halves}>
          <View style={styles.half}>
            <CustomTextField
              {...half}
              {...slotProps(slot)}
              title="Month"
              dropDownArray={months}
              placeholder={selectMonth}
              accessibilityLabel={selectMonthLabel}
            />
          </View>
          <View style={styles.half}>
            <CustomTextField
              {...half}
              {...slotProps(fields.length)}
              title="Year"
              dropDownArray={expiryYears()}
              placeholder={selectYear}
              accessibilityLabel={selectYearLabel}
            />
          </View>
        </View>
      </View>
    );
  };

  // `slot` must be the index in the same list that `fillSlots` and `rowsToWrite` receive.
  // Filtering or sorting the fields here alone would put texts under the wrong titles. `look`
  // follows the field's own props, so it overrides them.
  return fields.map((field, slot) =>
    isCardExpiry(field) ? (
      drawExpiry(field, slot)
    ) : (
      <CustomTextField key={field.member} {...field} {...look} {...slotProps(slot)} isTitleNotCaps />
    ),
  );
}
