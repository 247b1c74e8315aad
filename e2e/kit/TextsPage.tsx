/*
 * Shows the text faces, the kinds of button and the colour palettes. Faces and buttons are written
 * out one by one, while the palettes come from the theme's table, so a new one there gets its
 * sample here by itself.
 */
import { DefaultTheme, type PaletteFlags } from "@/tables/palettes";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { Samples, Sheet } from "./Sheet";

/**
 * Takes the flags from the first palette's keys, leaving out two that aren't shown as samples.
 * Without a first palette the list is empty. The cast is needed because Object.keys returns plain
 * strings.
 */
const flags = Object.keys(DefaultTheme.palettes[0] ?? {}).filter(
  (name) => name !== "mode" && name !== "defaultPalette",
) as (keyof PaletteFlags)[];

/**
 * Each flag is passed to its View as a prop set to true, and the Text inside gets no flag of its
 * own.
 */
export const TextsPage = () => (
  <Sheet>
    <Samples name="Faces">
      <Text>Regular: The quick brown fox</Text>
      <Text medium>Medium: The quick brown fox</Text>
      <Text semiBold>Semi-bold: The quick brown fox</Text>
      <Text bold>Bold: The quick brown fox</Text>
      <Text extraBold>Extra bold: The quick brown fox</Text>
      <Text lightItalic>Light italic: The quick brown fox</Text>
      <Text center>Centred</Text>
      <Text right>At the end</Text>
    </Samples>
    <Samples name="Buttons">
      <Button buttonPrimary noTopMargin title="Primary" />
      <Button buttonPrimary noTopMargin title="With a subtitle" subtitle="Below the title" />
      <Button buttonPrimary noTopMargin disabled title="Disabled" />
      <Button buttonSecondary noTopMargin shadow title="Secondary with shadow" />
      <Button outline noTopMargin title="Outline" />
      <Button outline alertSecondary noTopMargin title="Outline in an alert" />
      <Button transparent link noTopMargin title="Transparent" />
      <Button singleLine link noTopMargin title="A single line" />
    </Samples>
    <Samples name="Palettes">
      {flags.map((flag) => (
        <View key={flag} {...{ [flag]: true }} viewStyle={{ padding: 12, borderRadius: 6 }}>
          <Text>{flag}</Text>
        </View>
      ))}
    </Samples>
  </Sheet>
);
