import { NavigationContext } from "@react-navigation/native";
import { type PropsWithChildren, type ReactNode, useContext, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { keyboard } from "@/platform/keyboard";

/**
 * While there is a `notice`, it stands in the place of the content, which waits unseen with all that was typed into it.
 * Content that has never been shown isn't built behind it: what it loads at its start would fail.
 */
export function UnderNotice({ notice, children }: PropsWithChildren<{ notice?: ReactNode }>) {
  const isCovered = Boolean(notice);
  const [wasShown, setShown] = useState(false);
  if (!isCovered && !wasShown) setShown(true);

  const navigation = useContext(NavigationContext);
  const interrupted = useRef<ReturnType<typeof keyboard.field>>(null);
  useLayoutEffect(() => {
    const field = interrupted.current;
    interrupted.current = null;
    if (!navigation?.isFocused()) return; // the keyboard is another page's
    if (!isCovered) return field?.focus();
    interrupted.current = keyboard.field();
    keyboard.dismiss();
  }, [isCovered, navigation]);

  return (
    <>
      <View
        collapsable={false}
        aria-hidden={isCovered}
        style={[styles.content, isCovered && styles.unseen]}
        {...{ inert: isCovered }}
      >
        {wasShown && children}
      </View>
      {isCovered && <View style={[StyleSheet.absoluteFill, styles.notice]}>{notice}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: "center", position: "static" },
  // With `display: "none"` a phone throws the views away, and with them a list's place and a web view's page.
  unseen: { opacity: 0, pointerEvents: "none" },
  notice: { justifyContent: "center" },
});
