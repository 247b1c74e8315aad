/*
 * Draws the frame in which a package is shown, with an optional band at the top and the caller's
 * content below it. The look decides the colours of both frame and band.
 */
import type { PropsWithChildren } from "react";
import { View as PlatformView } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { useStyles } from "@/ui/theme/useStyles";
import { RowArrow } from "@/ui/views/RowArrow";
import type { ChosenPackage } from "./packagePrices";
import { packageStyles } from "./packageStyles";

/** "gain" is a package that brings more than the one held. */
export type PackageLook = "active" | "gain" | "plain";

/**
 * Has one entry for each `PackageLook`, as it is indexed by the look; a new look needs an entry
 * here too. Each entry is spread into the outer `View` as a prop.
 */
const frames = {
  active: { sectionHeaderTitle: true },
  gain: { greenPalette: true },
  plain: { placeholders: true },
} as const;

interface PackageBoxProps {
  look: PackageLook;
  /** The text of the band at the top. Without one there is no band. */
  heading?: string;
  isHeadingBold?: boolean;
  /**
   * The arrow sits inside the band, so it has no effect without a `heading`.
   */
  hasArrow?: boolean;
  /** Unscaled. */
  spaceBelow?: number;
}

/** The frame around a package, wherever one is shown. */
export function PackageBox({
  look,
  heading,
  isHeadingBold = true,
  hasArrow,
  ...props
}: PropsWithChildren<PackageBoxProps>) {
  const styles = useStyles(packageStyles);
  const isActive = look === "active";
  // Only an undefined heading drops the band; an empty string still draws it. In the same way a
  // `spaceBelow` of 0 is kept, and 15 stands in only when none is given.
  return (
    <View borderPalette noBackground enforceChildProperties {...frames[look]} viewStyle={styles.card}>
      {heading !== undefined && (
        <View
          enforceChildProperties
          sectionHeaderTitle={isActive}
          sectionBackground={!isActive}
          viewStyle={styles.band}
        >
          <Text bold={isHeadingBold} whiteText={isActive} style={styles.status}>
            {heading}
          </Text>
          {hasArrow && <RowArrow headerIcon={isActive} />}
        </View>
      )}
      <PlatformView style={styles.body(props.spaceBelow ?? 15)}>{props.children}</PlatformView>
    </View>
  );
}

export function SeatLine({ item }: { item: ChosenPackage }) {
  const styles = useStyles(packageStyles);
  // Nothing is drawn for a package without a value here, and an empty string or a 0 counts as
  // none.
  if (!item.Featurevalue) return null;
  return (
    <Text
      style={styles.seats}
    >{`${item.Featurevalue} ${MessageConstants.manageAccount.service.employeeLicenses}`}</Text>
  );
}
