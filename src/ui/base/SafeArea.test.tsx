/*
 * Renders safe areas nested in various ways, under side insets of 47, and checks the page margin
 * that content in each place reads from its context.
 */
import { render } from "@testing-library/react-native";
import { useContext } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { SafeArea } from "./SafeArea";

const margins: Record<string, number> = {};

function Content({ name }: { name: string }) {
  // Written while rendering, so each probe needs a name of its own or it overwrites another's
  // margin.
  margins[name] = useContext(OrientationContext).pageMargin;
  return null;
}

test("on a wide page the margin keeps the content from the notch, and only once", () => {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 47, bottom: 21, left: 47 }}>
      <SafeArea>
        <Content name="page" />
        <SafeArea isWide>
          <Content name="wide, within a page that is clear" />
        </SafeArea>
      </SafeArea>
      <SafeArea isWide>
        <Content name="wide" />
        <SafeArea isWide>
          <Content name="wide, within a wide one" />
        </SafeArea>
        <SafeArea>
          <Content name="page within a wide one" />
        </SafeArea>
      </SafeArea>
    </SafeAreaInsetsContext>,
  );
  // 62 is the margin of 15 plus the inset of 47; counted twice, the nested wide one would give
  // 109.
  expect(margins).toEqual({
    page: 15,
    "wide, within a page that is clear": 15,
    wide: 62,
    "wide, within a wide one": 62,
    "page within a wide one": 15,
  });
});
