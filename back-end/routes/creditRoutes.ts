import { flag, type GatewayRoutes, given, text } from "../route";
import { sectionsOf } from "../seed/packages";
import type { Account } from "../world";

const isSecondBrand = ({ app }: Account) => app === "Bwd";

export const creditRoutes: GatewayRoutes = {
  "corvane:api/credit-monitoring/validateAuthentication": given({ IsVQUser: flag, IsBWDUser: flag }, ({ account }) => {
    const { number, birthDateKnown, state } = account.identityCheck;
    return {
      "status-code": isSecondBrand(account) && number === "" ? "404" : "200",
      "auth-status": state,
      ...(number === "" && { "ssn-status": "REQUIRED" }),
      ...(!birthDateKnown && { "dob-status": "REQUIRED" }),
      isBWDUser: isSecondBrand(account),
      l3AuthProvider: {
        isBWD: isSecondBrand(account),
        isVQ: !isSecondBrand(account) && sectionsOf(account).credit.isVQ,
        isHalvorix: false,
      },
    };
  }),

  "corvane:api/credit-monitoring/EnrollUserInCSID": given(
    { SSN: text, DOB: text, IsVQUser: flag },
    ({ account: { identityCheck } }, { SSN, DOB }) => {
      if (!/^\d{9}$/.test(SSN)) return { message: "The number has nine digits.", "status-code": "400" };
      identityCheck.number = SSN;
      identityCheck.birthDateKnown ||= DOB !== "";
      return { message: "OK", "status-code": "200" };
    },
  ),
};
