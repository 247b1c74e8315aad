/*
 * Checks the loader, the alert dialog, the action sheet and the layer they appear in, by drawing
 * them and pressing what a user would press. Time moves only when a test advances it, so the
 * moments between two layers or within a slide can be looked at. Several expectations differ
 * between iOS and the other platforms.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { ModalQueue } from "@/platform/components/QueuedModal";
import { os } from "@/platform/os";
import { GlobalStore } from "@/stores/GlobalStore";
import { ActionSheet } from "./ActionSheet";
import { AlertDialog } from "./AlertDialog";
import type { AlertDialogProps } from "./AlertDialogProps";
import { Loader } from "./Loader";
import { ModalLayer } from "./ModalLayer";
import type { ActionSheetProps } from "./useActionSheetLogic";

/**
 * Writes into the shared store inside act, so that the layers listening to it have redrawn before
 * the next line of a test.
 */
const showPinCheck = (checkPinShown: boolean) => act(() => Object.assign(GlobalStore.checkPin, { checkPinShown }));
const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

afterEach(() => act(() => device.reset()));

test("the loader makes way for the PIN check and outlasts the back button", () => {
  render(<Loader loaderVisible />);
  // ModalLayer returns null during the check, so the whole tree is empty, not just hidden.
  showPinCheck(true);
  expect(screen.toJSON()).toBeNull();
  showPinCheck(false);
  // True means that the press was taken: ModalLayer's listener returns it even without an onBack,
  // so the press doesn't reach the page below.
  expect(device.backButton.press()).toBe(true);
  expect(screen.toJSON()).not.toBeNull();
});

describe("layers that follow each other", () => {
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const shown = () => screen.queryAllByRole("header").map(({ props }) => props.children);
  // All three dialogs stay mounted and only their flags change, as with dialogs that a page holds
  // side by side. The shared ModalQueue is what makes them wait for each other.
  const draw = (...visible: string[]) => (
    <ModalQueue>
      <Loader loaderVisible={visible.includes("loader")} />
      {["First", "Second", "Third"].map((title) => (
        <AlertDialog key={title} title={title} isVisible={visible.includes(title)} />
      ))}
    </ModalQueue>
  );

  // On iOS nothing shows right after the loader goes, and First is there after 100 ms. Then First
  // and Second are withdrawn: at 300 ms the screen is still empty, and by 700 ms Third stands
  // there, with no turn taken by Second. Elsewhere the dialogs show at once, together.
  test("wait on iOS until the last one is gone, unless they are withdrawn", async () => {
    const { rerender } = render(draw("loader"));
    rerender(draw("First", "Second", "Third"));
    expect(shown()).toEqual(os === "ios" ? [] : ["First", "Second", "Third"]);
    await pass(100);
    expect(shown()).toEqual(os === "ios" ? ["First"] : ["First", "Second", "Third"]);
    rerender(draw("Third"));
    await pass(300);
    expect(shown()).toEqual(os === "ios" ? [] : ["Third"]);
    await pass(400);
    expect(shown()).toEqual(["Third"]);
  });

  // No time is advanced here. If the inner dialog queued behind the layer around it, it would wait
  // for its own parent to go and never show.
  test("don't wait for the layer that they lie in", () => {
    render(
      <ModalQueue>
        <ModalLayer visible>
          <AlertDialog title="Inner" isVisible />
        </ModalLayer>
      </ModalQueue>,
    );
    expect(shown()).toEqual(["Inner"]);
  });
});

