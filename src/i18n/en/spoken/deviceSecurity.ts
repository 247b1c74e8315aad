/**
 * Holds spoken labels and hints for the app settings, VPN and device scan screens. The switch
 * hints start with a space and lack a subject, so they need words before them, and dropping the
 * space would run the two together. The %@ in the biometric hints is a placeholder and has to
 * survive any rewording.
 */
export const deviceSecurity = {
  deviceSecurity: {
    appSettings: {
      biometricEnableSwitchHint: " to enable the %@",
      biometricDisableSwitchHint: " to disable the %@",
      wifiEnableSwitchHint: " to enable the WIFI scanning",
      wifiDisableSwitchHint: " to disable the WIFI scanning",
      resetMobilePinLabel: "reset mobile pin",
      resetMobilePinHint: "double tap to reset your mobile pin",
    },
    vpn: { vpnEnableSwitchHint: " to enable the vpn", vpnDisableSwitchHint: " to disable the vpn" },
    htg: {
      latestScanRowTextHint: "double tap to open details of this scan result",
      pastScanRowTextHint: "double tap to open scan of this scan",
      htgNotificationEnableSwitchHint: " to enable the notification",
      htgNotificationDisableSwitchHint: " to disable the notification",
      detailContactEmail: "contact specialist via email",
      detailContactPhone: "contact specialist via phone",
      detailContactSMS: "contact specialist via text",
      yourDeviceHasNoRiskLabel: "Your device has no risk",
      yourDeviceIsAtRiskLabel: "Your device is at risk",
    },
  },
};
