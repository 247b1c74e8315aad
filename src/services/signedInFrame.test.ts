import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import {
  defaultAccountInformation,
  defaultServiceSections,
  type GetStartedFlow,
  type PartnerDetails,
} from "@/stores/accountRecords";
import { VpnStore } from "@/stores/VpnStore";
import { gateway } from "@/test/gateway";
import { showTab } from "@/utils/showTab";
import { checkFlowExistForGetStarted, completeGetStartedStep, updateGetStartedFlow } from "./getStartedFlows";
import { getImageDataFromPartnerDetails, getTermsTitle } from "./partnerBranding";
import { handleLogicForSSOUser, handleLogicForVPN } from "./signInFollowUps";

beforeEach(() => device.reset());

describe("the partner's logo", () => {
  const givePartner = (partner: Partial<PartnerDetails>) => AccountStore.partnerDetails.set(partner as PartnerDetails);

  test("has a dark variant when its host knows one", async () => {
    await givePartner({ mobileLogoImageURL: "https://logos.example/bank/logo.png", imageURLLarge: "unused" });
    gateway.answers({ "/bank/darkMode/logo.png": "" });
    const logo = {
      isFirstCall: false,
      isDarkImageExist: true,
      darkImageUrl: "https://logos.example/bank/darkMode/logo.png",
    };
    expect(await getImageDataFromPartnerDetails()).toMatchObject(logo);
    expect(await AccountStore.retailerBrandingData.get()).toMatchObject(logo);
  });

  test("of a retailer is taken as it is", async () => {
    const brandingOption = {
      imagePath: "https://logos.example/",
      imageName: "shop.png",
      associationText: "With",
      secondaryText: "",
    };
    await givePartner({ useRetailerLogo: true, brandingOption });
    expect(await getImageDataFromPartnerDetails()).toEqual({
      isFirstCall: false,
      isDarkImageExist: false,
      lightImageUrl: "https://logos.example/shop.png",
      darkImageUrl: "",
      useRetailerLogo: true,
      associationText: "With",
    });
  });

  test("isn't settled while its host can't be reached", async () => {
    await AccountStore.retailerBrandingData.clear();
    await givePartner({ imageURLLarge: "https://logos.example/logo.png" });
    await expect(getImageDataFromPartnerDetails()).rejects.toThrow();
    expect((await AccountStore.retailerBrandingData.get()).isFirstCall).toBe(true);
  });
});

test("the terms are titled by the partner", () => {
  const titles = [
    { partnerId: 536 },
    { partnerId: 1, termsOfUseLegalDocumentLabel: "Rules" },
    { partnerId: 1 },
    undefined,
  ];
  expect(titles.map((partner) => getTermsTitle(false, partner as PartnerDetails))).toEqual([
    "Terms of Use",
    "Rules",
    "Terms & Conditions",
    "Terms & Conditions",
  ]);
});

test("a tab without its service is hidden, the targets behind the tabs always", () => {
  AlertStore.showAlertsTab = false;
  expect([showTab(0, "home"), showTab(1, "alerts"), showTab(2, "vault"), showTab(5, "handsetthreatboard")]).toEqual([
    true,
    false,
    true,
    false,
  ]);
  AlertStore.showAlertsTab = true;
});

test("a get-started step is marked as done once", async () => {
  const step = { flowStepId: 7, flowName: "DOWNLOAD-OUR-MOBILE-APP", flowStepStatus: "NEW" };
  AccountStore.getStartedFlows = [step as GetStartedFlow];
  expect([checkFlowExistForGetStarted(step.flowName), updateGetStartedFlow(step.flowName)]).toEqual([true, true]);
  expect(updateGetStartedFlow("ADD-FAMILY-MEMBER")).toBe(false);
  await jest.advanceTimersByTimeAsync(0);
  expect(gateway.requests("updateUserStepItem")).toEqual([{ id: 7, name: step.flowName, status: "COMPLETED" }]);
});

test("a get-started step that was done before the dashboard was there is marked too", async () => {
  const account = structuredClone(defaultAccountInformation);
  account._unifiedAccountInfo.accountCreationDate = "03/16/2021";
  await AccountStore.accountInfo.set(account);
  AccountStore.getStartedFlows = [];
  const flow = { flowStepId: 9, flowName: "REVIEW-YOUR-CREDIT-SCORE", flowStepStatus: "NEW" };
  gateway.answers({ GetUserLetsgetStartedFlows: { flows: [flow] } });
  completeGetStartedStep(flow.flowName);
  await jest.advanceTimersByTimeAsync(0);
  expect(gateway.requests("updateUserStepItem")).toEqual([{ id: 9, name: flow.flowName, status: "COMPLETED" }]);
});

describe("after a sign-in", () => {
  const settled = () => jest.advanceTimersByTimeAsync(0);

  test("a partner bank's customer is reported with what led to the app", async () => {
    await AccountStore.isSSOUser.set(true);
    await AccountStore.persistedAppGuid.set("GUID");
    await handleLogicForSSOUser();
    AccountStore.isFromPellmontLink = true;
    AccountStore.memberId = "M1";
    device.deviceInfo.getInstallReferrer = async () => "?utm_source=bank";
    await handleLogicForSSOUser();
    await settled();
    const campaign =
      os === "ios" ? { ProviderToken: "123456", CampaignToken: "PellmontBank", MediaToken: "8" } : { Source: "bank" };
    const sent = gateway.requests("SaveCampaignData");
    expect(sent).toHaveLength(1);
    expect(sent[0]).toMatchObject({ ...campaign, IronvaleId: "M1", AppGuid: "GUID" });
  });

  test("the VPN is prepared for its subscribers; on iOS its client waits for the user's choice", async () => {
    const clientStarts = () => device.VPNModule.calls.filter(({ name }) => name === "initializeVPNSDK").length;
    await handleLogicForVPN();
    expect(clientStarts()).toBe(0);
    await AccountStore.serviceSections.set({ ...defaultServiceSections, showVPN: true });
    await handleLogicForVPN();
    await settled();
    expect(clientStarts()).toBe(os === "ios" ? 0 : 1);
    expect(gateway.requests("GetVPNAccountDetails")).toMatchObject([{ Action: "", SSID: os === "ios" ? "" : "Home" }]);
    await VpnStore.iosVPNOptionSelectedValue.set(false);
    await handleLogicForVPN();
    expect([clientStarts(), VpnStore.isVpnInitialized]).toEqual([1, true]);
  });

  test("a VPN client that fails on Android is recorded and tried again", async () => {
    if (os === "ios") return;
    VpnStore.isVpnInitialized = false;
    device.VPNModule.initializeVPNSDK = () => Promise.reject(new Error("no service"));
    device.VPNModule.getSSID = () => Promise.reject(new Error("no location"));
    gateway.answers({ GetVPNAccountDetails: {} });
    await handleLogicForVPN();
    await settled();
    expect(telemetry.errors).toEqual(["VPN Initialize Failed", "VPN Initialize Failed"]);
    expect([VpnStore.isVpnInitialized, gateway.requests("GetVPNAccountDetails").length]).toEqual([false, 1]);
  });
});
