import { buildSettings } from "@/platform/buildSettings";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { ConfigService } from "./ConfigService";

const tests = () => [
  ConfigService.isMyCorvaneApp(),
  ConfigService.isBrightwardApp(),
  ConfigService.isCorvaneBusinessApp(),
  ConfigService.isProdSettings(),
];

test("brand and environment follow the build, exactly as it spells them", () => {
  expect(tests()).toEqual([true, false, false, true]);
  const builds = [
    { FLAVOR: "bwd", VARIANT: "STAGE", environment: [false, true], answers: [false, true, false, false] },
    {
      FLAVOR: "corvaneBusiness",
      VARIANT: "PRODUCTION",
      environment: [true, false],
      answers: [false, false, true, true],
    },
    { FLAVOR: "BWD", VARIANT: "stage", environment: [false, false], answers: [false, false, false, false] },
  ];
  for (const { environment, answers, ...constants } of builds) {
    VAZIdariz.getConstants = () => constants;
    const { isProd, isStage } = ConfigService.get();
    expect([isProd, isStage]).toEqual(environment);
    expect(tests()).toEqual(answers);
    expect(ConfigService.get()).toBe(ConfigService.get());
  }
});

test("only development talks to a local back end", () => {
  buildSettings.LOCAL_BACK_END = "localhost:4100";
  const hostsOf = (VARIANT: string) => {
    VAZIdariz.getConstants = () => ({ FLAVOR: "bwd", VARIANT });
    const { Api, Authentication } = ConfigService.get();
    return [Api.BaseUrl, Authentication.Issuer];
  };
  expect(hostsOf("DEVELOPMENT")).toEqual(["localhost:4100", "https://localhost:4100/identity"]);
  expect(hostsOf("STAGE")).toEqual([buildSettings.API_HOST, buildSettings.TOKEN_ISSUER]);
  buildSettings.LOCAL_BACK_END = "";
  expect(hostsOf("DEVELOPMENT")).toEqual([buildSettings.API_HOST, buildSettings.TOKEN_ISSUER]);
});
