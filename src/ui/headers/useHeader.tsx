import { useNavigation } from "@react-navigation/native";
import type { StackNavigationOptions } from "@react-navigation/stack";
import { type PropsWithChildren, useContext, useLayoutEffect } from "react";
import { View as PlatformView } from "react-native";
import { useLanguage } from "@/screen/useLanguage";
import { useLatest } from "@/screen/useLatest";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { NoBackArrow, renderBackArrow } from "./BackArrow";
import { HeaderButton, type HeaderButtonProps } from "./HeaderButton";
import { renderHeaderTitle, TwoLineHeaderTitle } from "./HeaderTitle";

type Side = "left" | "right";
type ButtonOrNone = HeaderButtonProps | false | null | undefined;

/** What is left out stays as the stack has it. `false` and `null` empty a side, of the back arrow too. */
interface Header {
  title?: string;
  /** A second line, which centres both. */
  subtitle?: string;
  /** How far the title grows with the system's font size. */
  maxFontSizeMultiplier?: number;
  left?: ButtonOrNone | ButtonOrNone[];
  right?: ButtonOrNone | ButtonOrNone[];
}

/** The stack leaves a long title the room of one icon at the right, whatever stands there. */
const titleGivesWay: StackNavigationOptions = {
  headerTitleContainerStyle: { flexShrink: 1, marginEnd: 16 },
  headerRightContainerStyle: { paddingRight: 10, flexBasis: "auto", flexShrink: 0 },
};

const row = { flexDirection: "row", alignItems: "center" } as const;

/** What the header has after a word of its last button. */
const afterWord = 18;

/** The word ends at the page's margin, as the fields below it do. */
function AtEnd({ children }: PropsWithChildren) {
  const { pageMargin, sideInset } = useContext(OrientationContext);
  return (
    <PlatformView style={[row, { marginEnd: Math.max(0, pageMargin - sideInset - afterWord) }]}>
      {children}
    </PlatformView>
  );
}

/**
 * Sets the title and the buttons of the page's header. A button always runs the handler of the latest drawing:
 * `useHeader({ title, right: state.isChanged && { text: Common.save, onPress: handleSave } })`.
 */
export function useHeader(header: Header) {
  useLanguage();
  const navigation = useNavigation();
  const buttonsOf = (side: Side) => [header[side]].flat().filter((button) => !!button);
  const press = useLatest((side: Side, position: number) => {
    if (navigation.isFocused()) buttonsOf(side)[position]?.onPress(); // a closing page still takes taps
  });

  const drawSide = (side: Side) => {
    if (header[side] === undefined) return undefined;
    if (side === "left" && buttonsOf(side).length === 0) return () => <NoBackArrow />;
    const buttons = buttonsOf(side).map((button, position) => (
      <HeaderButton key={button.text ?? button.icon} {...button} onPress={() => press(side, position)} />
    ));
    return () => (side === "left" ? <PlatformView style={row}>{buttons}</PlatformView> : <AtEnd>{buttons}</AtEnd>);
  };

  const drawHeader = useLatest(() => {
    const { title, subtitle, maxFontSizeMultiplier } = header;
    const options: StackNavigationOptions = {};
    if (title !== undefined) options.headerTitle = () => renderHeaderTitle(title, maxFontSizeMultiplier);
    if (title !== undefined && subtitle !== undefined) {
      options.headerTitle = () => <TwoLineHeaderTitle title={title} subtitle={subtitle} />;
      options.headerTitleAlign = "center";
    }
    if ("left" in header) options.headerLeft = drawSide("left") ?? renderBackArrow;
    if ("right" in header) options.headerRight = drawSide("right");
    if (buttonsOf("right").length > 0 && subtitle === undefined) Object.assign(options, titleGivesWay);
    navigation.setOptions(options);
  });
  // New options redraw the whole navigator: not at each typed letter, only when the header looks different.
  const look = JSON.stringify(header);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `look` stands for the header without its handlers
  useLayoutEffect(() => drawHeader(), [look]);
}
