/**
 * Holds the English texts for the VPN and the device scan, as data without logic. Three VPN
 * answers, such as `whatIsVpnContent`, are HTML whose tags must stay balanced; other messages use
 * \n for line breaks. Under `riskData`, a risk has one pair of header and description for when it
 * is detected and one for when all is well. Malware and operating system texts are split further
 * by `Android` and `IOS` endings, so a new wording is needed for both. `dateFormat` is a pattern,
 * not a sentence: 03/05/2024 2:07:09 PM fits it, with an unpadded 12-hour clock.
 */
export const deviceSecurity = {
  vpn: {
    title: "Secure My Network",
    manageVPN: {
      vpn: "VPN",
      myTrustedNetwork: "My Trusted Networks",
      vpnNetworkIsOn: "Private Network is On",
      vpnNetworkIsOff: "Private Network is Off",
      currentSessionAnalysis: "Current Session Analytics",
      sessionDuration: "Session Duration",
      virtualLocation: "Virtual Location",
      virtualIpAddress: "Virtual IP address",
      addCurrentNwToMyNW: "Add Current Network to My Trusted Networks",
      vpnSecureNWFaq: "VPN Secure Network FAQs",
      whatIsVpn: "What is a VPN?",
      whatIsVpnContent:
        "<div><p>A virtual private network (VPN) encrypts the data that your phone sends and receives over Wi-Fi, so that others on the same network cannot read it.</p></div>",
      whenShouldIUseTheVpn: "When Should I Use a VPN?",
      whenShouldIUseTheVpnContent:
        "<div><p>Use the VPN whenever you connect to a public or unsecured Wi-Fi network, such as the ones in coffee shops, hotels and airports.</p><p>Anyone can join these networks, so a hacker could see what you do online or steal your passwords and other personal information.</p></div>",
      whenShouldTrustNetwork: "When Should I Trust a Network?",
      whenShouldTrustNetworkContent:
        '<div class="trustedNetwork"><p class="trustedNetworkTitle">You can trust a Wi-Fi network that is:</p><ul><li>Private: you know who owns it and who can use it, like your network at home.</li><li>Encrypted and protected by a strong password, one that is long and hard to guess.</li></ul><br>On every other network, we recommend that you turn the VPN on.</div>',
      removeTitle: "Remove Network",
      networkAlreadyExists: "Network Already Exists",
      removeNetworkMessage: "Are you sure you want to remove this network from your trusted networks?",
      device_limit_message:
        "VPN Service is limited to a maximum of five devices.\n\nTo access VPN on this device, log out of another device where VPN is active.",
      authentication_error: "Not able to Authenticate Vpn",
      permission_error: "Please turn on the Permissions from settings to use vpn on your device properly.",
      sameInstance: "We are unable to setup the vpn for you. Please kill the app and try again.",
      configMessage:
        "VPN Configurations are necessary to setup and use MyCorvane VPN. Please choose 'Allow' on the Add VPN Configurations message.",
      disclosureTitle: "Disclosure",
      disclosureMessage:
        "We don't collect any personal identifying information except an email address, device identifier and basic session related information (time online, amount of data transferred, IP address for the session). This information is only collected so that we can deliver the service, manage our server network and detect fraud. We don't sell this information or use it for any other Purposes.",
      notAllow: "Don't Allow",
      allow: "Allow",
      connectOnDemand: "Connect On Demand",
      connectOnDemandMessage:
        "Would you like the VPN to connect automatically with “Connect On Demand”?\n\nYou can always change this from the VPN settings in your device settings.",
      error: "Something Went Wrong",
      connectionIssue: "Connection Issue for Vpn",
      networkError: "Issue with the connected network For Vpn in Page",
      incorrectCred: "Incorrect Credentials",
      networkAlreadyListed: "This network is already on your list of trusted networks.",
    },
  },
  htgScan: {
    message: "Handset Threat Guard \n has scanned your device",
    successStatus: "No Risks Detected",
    failStatus: "Risks Detected",
    viewDetails: "View Details",
    scanDate: "Scan Date: ",
    detailSubTitle: "Need Assistance?",
    detailSubText: "Click the link below to contact with Specialist now.",
    detailContactEmail: "Contact Specialist via Email >",
    detailContactPhone: "Contact Specialist via Phone >",
    detailContactSMS: "Contact Specialist via Text >",
    noScan: "No scans yet.",
    noPastScans: "No past scans yet.",
    locationEnableMsg: "To continue, turn on device location, which uses Google's location service.",
    latestScan: "Latest Scan",
    pastScans: "Past Scans",
    dateFormat: "MM/DD/YYYY h:mm:ss A",
    disclosureTitle: "Disclosure",
    disclosureMessage:
      "To help us scan and secure your device from unknown threats, we need permission to access your location. \n\n We use your location in the background to scan your network security and alert you to any unsecure networks.",
    notifications: "Notifications",
    enableNotifications: "Enable Notifications",
    notificationMessage: "Would you like to receive an in-app notification if this type of risk is discovered?",
    riskData: {
      passcodeDetected: {
        displayName: "Passcode Detected",
        riskDetectedHeader: "No Device Protection Detected",
        riskDetectedDescription:
          "Your device is not protected by a passcode or biometric authentication. Anyone who picks it up can see your personal information. Please set up a passcode in your device settings.",
        riskGoodHeader: "Passcode or Biometric Authentication Protected",
        riskGoodDescription:
          "Your device is protected by a passcode or biometric authentication, which keeps others out of your personal information.",
      },
      nonRootedDevice: {
        displayName: "Non-Rooted Device",
        riskDetectedHeader: "Rooted Device Found",
        riskDetectedDescription:
          "Your device has been rooted or jailbroken. This removes the protections of its operating system, so that harmful apps can take control of it. Please restore your device to its original state.",
        riskGoodHeader: "Your Device is not rooted",
        riskGoodDescription: "The protections of your device’s operating system are in place.",
      },
      malwareScan: {
        displayNameAndroid: "Malware Scan",
        displayNameIOS: "Financial Malware Scan",
        riskDetectedHeaderAndroid: "Device Malware Found",
        riskDetectedHeaderIOS: "Financial Malware Found",
        riskDetectedDescriptionAndroid:
          "We found an app on your device that may steal your information or harm your device. Please remove it as soon as possible.",
        riskDetectedDescriptionIOS:
          "We found malware on your device that may steal your banking information. Please remove the apps that you do not recognize and change your banking passwords from another device.",
        riskGoodHeaderAndroid: "No Device Malware Found",
        riskGoodHeaderIOS: "No Financial Malware Found",
        riskGoodDescriptionAndroid: "We did not find any harmful apps on your device.",
        riskGoodDescriptionIOS: "We did not find any malware on your device that targets your banking information.",
      },
      operatingSystemCurrent: {
        displayName: "Operating System Current",
        riskDetectedHeaderAndroid: "Android is outdated",
        riskDetectedHeaderIOS: "iOS Update Found",
        riskDetectedDescriptionAndroid:
          "Your device does not have the latest version of Android. Updates fix security issues that hackers know about. Please update your device in its settings.",
        riskDetectedDescriptionIOS:
          "A new version of iOS is available for your device. Updates fix security issues that hackers know about. Please update your device in its settings.",
        riskGoodHeaderAndroid: "Android is up to date",
        riskGoodHeaderIOS: "iOS is Up-to-date",
        riskGoodDescriptionAndroid: "Your device has the latest version of Android, with its latest security fixes.",
        riskGoodDescriptionIOS: "Your device has the latest version of iOS, with its latest security fixes.",
      },
      secureWiFi: {
        displayName: "Secure Wi-Fi",
        riskDetectedHeader: "Unsecured Wi-Fi found",
        riskDetectedDescription:
          "You are connected to a Wi-Fi network that is not secure. Others may be able to see what you do online. Please disconnect from it or use a VPN.",
        riskGoodHeader: "No Wi-Fi Issues found",
        riskGoodDescription: "We did not find any issues with the Wi-Fi network that you are using.",
      },
      playStoreVerified: {
        displayName: "Play Store Verified",
        riskDetectedHeader: "Install from unknown sources",
        riskDetectedDescription:
          "Your device allows apps to be installed from unknown sources. These apps have not been verified and may be harmful. Please turn this option off in your device settings.",
        riskGoodHeader: "Install from unknown sources",
        riskGoodDescription: "Your device does not allow apps to be installed from unknown sources.",
      },
      smsSecure: {
        displayName: "SMS Secure",
        riskDetectedHeader: "SMS Stealers Found",
        riskDetectedDescription:
          "We found an app on your device that can read your text messages, including your verification codes. Please remove it as soon as possible.",
        riskGoodHeader: "No SMS Stealers Found",
        riskGoodDescription: "We did not find any apps on your device that steal your text messages.",
      },
      deviceEmulatorFree: {
        displayName: "Device Emulator Free",
        riskDetectedHeader: "Device Emulator Found",
        riskDetectedDescription:
          "This app is running on a device emulator, where your information may not be safe. Please use the app on your own phone.",
        riskGoodHeader: "No Device Emulator Found",
        riskGoodDescription: "This app is running on a real device, not on an emulator.",
      },
      deviceVirtualFree: {
        displayName: "Virtual Environment Device",
        riskDetectedHeader: "Virtual Device Found",
        riskDetectedDescription:
          "This app is running in a virtual environment, where other apps may be able to see your information. Please install the app directly on your phone.",
        riskGoodHeader: "No Virtual Device Found",
        riskGoodDescription: "This app is not running in a virtual environment.",
      },
      assistance: {
        riskAssistanceHeader: "Need assistance with this risk?",
        riskAssistanceDescription: "Contact a Specialist, who will help you resolve it.",
      },
      appVulnerabilities: "App Vulnerabilities",
    },
  },
};
