/*
 * Checks the whole menu that an account gets, from its switches to the titled sections. Each case
 * names only the switches in which it differs from a plain consumer; they are laid over that
 * account and run through the filter and the grouping. The result is written as one line per
 * section, so a missing entry, an extra one and a wrong order all fail.
 */
import { type SideMenuAccount, sideMenuFor, sideMenuSections } from "./sideMenu";

const allSections = { showHTG: true, showVPN: true, showSecurityAssessment: true };
/**
 * `isAllowChangePassword` is false, and yet the first case shows Account Password: the switch
 * counts only for an SSO user.
 */
const subscriber: SideMenuAccount = {
  isBusinessEdition: false,
  isNoActiveServiceAccount: false,
  isSecondBrandUser: false,
  isSSOUser: false,
  isHostedIdentityUser: false,
  isAllowChangePassword: false,
  hideBilling: false,
  isTranslateAvailable: true,
  sections: allSections,
};
/**
 * Both cases that use this leave the three section switches on, which shows that they bring
 * nothing back for such an account.
 */
const withoutService = { isNoActiveServiceAccount: true };

// Worked through for the partner's customer: SSO drops Security Questions, the lack of a hosted
// identity drops Billing Information, and the permission keeps Account Password.
test.each<[string, Partial<SideMenuAccount>, string[]]>([
  [
    "a consumer with everything",
    {},
    [
      "My Account: Services, Billing Information, Contact Information, Notification Preferences, Account Password, Security Questions, Logout",
      "Device Security: App Settings, Handset Threat Guard, Secure My Network",
      "Other: Account Language, Legal Documents",
    ],
  ],
  [
    "a partner's customer who may change the password",
    { isSSOUser: true, isAllowChangePassword: true },
    [
      "My Account: Services, Contact Information, Notification Preferences, Account Password, Logout",
      "Device Security: App Settings, Handset Threat Guard, Secure My Network",
      "Other: Account Language, Legal Documents",
    ],
  ],
  [
    "a user of the hosted identity service",
    { isSSOUser: true, isHostedIdentityUser: true, sections: { ...allSections, showHTG: false } },
    [
      "My Account: Services, Billing Information, Contact Information, Notification Preferences, Logout",
      "Device Security: App Settings, Secure My Network",
      "Other: Account Language, Legal Documents",
    ],
  ],
  [
    "the same at a partner without billing, translation or VPN",
    {
      isSSOUser: true,
      isHostedIdentityUser: true,
      hideBilling: true,
      isTranslateAvailable: false,
      sections: { ...allSections, showVPN: false },
    },
    [
      "My Account: Services, Contact Information, Notification Preferences, Logout",
      "Device Security: App Settings, Handset Threat Guard",
      "Other: Legal Documents",
    ],
  ],
  [
    "a business with its assessment",
    { isBusinessEdition: true, isTranslateAvailable: false, hideBilling: true },
    [
      "My Account: Services, Contact Information, Notification Preferences, Account Password, Security Questions, Logout",
      "Device Security: App Settings, Handset Threat Guard, Secure My Network",
      "Other: Security Tools, Legal Documents",
    ],
  ],
  [
    "a business without it",
    { isBusinessEdition: true, sections: { showHTG: false, showVPN: false, showSecurityAssessment: false } },
    [
      "My Account: Services, Billing Information, Contact Information, Notification Preferences, Account Password, Security Questions, Logout",
      "Device Security: App Settings",
      "Other: Account Language, Legal Documents",
    ],
  ],
  [
    "someone without an active service",
    { ...withoutService, isBusinessEdition: true },
    ["My Account: Services, Logout", "Device Security: App Settings", "Other: Legal Documents"],
  ],
  [
    "the second brand's subscriber without one",
    { ...withoutService, isSecondBrandUser: true },
    ["My Account: Logout", "Device Security: App Settings", "Other: Legal Documents"],
  ],
])("the menu of %s", (_whose, account, expected) => {
  // The merge is shallow: a case that gives `sections` replaces all three switches at once, which
  // is why some of them spread `allSections` first.
  const sections = sideMenuSections(sideMenuFor({ ...subscriber, ...account }));
  // The visible texts are compared, so a change of wording in the message table fails here too.
  expect(sections.map(({ title, data }) => `${title}: ${data.map(({ key }) => key).join(", ")}`)).toEqual(expected);
});
