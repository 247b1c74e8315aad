import type { PropsWithChildren } from "react";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { SafeArea } from "@/ui/base/SafeArea";
import { View } from "@/ui/base/View";
import { Loader } from "@/ui/dialogs/Loader";
import { useStyles } from "@/ui/theme/useStyles";
import { signUpStyles } from "./signUpStyles";

/** One scrolling column that keeps clear of the keyboard. While `processing` the loader covers it. */
export function StepPage({ processing = false, children }: PropsWithChildren<{ processing?: boolean }>) {
  const styles = useStyles(signUpStyles);
  return (
    <View screenBackground enforceChildProperties viewStyle={styles.page}>
      <SafeArea style={styles.page}>
        <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
          {children}
        </KeyboardAwareScrollView>
      </SafeArea>
      <Loader loaderVisible={processing} />
    </View>
  );
}
