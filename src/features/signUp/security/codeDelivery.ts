import type { SendMFARequest } from "@/api/RegisterMfaApi";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";

const events = AnalyticsEvents.signup;

/** The ways that a code can come, by the keys of their texts, in the order in which they are offered. */
export const deliveries = {
  email: { preference: "0", value: "Email", originalMethod: "TFAEmail", event: events.authEmailSelect },
  text: { preference: "1", value: "SMS", originalMethod: "TFASMS", event: events.authSMSSelect },
  phone: { preference: "3", value: "Voice", originalMethod: "TFAPhone", event: events.authPhoneSelect },
};

export type DeliveryMethod = keyof typeof deliveries;
export const deliveryMethods = Object.keys(deliveries) as DeliveryMethod[];

export function getMFARequest(method: DeliveryMethod, phoneNumber: string): SendMFARequest {
  const { preference, value, originalMethod } = deliveries[method];
  const { email, partnerId, retailerId, countrySelected } = RegistrationStore;
  return {
    MFAPreference: preference,
    MFAPreferenceValue: value,
    ...(method === "email" ? { Email: email } : { personalPhoneNo: phoneNumber }),
    originalMethod,
    IsIronvaleFlow: true,
    PartnerID: partnerId,
    RetailerID: retailerId,
    PersonalCountry: countrySelected,
  };
}
