/*
 * Collects the smaller views of the app: switches, segments, a carousel, empty lists, a notice,
 * HTML and a spinner. The switches and the first two segmented controls get their values from this
 * page's state and report presses back to it. The rest is drawn from fixed props. Nothing here
 * reaches a store or a server.
 */
import { useState } from "react";
import { View as Row } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Colors } from "@/tables/Colors";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { TabLabelContext } from "@/ui/icons/TabIcon";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { PageNotice } from "@/ui/views/PageNotice";
import { SegmentedControlTab } from "@/ui/views/SegmentedControlTab";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { SwiperView } from "@/ui/views/SwiperView";
import { Switch } from "@/ui/views/Switch";
import { Samples, Sheet } from "./Sheet";

/**
 * Each script or handler in this markup would set the document's title to a word that tells where
 * it ran, such as "click" or "image", so the title shows whether one did. The frame, the form and
 * the paragraph with a fixed position leave the title alone and would be seen on the page.
 */
const hostile = `<p>Before <script>document.title = "script"</script><b onclick="document.title = 'click'">bold</b>
<a href="javascript:document.title='link'">no link</a>, <a href="https://example.com/" onclick="document.title='link'">a link</a></p>
<img src="x" onerror="document.title='image'"><iframe src="https://example.com"></iframe><form><input value="input"></form>
<svg onload="document.title='svg'"><circle r="9"/></svg><p style="position:fixed;top:0;color:#fff">After</p>`;
const card = { padding: 30, margin: 4, borderRadius: 16 };

export function ViewsPage() {
  const { error, tryAgain } = MessageConstants.Common;
  // Both switches share this flag, the second one reversed, so turning either on turns the other
  // off.
  const [isOn, setOn] = useState(true);
  // This control has one selected segment, so a press simply replaces the index.
  const [segment, setSegment] = useState(0);
  // The control for several segments starts with "Credit" and "VPN" selected.
  const [segments, setSegments] = useState([0, 2]);
  // Takes a selected index out and adds any other at the end, each time as a new array so that
  // React sees the change. From [0, 2], pressing 0 gives [2] and pressing 1 gives [0, 2, 1]: the
  // order is that of the presses, not of the segments.
  const toggle = (index: number) =>
    setSegments(segments.includes(index) ? segments.filter((other) => other !== index) : [...segments, index]);
  // The vault's label is provided through context to the first empty list alone; the two after it
  // are outside the provider.
  return (
    <Sheet>
      <Samples name="Switch">
        <Row style={{ flexDirection: "row", gap: 20 }}>
          <Switch value={isOn} onValueChange={setOn} accessibilityLabel="remember me" />
          <Switch value={!isOn} onValueChange={() => setOn(!isOn)} accessibilityLabel="forget me" />
        </Row>
      </Samples>
      <Samples name="Segments">
        <SegmentedControlTab
          values={["Last 6", "Last 12", "All scores"]}
          selectedIndex={segment}
          onTabPress={setSegment}
          badges={["", 3, ""]}
        />
        <SegmentedControlTab
          multiple
          values={["Credit", "Vault", "VPN"]}
          selectedIndices={segments}
          onTabPress={toggle}
          borderRadius={10}
        />
        <SegmentedControlTab enabled={false} values={["Off", "Also off"]} />
      </Samples>
      <Samples name="Carousel">
        <Row style={{ height: 160 }}>
          <SwiperView loop>
            {["One", "Two", "Three"].map((title) => (
              <View key={title} override sectionBackground viewStyle={card}>
                <Text bold center>
                  {title}
                </Text>
              </View>
            ))}
          </SwiperView>
        </Row>
      </Samples>
      <Samples name="Empty lists">
        <TabLabelContext value={MessageConstants.drawer.vault}>
          <EmptyViewWithTitle title="No documents" subtitle="Add one with the button above" />
        </TabLabelContext>
        <ListViewItemSeparator />
        <EmptyViewWithTitle title="No payments" />
        <ListViewItemSeparator />
        <EmptyViewWithTitle noFlex title="None in this part of the page" />
      </Samples>
      <Samples name="A page that couldn't be loaded">
        <PageNotice text={error} button={{ title: tryAgain, onPress: () => {} }} />
      </Samples>
      <Samples name="HTML">
        <HtmlTheme source={hostile} style={{ fontSize: 14 }} />
        <HtmlTheme
          customColor={Colors.punch}
          source="<h3>A heading</h3><ol><li>One</li><li>Two</li></ol>"
          style={{ fontSize: 12 }}
        />
      </Samples>
      <SpinnerView />
    </Sheet>
  );
}
