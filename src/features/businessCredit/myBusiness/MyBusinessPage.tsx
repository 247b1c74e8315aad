import type { PropsWithChildren } from "react";
import { View as PlatformView } from "react-native";
import { BusinessButton } from "@/features/businessCredit/BusinessButton";
import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { myBusinessStyle } from "./myBusinessStyle";

interface MyBusinessPageProps extends PropsWithChildren {
  finishedLoading?: boolean;
  processing?: boolean;
  /** "Step 1 of 3". */
  step?: string;
  title?: string;
  /** Of the main button, which ends the page. */
  buttonTitle: string;
  onContinue: () => unknown;
  onCancel?: () => void;
}

/** The frame of the pages that tie a business to a bureau. */
export function MyBusinessPage({
  finishedLoading = true,
  processing = false,
  step,
  title,
  ...props
}: MyBusinessPageProps) {
  const styles = useStyles(myBusinessStyle);
  return (
    <BaseContainer finishedLoading={finishedLoading}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        {step !== undefined && (
          <>
            <Text style={styles.paragraph}>{step}</Text>
            <ListViewItemSeparator />
          </>
        )}
        {title !== undefined && (
          <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
            {title}
          </Text>
        )}
        {props.children}
        <PlatformView style={styles.buttonRow}>
          {props.onCancel && (
            <BusinessButton
              outline
              title={MessageConstants.Common.cancel}
              containerStyle={styles.cancel}
              onPress={props.onCancel}
            />
          )}
          <BusinessButton title={props.buttonTitle} containerStyle={styles.mainButton} onPress={props.onContinue} />
        </PlatformView>
      </KeyboardAwareScrollView>
      <Loader loaderVisible={processing} />
    </BaseContainer>
  );
}
