export interface AlertDialogProps {
  /** The caller's: no button closes the dialog by itself. */
  isVisible?: boolean;
  /** For a page that may itself lie over the PIN check, which otherwise hides every dialog. */
  overPinCheck?: boolean;
  title?: string;
  /** Text between two "**" is bold. With `termsAndConditions` it is HTML. */
  message?: string | null;
  termsAndConditions?: boolean;
  longText?: boolean;
  centerDialog?: boolean;
  /** The disclosure before a bureau's identity check, which fills the screen. */
  creditDisclosureDialog?: boolean;
  isFromBreach?: boolean;
  /** Asks for a line of text, which starts as `textValue`. */
  isEditable?: boolean;
  textValue?: string;
  /** Asks for one of `dropDownArray`. */
  isDropdown?: boolean;
  dropDownArray?: string[];
  isSingleButton?: boolean;
  singleButtonText?: string;
  /** Like the right one's, gets the text typed or chosen. */
  singleButtonAction?: (value: string) => void;
  singleButtonTestId?: string;
  leftButtonText?: string;
  leftButtonAction?: () => void;
  rightButtonText?: string;
  rightButtonAction?: (value: string) => void;
  /** 0: without limit. */
  maxFontSizeMultiplier?: number;
}
