import { type ReactNode, useContext } from "react";
import { ScrollView, View } from "react-native";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { OrientationContext } from "@/ui/theme/OrientationContext";

interface PageNoticeProps {
  text: ReactNode;
  /** Of the text and of its button, before scaling. */
  fontSize?: number;
  /** What lies around it scrolls. */
  isInScroller?: boolean;
  /** What the user can do about it. */
  button?: { title: string; onPress: () => unknown };
}

/** Stands in the middle of a page that can't show its content. */
export function PageNotice({ text, fontSize, isInScroller, button }: PageNoticeProps) {
  const { pageMargin, scaleY, scaleFont } = useContext(OrientationContext);
  const notice = (
    <View style={{ flex: 1, justifyContent: "center" }}>
      <Text
        accessibilityLiveRegion="polite"
        style={{
          fontSize: scaleFont(fontSize ?? 20),
          textAlign: "center",
          marginTop: scaleY(15),
          marginHorizontal: pageMargin,
        }}
      >
        {text}
      </Text>
      {button && (
        <Button
          buttonPrimary
          center
          title={button.title}
          titleStyle={{ fontSize: scaleFont(fontSize ?? 14) }}
          onPress={() => button.onPress()}
        />
      )}
    </View>
  );
  // In large letters, or sideways, a long text would push the button out of the page.
  return isInScroller ? notice : <ScrollView contentContainerStyle={{ flexGrow: 1 }}>{notice}</ScrollView>;
}
