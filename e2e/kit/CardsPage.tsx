/*
 * Renders a sheet of sample links, cards and rows to look at and to tap. The tappable samples
 * share one counter, shown in the heading of the first group, so a tap on a card or a row changes
 * the number above the links. The switch in the last row has its own state and doesn't count.
 */
import { useState } from "react";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { type IconName, Icons } from "@/ui/icons/Icons";
import { Card } from "@/ui/views/Card";
import { ListRow } from "@/ui/views/ListRow";
import { Switch } from "@/ui/views/Switch";
import { Samples, Sheet } from "./Sheet";

const icon = (name: IconName) => <AppThemeIcon materialIcon name={name} size={24} />;

export function CardsPage() {
  const [taps, setTaps] = useState(0);
  // The switch shows this value, so it moves only because its change is stored here.
  const [isOn, setOn] = useState(true);
  // Adds to the latest count instead of the one from the last render, so two taps before a redraw
  // raise 3 to 5 and not to 4.
  const count = () => setTaps((before) => before + 1);
  return (
    <Sheet>
      <Samples name={`Links, tapped ${taps} times`}>
        <TextLink align="left" title="Forgot Your Password?" onPress={count} />
        <TextLink align="center" title="Not Now" onPress={count} />
        <TextLink align="right" bold title="Edit" onPress={count} />
      </Samples>
      <Samples name="Cards">
        <Card onPress={count}>
          <Text bold style={{ fontSize: 16 }}>
            Address
          </Text>
          <Text style={{ fontSize: 14 }}>12 Maple Street, Springfield</Text>
        </Card>
        <Card>
          <ListRow title="Credit limit" value="$12,500" />
          <ListRow title="Recommended limit for this business" value="$1,250,000" last />
        </Card>
      </Samples>
      <Samples name="Rows">
        <ListRow icon={icon(Icons.materialIcon.language)} title="Language" value="English" onPress={count} />
        <ListRow
          icon={icon(Icons.materialIcon.schedule)}
          title="Past reports of all the bureaus that you have chosen"
          subtitle="Last refreshed 03/15/2024"
          onPress={count}
        />
        <ListRow
          last
          title="Wi-Fi scanning"
          control={<Switch accessibilityLabel="Wi-Fi scanning" value={isOn} onValueChange={setOn} />}
        />
      </Samples>
    </Sheet>
  );
}
