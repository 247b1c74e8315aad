import { Children, type PropsWithChildren, type ReactNode, useEffect, useRef, useState } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { windowSize } from "@/platform/windowSize";
import { useLatest } from "@/screen/useLatest";
import { Colors } from "@/tables/Colors";
import { buildChildren } from "@/ui/base/buildChildren";

export interface SwiperViewProps {
  accessible?: boolean;
  /** After the last page comes the first. */
  loop?: boolean;
  /** The page shown first. */
  index?: number;
  /** With `nextButton` and `prevButton` at the sides. */
  showsButtons?: boolean;
  nextButton?: ReactNode;
  prevButton?: ReactNode;
  removeClippedSubviews?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Pages to leaf through, with a dot for each. A page without `override` takes the swiper's own properties. */
export function SwiperView(props: PropsWithChildren<SwiperViewProps>) {
  const pages = Children.toArray(buildChildren(props));
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(props.index ?? 0);
  const scrollView = useRef<ScrollView>(null);

  // A copy of the last page stands before the first and one of the first behind the last: there the view jumps over.
  const isLooping = !!props.loop && pages.length > 1;
  const slides = isLooping ? [pages.at(-1), ...pages, pages[0]] : pages;
  const offset = isLooping ? 1 : 0;
  const show = (slide: number, animated: boolean) => scrollView.current?.scrollTo({ x: slide * width, animated });

  const keepPage = useLatest(() => show(page + offset, false));
  useEffect(() => {
    if (width) keepPage();
  }, [width]);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!width) return;
    const slide = nativeEvent.contentOffset.x / width;
    setPage((Math.round(slide) - offset + pages.length) % pages.length);
    if (isLooping && slide < 0.01) show(pages.length, false);
    if (isLooping && slide > pages.length + 0.99) show(1, false);
  };
  const turn = (step: number) => {
    const slide = page + offset + step;
    if (slide >= 0 && slide < slides.length) show(slide, true);
  };

  return (
    <View style={[styles.container, props.style]} accessible={props.accessible}>
      <ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        removeClippedSubviews={props.removeClippedSubviews}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {slides.map((content, slide) => {
          const isCopy = isLooping && (slide === 0 || slide === slides.length - 1);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
            <View key={slide} style={{ width: width || windowSize.current().width }} aria-hidden={isCopy}>
              {content}
            </View>
          );
        })}
      </ScrollView>
      <View style={styles.dots} aria-hidden>
        {pages.map((_content, dot) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
          <View key={dot} style={[styles.dot, dot === page && { backgroundColor: Colors.lightModeGreen }]} />
        ))}
      </View>
      {props.showsButtons && (
        <View style={styles.buttons} pointerEvents="box-none">
          <Pressable onPress={() => turn(-1)}>{props.prevButton}</Pressable>
          <Pressable onPress={() => turn(1)}>{props.nextButton}</Pressable>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  dots: { flexDirection: "row", justifyContent: "center", paddingVertical: 10 },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 3, backgroundColor: Colors.gray400 },
  buttons: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
});
