/*
 * Gathers the platform checks and the link opener in a new object at each call.
 */
import { deviceInfo } from "@/platform/deviceInfo";
import { os } from "@/platform/os";
import { openUrl } from "@/utils/links";

export const usePlatform = () => ({
  isPlatformAndroid: os === "android",
  isPlatformIOS: os === "ios",
  isTablet: deviceInfo.isTablet(),
  openUrl,
});
