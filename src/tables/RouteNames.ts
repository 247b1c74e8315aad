/** The routes that are opened from outside the screens. */
export const RouteNames = {
  Onboarding: "Onboarding",
  OnboardingPage: "OnboardingPage",
  CheckPin: "CheckPin",
  BottomTabs: {
    AlertsStack: "Alerts",
    /** Lies in the tab: opened as "Alerts" with this `screen`. */
    Alerts: { AlertsLanding: "AlertsLanding" },
  },
  Drawer: {
    ServiceStack: "Services",
    HandsetThreatGuard: "HandsetThreatGuard",
    SecurityTools: "SecurityTools",
    /** An entry of the side drawer, not a route. */
    Logout: "Logout",
  },
} as const;
