import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { http } from "@/platform/http";
import { AccountStore } from "@/stores/AccountStore";
import type { BrandingOption, PartnerDetails, RetailerBrandingData } from "@/stores/accountRecords";
import { RegistrationStore } from "@/stores/RegistrationStore";

/** Logos for dark mode have the same name, one folder further down. */
export function getLogoImageURL(url: string) {
  if (!url) return "";
  const nameStart = url.lastIndexOf("/") + 1;
  return `${url.slice(0, nameStart) || "/"}darkMode/${url.slice(nameStart)}`;
}

export function getRetailerBrandingData(brandingOption?: Partial<BrandingOption> | null): RetailerBrandingData {
  const { associationText, secondaryText } = brandingOption ?? {};
  const imagePath = brandingOption?.imagePath || "";
  const imageName = brandingOption?.imageName || "";
  return {
    isFirstCall: false,
    isDarkImageExist: false,
    lightImageUrl: imagePath && !imagePath.includes(imageName) ? imagePath + imageName : imagePath,
    darkImageUrl: "",
    useRetailerLogo: false,
    ...(associationText && { associationText }),
    ...(secondaryText && { secondaryText }),
  };
}

/** Works out the partner's logo and keeps it until logout. Fails, and keeps nothing, when the logo's host is unreachable. */
export async function getImageDataFromPartnerDetails(): Promise<RetailerBrandingData> {
  const partner = await AccountStore.partnerDetails.get();
  let logo = getRetailerBrandingData();
  if (partner?.useRetailerLogo && partner.brandingOption) {
    logo = { ...getRetailerBrandingData(partner.brandingOption), useRetailerLogo: true };
  } else {
    logo.lightImageUrl = partner?.mobileLogoImageURL || partner?.imageURLLarge || "";
    const darkImageUrl = getLogoImageURL(logo.lightImageUrl);
    if (darkImageUrl && (await http.request(darkImageUrl)).status === 200) {
      logo = { ...logo, isDarkImageExist: true, darkImageUrl };
    }
  }
  await AccountStore.retailerBrandingData.set(logo);
  return logo;
}

/** The name of the brand's own logo among the onboarding images. */
export function getDefaultLogo(theme: { mode: string }) {
  const brand = ConfigService.isBrightwardApp() ? "bwd" : ConfigService.isCorvaneBusinessApp() ? "business" : "corvane";
  return `${brand}Logo${theme.mode === AppConstants.Theme.Light ? "Light" : "Dark"}` as const;
}

/** The title of the terms document, which differs by brand and partner. */
export function getTermsTitle(
  isRegistration: boolean,
  partner?: Pick<PartnerDetails, "partnerId" | "termsOfUseLegalDocumentLabel"> | null,
) {
  const { termsUse, termsCondition } = MessageConstants.LegalDocs;
  const { bwdPartnerId, qrelPartnerId } = AppConstants.partnerID;
  if (isRegistration) return RegistrationStore.isCorvaneBrand ? termsUse : termsCondition;
  if (partner?.partnerId === bwdPartnerId || partner?.partnerId === qrelPartnerId) return termsUse;
  return partner?.termsOfUseLegalDocumentLabel || termsCondition;
}
