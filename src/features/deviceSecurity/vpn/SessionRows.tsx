/*
 * Draws three rows about the VPN session: its duration, location and IP address. Each row shows a
 * spinner while the page is loading, and otherwise its value or a placeholder. The duration
 * follows a running clock, the other two come straight from the session that the page's logic
 * hands in.
 */
import { Observer } from "mobx-react-lite";
import { View } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { VpnManager } from "@/stores/VpnManager";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { SpinnerView } from "@/ui/views/SpinnerView";
import type { VpnLandingLogic } from "./useVpnLandingLogic";
import { vpnStyle } from "./vpnStyle";

/**
 * Also replaces an empty string, because the row picks it with `||`: a session recorded without a
 * server name shows the dashes.
 */
const defaultSessionValue = "---";

function SessionRow({ title, value, isLoading }: { title: string; value?: string; isLoading: boolean }) {
  const styles = useStyles(vpnStyle);
  return (
    <>
      <View accessible style={styles.row} testID="vpn_session_row">
        <Text bold style={styles.rowTitle}>
          {title}
        </Text>
        {isLoading ? <SpinnerView small /> : <Text style={styles.rowValue}>{value || defaultSessionValue}</Text>}
      </View>
      <ListViewItemSeparator />
    </>
  );
}

/** The figures of the connection that is up. */
export function SessionRows({ logic: { shownSession, vpnClock, showLoading } }: { logic: VpnLandingLogic }) {
  const { sessionDuration, virtualLocation, virtualIpAddress } = MessageConstants.VPN;
  // The clock is read inside `Observer`, so a tick redraws the duration row alone. Without a
  // session the `&&` gives undefined, and the dashes show whatever the clock says.
  return (
    <>
      <Observer>
        {() => (
          <SessionRow
            title={sessionDuration}
            value={shownSession && VpnManager.secondsToHourMinSec(vpnClock.seconds)}
            isLoading={showLoading}
          />
        )}
      </Observer>
      <SessionRow title={virtualLocation} value={shownSession?.server} isLoading={showLoading} />
      <SessionRow title={virtualIpAddress} value={shownSession?.address} isLoading={showLoading} />
    </>
  );
}
