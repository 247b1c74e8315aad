/*
 * Lays out the VPN page: the title with its switch, a status line, the session's figures, the
 * questions with their answers, and the dialogs. One call of `useVpnLandingLogic` supplies the
 * state and the handlers, and the same object goes on to `SessionRows` and `VpnDialogs`, so that
 * the parts show one state.
 */
import { ScrollView, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Container } from "@/ui/base/Container";
import { SafeArea } from "@/ui/base/SafeArea";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { Accordion } from "@/ui/views/Accordion";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { Switch } from "@/ui/views/Switch";
import { SessionRows } from "./SessionRows";
import { useVpnLandingLogic } from "./useVpnLandingLogic";
import { VpnDialogs } from "./VpnDialogs";
import { vpnStyle } from "./vpnStyle";

/** Not in a `BaseContainer`: a VPN that has cut the phone off must still be reached by its switch. */
export function VPNLandingPage() {
  const styles = useStyles(vpnStyle);
  const logic = useVpnLandingLogic();
  // Sets the switch, its hint, the status text and the text's colour together, so these can't
  // disagree. When it is true, the hint is the one for disabling and the text says that the
  // network is on.
  const { vpnSelected } = logic;
  const { VPN } = MessageConstants;
  const { vpnDisableSwitchHint, vpnEnableSwitchHint } = AccessibilityConstants.DeviceSecurity.vpn;

  // The header role lets a screen reader announce the title as a heading.
  const drawSectionTitle = (title: string) => (
    <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.section}>
      {title.toUpperCase()}
    </Text>
  );

  // While loading, the spinner takes the switch's place, so there is nothing to tap; the status
  // line stays. Its polite live region has Android read out a change without interrupting other
  // speech. The dialogs stand outside the `ScrollView` and are no part of the scrolled content.
  return (
    <Container screenBackground>
      <SafeArea style={styles.area}>
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.titleLine}>
            <Text sectionTitle extraBold style={styles.title}>
              {VPN.vpn}
            </Text>
            {logic.showLoading ? (
              <SpinnerView small />
            ) : (
              <Switch
                value={vpnSelected}
                accessibilityLabel={VPN.vpn}
                accessibilityHint={vpnSelected ? vpnDisableSwitchHint : vpnEnableSwitchHint}
                onValueChange={logic.handleVPNSwitchChange}
              />
            )}
          </View>
          <Text greenPalette={vpnSelected} accessibilityLiveRegion="polite" style={styles.status}>
            {vpnSelected ? VPN.vpnNetworkIsOn : VPN.vpnNetworkIsOff}
          </Text>
          <ListViewItemSeparator />
          {drawSectionTitle(VPN.currentSessionAnalysis)}
          <SessionRows logic={logic} />
          {drawSectionTitle(VPN.faq)}
          <Accordion items={logic.accordionData} onPress={logic.updateLayout} />
        </ScrollView>
        <VpnDialogs logic={logic} />
      </SafeArea>
    </Container>
  );
}
