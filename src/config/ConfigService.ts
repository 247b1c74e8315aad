import { buildSettings } from "@/platform/buildSettings";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { AppConstants } from "./AppConstants";

export interface BaseConfiguration {
  Environment: string;
  isProd: boolean;
  isStage: boolean;
  Locale: { Default: string };
  Authentication: {
    /** An https address without a trailing slash. */
    Issuer: string;
    ClientId: string;
    RedirectUrl: string;
    Scopes: string;
    GrantType: string;
    ClientSecret: string;
  };
  Api: {
    /** A host without scheme or path. */
    BaseUrl: string;
    InternalService: string;
    RegistrationService: string;
    CorvaneRegistrationService: string;
    RegisterUrl: string;
    MfaService: string;
    SSOService: string;
    RSSService: string;
  };
}

/** Hosts and credentials are read when they are asked for. Only development knows a local back end. */
function configuration(environment: "production" | "staging" | "development"): BaseConfiguration {
  const localBackEnd = () => (environment === "development" ? buildSettings.LOCAL_BACK_END : "");
  return {
    Environment: environment === "production" ? "production" : "development",
    isProd: environment === "production",
    isStage: environment === "staging",
    Locale: { Default: "en-US" },
    Authentication: {
      get Issuer() {
        return localBackEnd() ? `https://${localBackEnd()}/identity` : buildSettings.TOKEN_ISSUER;
      },
      get ClientId() {
        return buildSettings.CLIENT_ID;
      },
      get RedirectUrl() {
        return `${buildSettings.CLIENT_ID}://oauthredirect`;
      },
      Scopes: "openid profile offline_access email",
      GrantType: "password",
      get ClientSecret() {
        return buildSettings.CLIENT_SECRET;
      },
    },
    Api: {
      get BaseUrl() {
        return localBackEnd() || buildSettings.API_HOST;
      },
      InternalService: "/MobileBusinessAPI/api/v1/MobileApi/ProcessRequest",
      RegistrationService: "/PublicAPIV3/RegistrationService/rest",
      CorvaneRegistrationService: "/PublicAPIV3/CorvaneRegistration/rest/",
      RegisterUrl: "/PublicAPIV3/CorvaneRegistration/rest",
      MfaService: "/PublicAPIV3/MFA/rest",
      SSOService: "/PublicAPIV3/SSOService/rest",
      RSSService: "/PublicAPIV3/RSSService/",
    },
  };
}

const ProductionConfiguration = configuration("production");
const StagingConfiguration = configuration("staging");
const DevelopmentConfiguration = configuration("development");

/** The brand and environment tests answer from the last `get()`. */
class Service {
  private buildFlavour = "myCorvane";
  private buildVariant = "PRODUCTION";

  get(): BaseConfiguration {
    const { FLAVOR, VARIANT } = VAZIdariz.getConstants();
    this.buildFlavour = FLAVOR;
    this.buildVariant = VARIANT;
    if (VARIANT === "PRODUCTION") return ProductionConfiguration;
    return VARIANT === "STAGE" ? StagingConfiguration : DevelopmentConfiguration;
  }

  isProdSettings() {
    return this.buildVariant === "PRODUCTION";
  }

  isBrightwardApp() {
    return this.buildFlavour === "bwd";
  }

  isMyCorvaneApp() {
    return this.buildFlavour === "myCorvane";
  }

  isCorvaneBusinessApp() {
    return this.buildFlavour === "corvaneBusiness";
  }

  /** The brand's name as the user knows it. */
  appName() {
    const { corvaneBusiness, bwd, myCorvane } = AppConstants.appDetails.appName;
    if (this.isCorvaneBusinessApp()) return corvaneBusiness;
    return this.isBrightwardApp() ? bwd : myCorvane;
  }
}

export const ConfigService = new Service();
