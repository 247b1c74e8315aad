import { openUrl } from "@/app/utils/links";
import { deviceInfo } from "@/platform/deviceInfo";
import { os } from "@/platform/os";

export const usePlatform = () => ({
  isPlatformAndroid: os === "android",
  isPlatformIOS: os === "ios",
  isTablet: deviceInfo.isTablet(),
  openUrl,
});