describe("a dialog", () => {
  test.each([false, true])("takes a message of null for none (as HTML: %p)", (termsAndConditions) => {
    render(<AlertDialog isVisible message={null} termsAndConditions={termsAndConditions} />);
    expect(screen.getByText("Ok")).toBeOnTheScreen();
  });

  // The dialog stays visible because the test never changes its flag, so both buttons can be
  // pressed in turn. The list then shows that Back added nothing and that Ok is the right button.
  test("answers with its buttons, and Back does nothing", () => {
    const answers: unknown[] = [];
    const left = () => answers.push("left");
    render(
      <AlertDialog isVisible title="Sure?" leftButtonAction={left} rightButtonAction={() => answers.push("right")} />,
    );
    device.backButton.press();
    fireEvent.press(screen.getByText("Ok"));
    fireEvent.press(screen.getByText("Cancel"));
    expect(answers).toEqual(["right", "left"]);
    expect(screen.getByLabelText("Ok")).toHaveProp("accessibilityHint", "double tap to  Dismiss");
  });

  // Only a closed pair of double asterisks counts as markup. The four before 1111 have no partner
  // and have to stay in the text.
  test("shows in bold what stands between asterisks, and a masked number as it is", () => {
    render(<AlertDialog isVisible message="Remove **First Bank** ****1111 now" />);
    expect(screen.getByText("First Bank")).toHaveStyle({ fontFamily: "OpenSans-Bold" });
    expect(screen.getByText("Remove First Bank ****1111 now")).toBeOnTheScreen();
  });

  // The buttons leave the screen during the check, so the typed text has to outlive what is drawn.
  // Closing is different: the second Ok, pressed without typing, gives the original "Passport"
  // again.
  test("keeps what was typed through a PIN check, and starts anew when it is opened again", () => {
    const saved: string[] = [];
    const draw = (isVisible: boolean) => (
      <AlertDialog
        isVisible={isVisible}
        isEditable
        title="Rename"
        textValue="Passport"
        rightButtonAction={(text) => saved.push(text)}
      />
    );
    const { rerender } = render(draw(true));
    expect(screen.getByDisplayValue("Passport")).toHaveAccessibleName("Rename");
    fireEvent.changeText(screen.getByDisplayValue("Passport"), "My passport");
    showPinCheck(true);
    expect(screen.queryByText("Ok")).toBeNull();
    showPinCheck(false);
    fireEvent.press(screen.getByText("Ok"));
    rerender(draw(false));
    rerender(draw(true));
    fireEvent.press(screen.getByText("Ok"));
    expect(saved).toEqual(["My passport", "Passport"]);
  });

  // The first Ok comes before any choice and gives the first entry. Savings is then chosen without
  // an Ok, and still is the answer after closing and opening, unlike typed text, which is dropped.
  test("keeps the chosen entry of its list for the next time", () => {
    const chosen: string[] = [];
    const draw = (isVisible: boolean) => (
      <AlertDialog
        isVisible={isVisible}
        isDropdown
        dropDownArray={["Checking", "Savings"]}
        isSingleButton
        singleButtonAction={(entry) => chosen.push(entry)}
      />
    );
    const { rerender } = render(draw(true));
    fireEvent.press(screen.getByText("Ok"));
    fireEvent.press(screen.getByText("Savings"));
    rerender(draw(false));
    rerender(draw(true));
    fireEvent.press(screen.getByText("Ok"));
    expect(chosen).toEqual(["Checking", "Savings"]);
  });

  test("leaves out the print button of a partner's legal page", () => {
    const icon = '<img src="/Partner/_Default/printer_icon.gif" alt="Print this Page"/>';
    render(<AlertDialog isVisible termsAndConditions message={`${icon}<p>Terms</p>`} />);
    expect(screen.getByText("Terms")).toBeOnTheScreen();
    expect(screen.queryByLabelText("Print this Page")).toBeNull();
  });

  // The tops follow placeDialog: 800 / 2 - 100 is 300, 800 / 4 is 200, and 800 / 4 - 60 is 140.
  // The last row uses 667 because that is the greatest height at which iOS takes the smaller
  // margin.
  test.each<[AlertDialogProps, number, number]>([
    [{}, 800, 300],
    [{ centerDialog: true }, 800, 200],
    [{ longText: true }, 800, 140],
    [{ termsAndConditions: true }, 800, 140],
    [{ creditDisclosureDialog: true }, 667, os === "ios" ? 25 : 75],
  ])("%j in a window %d high stands %d from the top", (props, height, marginTop) => {
    act(() => device.windowSize.change({ width: 375, height }));
    render(<AlertDialog isVisible {...props} />);
    const box = screen.getByTestId("dialog");
    // The margin may lie on the box itself, as for a long text on Android, or on the area around
    // it, so both are collected and either may match. A change in the nesting of the views moves
    // the area out of reach of this chain of parents.
    const margins = [box, box.parent?.parent?.parent].map((view) => StyleSheet.flatten(view?.props.style)?.marginTop);
    expect(margins).toContain(marginTop);
  });
});

/**
 * Lives outside the component so that the tests can read it; it is emptied in place before each
 * one.
 */
const pressed: number[] = [];

/**
 * Plays the caller's part: it puts showActionSheet back in onPress, as the sheet asks. Both of
 * these come after the spread, so a test can't replace them by its props.
 */
function Sheet(props: Partial<ActionSheetProps>) {
  const [isShown, show] = useState(true);
  const handlePress = (index: number) => {
    pressed.push(index);
    show(false);
  };
  return (
    <ActionSheet options={["Rename", "Delete", "Cancel"]} {...props} showActionSheet={isShown} onPress={handlePress} />
  );
}

describe("an action sheet", () => {
  beforeEach(() => pressed.splice(0));
  // Long enough for either movement, 100 ms up or 200 ms down.
  const slide = () => act(() => jest.advanceTimersByTimeAsync(300));

  // The tap on Rename falls into the slide down and is ignored. The index is reported when the
  // slide ends, so the list is still empty just after the taps.
  test("reports the choice once it is gone, and only the first", async () => {
    render(<Sheet />);
    await slide();
    fireEvent.press(screen.getByText("Delete"));
    fireEvent.press(screen.getByText("Rename"));
    expect(pressed).toEqual([]);
    await slide();
    expect(pressed).toEqual([1]);
    expect(screen.queryByText("Delete")).toBeNull();
  });

  // Without the option the index falls back to -1 and neither way out closes the sheet. With 2,
  // Back starts the closing and the tap beside it comes too late, so 2 is reported once.
  test.each([
    [undefined, []],
    [2, [2]],
  ])(
    "with the cancel option %p is cancelled by Back and by a tap beside it: %j",
    async (cancelButtonIndex, expected) => {
      render(<Sheet cancelButtonIndex={cancelButtonIndex} />);
      await slide();
      device.backButton.press();
      fireEvent(screen.getByTestId("overlay"), "responderRelease");
      await slide();
      expect(pressed).toEqual(expected);
    },
  );

  test("waits through a PIN check", async () => {
    render(<Sheet />);
    await slide();
    showPinCheck(true);
    expect(screen.queryByText("Rename")).toBeNull();
    showPinCheck(false);
    expect(screen.getByText("Rename")).toBeOnTheScreen();
  });

  // With three options of 60 and a title of 40 the sheet is 230 high on iOS and 226 elsewhere. The
  // second drawing has twenty options of the default height, over 1160 in all, so both limits
  // become 1000 * 0.7 = 700.
  test("is as high as its options, up to seven tenths of the window", async () => {
    act(() => device.windowSize.change({ width: 375, height: 1000 }));
    const { rerender } = render(<Sheet title="Document" buttonHeight={60} />);
    await slide();
    expect(styleOf("sheet").minHeight).toBe((os === "ios" ? 10 : 6) + 3 * 60 + 40);
    rerender(<Sheet options={Array.from({ length: 20 }, String)} />);
    expect(styleOf("sheet")).toMatchObject({ minHeight: 700, maxHeight: 700 });
  });
});
