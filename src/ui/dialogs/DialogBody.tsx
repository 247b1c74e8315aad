/*
 * Draws the middle of an alert dialog in one of four forms: a text field, HTML terms, a list of
 * choices or a plain message with bold pieces. The first flag that is set decides, in that order.
 * It keeps no state: typing and choosing go up through `onType` and `onChoose`, and come back as
 * `text` and `chosenIndex`.
 */
import { useContext } from "react";
import { ScrollView, TouchableOpacity } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { withoutPrintIcon } from "@/utils/withoutPrintIcon";
import type { AlertDialogProps } from "./AlertDialogProps";
import type { alertDialogStyles } from "./alertDialogStyles";

/** The stars of a masked number enclose nothing, and stay. */
const boldPiece = /\*\*([^*]+)\*\*/;

interface DialogBodyProps {
  dialog: AlertDialogProps;
  styles: ReturnType<typeof alertDialogStyles>;
  text: string;
  onType: (text: string) => void;
  chosenIndex: number;
  /**
   * Gets the position, not the entry; the owner of the list looks the entry up when a button is
   * pressed.
   */
  onChoose: (index: number) => void;
}

export function DialogBody({ dialog, styles, text, onType, chosenIndex, onChoose }: DialogBodyProps) {
  // Only the HTML form needs it, but a hook must run on every render and so stands before the
  // early returns.
  const { scaleFont } = useContext(OrientationContext);
  const { dropDownArray = [], maxFontSizeMultiplier } = dialog;
  // Null and undefined both become an empty string, so that `split` below has a string to work on.
  const message = dialog.message ?? "";

  // The message isn't drawn in this form; it only labels the field when there is no title.
  if (dialog.isEditable) {
    return (
      <View borderPalette noBackground placeholders enforceChildProperties viewStyle={styles.inputContainer}>
        <CustomTextField
          required
          last
          isModalInput
          returnType="done"
          autoCapitalize="none"
          valueToShow={text}
          onValueChange={onType}
          accessibilityLabel={dialog.title || message}
          titleStyle={styles.inputTitle}
          inputStyle={styles.inputField}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        />
      </View>
    );
  }
  if (dialog.termsAndConditions) {
    return (
      <ScrollView contentContainerStyle={styles.descriptionContainer}>
        <HtmlTheme
          regularFont
          source={withoutPrintIcon(message)}
          style={{ fontSize: scaleFont(dialog.isFromBreach ? 15 : 11) }}
          defaultTextProps={{ maxFontSizeMultiplier }}
        />
      </ScrollView>
    );
  }
  // Entries serve as keys and so must differ from one another. The checked row is found by
  // position, and exactly one is checked while the index lies within the list.
  if (dialog.isDropdown) {
    return (
      <ScrollView>
        {dropDownArray.map((entry, index) => (
          <View key={entry} placeholders={index === chosenIndex} enforceChildProperties>
            <TouchableOpacity
              accessibilityRole={AppAccessibilityRole.radio}
              aria-checked={index === chosenIndex}
              onPress={() => onChoose(index)}
            >
              <Text style={styles.dropdownTitle} maxFontSizeMultiplier={maxFontSizeMultiplier}>
                {entry}
              </Text>
            </TouchableOpacity>
            <View viewStyle={styles.separatorStyle} />
          </View>
        ))}
      </ScrollView>
    );
  }
  // `split` keeps what the group captures, so bold pieces land on odd indexes: "Pay **now**
  // please" gives "Pay ", "now" and " please". A message that begins in bold gives an empty first
  // piece, which keeps the count right.
  return (
    <ScrollView contentContainerStyle={styles.descriptionContainer}>
      <Text sectionTitle style={styles.description} maxFontSizeMultiplier={maxFontSizeMultiplier}>
        {message.split(boldPiece).map((piece, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: pieces of one text have no other key
          <Text key={index} sectionTitle bold={index % 2 === 1} style={styles.description}>
            {piece}
          </Text>
        ))}
      </Text>
    </ScrollView>
  );
}
