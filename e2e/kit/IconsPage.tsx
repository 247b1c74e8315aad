/*
 * Shows the icons and pictures of the app's tables on one page, with samples of icon colours and
 * tab icons between them. The glyphs and the onboarding, credit and vault pictures are read from
 * the tables, so an entry added there appears here without a change.
 */
import { View as Row } from "react-native";
import { Colors } from "@/tables/Colors";
import { Images } from "@/tables/Images";
import { Text } from "@/ui/base/Text";
import { AlertSvg } from "@/ui/icons/AlertSvg";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { CreditSvg } from "@/ui/icons/CreditSvg";
import { HomeSvg } from "@/ui/icons/HomeSvg";
import { Icons } from "@/ui/icons/Icons";
import { Image, type ImageProps } from "@/ui/icons/Image";
import { SupportActiveSvg } from "@/ui/icons/SupportActiveSvg";
import { SupportSvg } from "@/ui/icons/SupportSvg";
import { VaultSvg } from "@/ui/icons/VaultSvg";
import { CircleWithCheckMark } from "@/ui/views/CircleWithCheckMark";
import { Samples, Sheet } from "./Sheet";

/**
 * The plain View of React Native is imported as Row, but it only becomes a row through a style
 * such as this one.
 */
const wrapped = { flexDirection: "row", flexWrap: "wrap", gap: 12, alignItems: "center" } as const;
/**
 * The tab icons share one size and colour, so they differ in shape alone.
 */
const tab = { width: 24, height: 24, fill: Colors.vqBlue, stroke: Colors.vqBlue };
/**
 * The three groups are merged by name: if two had a picture of the same name, only the later one
 * would be shown.
 */
const pictures = Object.entries({ ...Images.onboarding, ...Images.credit, ...Images.vault });

/**
 * The name of a font in the table is passed as a prop set to true, so it has to be the name of a
 * flag that AppThemeIcon knows, such as materialIcon. Glyph names are the React keys and can't
 * repeat within a font.
 */
export const IconsPage = () => (
  <Sheet>
    {Object.entries(Icons).map(([font, glyphs]) => (
      <Samples key={font} name={font}>
        <Row style={wrapped}>
          {Object.values(glyphs).map((name) => (
            <AppThemeIcon key={name} {...{ [font]: true }} name={name} size={28} />
          ))}
        </Row>
      </Samples>
    ))}
    <Samples name="Colours of icons">
      <Row style={wrapped}>
        <AppThemeIcon materialIcon overrideIconColor greenPalette name="check" size={28} />
        <AppThemeIcon materialIcon overrideIconColor redPalette name="warning" size={28} />
        <AppThemeIcon materialIcon overrideIconColor sectionHeaderTitle name="star" size={28} />
        <Row style={{ width: 40, flexDirection: "row" }}>
          <CircleWithCheckMark />
        </Row>
        <Row style={{ width: 40, flexDirection: "row" }}>
          <CircleWithCheckMark customColor={Colors.gray500} />
        </Row>
      </Row>
    </Samples>
    <Samples name="Tabs">
      <Row style={wrapped}>
        <HomeSvg {...tab} />
        <AlertSvg {...tab} />
        <VaultSvg {...tab} />
        <CreditSvg {...tab} />
        <SupportSvg {...tab} />
        <SupportActiveSvg {...tab} />
      </Row>
    </Samples>
    <Samples name="Pictures">
      <Row style={[wrapped, { backgroundColor: Colors.gray500, padding: 8 }]}>
        <Image source={Images.whiteBackIcon} />
        <Image source={Images.menuIcon} />
      </Row>
      {pictures.map(([name, source]) => (
        <Row key={name} style={wrapped}>
          <Image source={source as ImageProps["source"]} />
          <Text>{name}</Text>
        </Row>
      ))}
    </Samples>
  </Sheet>
);
