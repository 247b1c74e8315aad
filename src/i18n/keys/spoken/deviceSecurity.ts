/**
 * Gives the keys of the spoken texts for device security, in three groups: app settings, VPN and
 * `htg`. Below `DeviceSecurity`, which the paths write as `deviceSecurity`, a key repeats the
 * names of the members that lead to it: `vpn.vpnEnableSwitchHint` holds
 * `accessibility.deviceSecurity.vpn.vpnEnableSwitchHint`. Rename a member and its path together to
 * keep that match. A switch has two hints, one for enabling and one for disabling. `as const`
 * keeps each key as a literal type instead of a plain `string`.
 */
export const deviceSecurity = {
  DeviceSecurity: {
    appSettings: {
      biometricEnableSwitchHint: "accessibility.deviceSecurity.appSettings.biometricEnableSwitchHint",
      biometricDisableSwitchHint: "accessibility.deviceSecurity.appSettings.biometricDisableSwitchHint",
      wifiEnableSwitchHint: "accessibility.deviceSecurity.appSettings.wifiEnableSwitchHint",
      wifiDisableSwitchHint: "accessibility.deviceSecurity.appSettings.wifiDisableSwitchHint",
      resetMobilePinLabel: "accessibility.deviceSecurity.appSettings.resetMobilePinLabel",
      resetMobilePinHint: "accessibility.deviceSecurity.appSettings.resetMobilePinHint",
    },
    vpn: {
      vpnEnableSwitchHint: "accessibility.deviceSecurity.vpn.vpnEnableSwitchHint",
      vpnDisableSwitchHint: "accessibility.deviceSecurity.vpn.vpnDisableSwitchHint",
    },
    htg: {
      latestScanRowTextHint: "accessibility.deviceSecurity.htg.latestScanRowTextHint",
      pastScanRowTextHint: "accessibility.deviceSecurity.htg.pastScanRowTextHint",
      htgNotificationEnableSwitchHint: "accessibility.deviceSecurity.htg.htgNotificationEnableSwitchHint",
      htgNotificationDisableSwitchHint: "accessibility.deviceSecurity.htg.htgNotificationDisableSwitchHint",
      detailContactEmail: "accessibility.deviceSecurity.htg.detailContactEmail",
      detailContactPhone: "accessibility.deviceSecurity.htg.detailContactPhone",
      detailContactSMS: "accessibility.deviceSecurity.htg.detailContactSMS",
      yourDeviceHasNoRiskLabel: "accessibility.deviceSecurity.htg.yourDeviceHasNoRiskLabel",
      yourDeviceIsAtRiskLabel: "accessibility.deviceSecurity.htg.yourDeviceIsAtRiskLabel",
    },
  },
} as const;
