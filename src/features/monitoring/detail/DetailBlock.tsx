/*
 * Draws one row of the monitoring form: the main field, the stored extras, the fields for new
 * extras and the button that adds one. It keeps no state of its own. What is shown comes from the
 * row and from the page's logic, and each tap or typed text goes back to that logic, which
 * identifies fields by the row's id or the new field's id. What may be edited or removed is
 * decided by the helpers of detailRows.
 */
import { TouchableOpacity, View } from "react-native";
import { countedTitle } from "@/features/monitoring/rowTexts";
import { TrashButton } from "@/features/monitoring/TrashButton";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { FieldButton } from "@/ui/form/FieldButton";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { getIconSize } from "@/utils/icons";
import { checkIfFieldDisabled, type DetailRow, extraText, removableValues } from "./detailRows";
import { monitoringDetailStyle } from "./monitoringDetailStyle";
import type { MonitoringDetailLogic } from "./useMonitoringDetailLogic";

/**
 * The row to draw, and the logic through which its fields read their text and report what the user
 * does.
 */
interface DetailBlockProps {
  detail: DetailRow;
  logic: MonitoringDetailLogic;
}

const trash = (onPress: () => void) => <TrashButton size={getIconSize(14, 20)} onPress={onPress} />;

/**
 * The icon and its label follow the present state: an unmasked address gets the crossed eye and
 * the label for hiding, a masked one the open eye and the label for showing.
 */
const eye = (isUnmasked: boolean, onPress: () => void) => (
  <FieldButton
    isCentred
    entypoIcon
    name={isUnmasked ? Icons.entypoIcon.eyeWithLine : Icons.entypoIcon.eye}
    size={getIconSize(14, 20)}
    accessibilityLabel={AccessibilityConstants.Common[isUnmasked ? "hideEmail" : "showEmail"]}
    onPress={onPress}
  />
);

function MainField({ detail, logic }: DetailBlockProps) {
  const styles = useStyles(monitoringDetailStyle);
  // The title is given the number of stored extras only; fields for new ones don't count until
  // they are saved.
  const { row, rule } = detail;
  // Turns on the lock rule, the stored value and the mask together. A stored e-mail address, for
  // example, is locked while masked and becomes an input once the eye has unmasked it; an empty
  // one can be edited at once.
  const isLocked = checkIfFieldDisabled(detail);
  // "EMAIL (3 OF 10 )": in large letters the bracket doesn't begin a line.
  const title = countedTitle(row, detail.extras.length, detail.limit).trim().replace(" )", "\u00a0)");
  return (
    <CustomTextField
      fromMonitoring
      bold
      ref={logic.fieldRef(detail.id)}
      title={detail.isUntitled ? undefined : title}
      titleStyle={styles.fieldTitle}
      accessibilityLabel={row.accessibilityLabel}
      valueToShow={logic.getValueToShow(detail)}
      storedText={row.value}
      type={rule.type ?? ""}
      required={logic.checkIfFieldIsRequired(detail)}
      disabled={isLocked}
      showAsText={isLocked}
      // A field that is only read can't be scrolled sideways.
      multiline={isLocked}
      inputStyle={isLocked ? styles.lockedInput : undefined}
      isDatePicker={row.isDOB && !row.value}
      dateFormat={MessageConstants.Common.dateFormat}
      isDropDown={rule.isStateList}
      dropDownArray={rule.isStateList ? logic.monitoringDetailState.stateArray : undefined}
      keyboardType={row.isEmail ? "email-address" : "default"}
      autoCapitalize={row.isEmail ? "none" : undefined}
      autoCorrectType={false}
      returnType="next"
      showIcons={!!detail.kind && !!row.value}
      iconOneComponent={row.isEmail && eye(detail.isUnmasked, () => logic.handleEmailVisibility(detail))}
      iconTwoComponent={removableValues(detail).main && trash(() => logic.handleDeleteButton(detail))}
      onValueChange={(text) => logic.setValueForCurrentObject(detail, text)}
      onSubmitEditing={() => logic.handleTextInputSubmitButton(detail)}
    />
  );
}

/** The stored extras, the fields for new ones, and the button that adds such a field. */
function Extras({ detail, logic }: DetailBlockProps) {
  // Must stay above the early return: React needs the same hooks in the same order at each render.
  const styles = useStyles(monitoringDetailStyle);
  // Stored extras and unsaved fields share one limit. With a limit of 10, 7 stored and 3 new ones
  // hide the add button, and removing any of them brings it back.
  const { row, kind, extras, newFields } = detail;
  // The answer holds for the row as a whole, so all stored extras have a trash icon or none has,
  // and the same goes for the new fields.
  const removable = removableValues(detail);
  if (!kind) return null;
  return (
    <>
      {extras.map((extra) => (
        <View key={extra.id} style={styles.extraLine}>
          <Text style={styles.extraText}>{extraText(detail, extra)}</Text>
          <View style={styles.extraIcons}>
            {row.isEmail && eye(extra.isUnmasked, () => logic.handleAdditionalEmailVisibility(detail, extra))}
            {removable.extra && trash(() => logic.handleDeleteButton(detail, extra))}
          </View>
        </View>
      ))}
      {newFields.map((id) => (
        <CustomTextField
          key={id}
          {...kind.newField}
          required
          showIcons
          ref={logic.fieldRef(id)}
          valueToShow={logic.getNewText(id)}
          autoCorrectType={false}
          returnType="done"
          iconOneComponent={removable.newField && trash(() => logic.removeNewField(detail, id))}
          onValueChange={(text) => logic.setNewText(id, text)}
        />
      ))}
      {extras.length + newFields.length < detail.limit && (
        <TouchableOpacity
          accessibilityRole={AppAccessibilityRole.button}
          style={styles.addButton}
          onPress={() => logic.addNewField(detail)}
        >
          <AppThemeIcon
            materialCommunityIcon
            overrideIconColor
            link
            name={Icons.materialCommunityIcon.plus}
            size={styles.plusSize}
          />
          <Text link style={styles.addText}>
            {kind.addText}
          </Text>
        </TouchableOpacity>
      )}
    </>
  );
}

/**
 * Puts the main field above its extras. When the main value has been removed, its field gives way
 * to the bare title, while the extras stay listed and new ones can still be added within the
 * limit.
 */
export function DetailBlock(props: DetailBlockProps) {
  const styles = useStyles(monitoringDetailStyle);
  const { isRemoved, row } = props.detail;
  return (
    <View style={styles.block}>
      {isRemoved ? (
        <Text bold style={styles.fieldTitle}>
          {row.title.toUpperCase()}
        </Text>
      ) : (
        <MainField {...props} />
      )}
      <Extras {...props} />
    </View>
  );
}
