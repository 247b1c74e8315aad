import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLatest } from "@/screen/useLatest";
import { showAlertWithoutTitle } from "@/utils/dialogs";

/** Loads what a step can't do without when it opens. A failure leads back to the step before, which can try again. */
export function useLoadOrLeave(load: () => Promise<boolean>) {
  const navigation = useNavigation();
  const handleOpened = useLatest(async () => {
    // Who has left the step meanwhile stays where they are.
    if ((await load()) || !navigation.isFocused()) return;
    navigation.goBack();
    showAlertWithoutTitle(MessageConstants.Common.error);
  });
  useEffect(() => void handleOpened(), []);
}
