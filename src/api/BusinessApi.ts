import { Api, gatewayHost } from "./Api";

export interface BusinessSearchResult {
  Id: string;
  Name: string;
  Address: string;
  City: string;
  State: string;
  Zip: string;
  PhoneNumber: string;
}

/** These routes never say yes, only no. */
type Verdict = { HasError: boolean };

/** Finds the subscriber's company at a business bureau and links it. `creditProvider`: `AppConstants.Dashboard`. */
class Client extends Api {
  searchCompany = async (name = "", city = "", state = "", creditProvider: string) => {
    const body = { Name: name, City: city, State: state, SearchLimit: "10", CreditProvider: creditProvider };
    type Answer = { HasError: boolean; Companies: BusinessSearchResult[] | null };
    const answer = await this.send<Answer>("SearchCompany", body);
    return !answer.HasError && Array.isArray(answer.Companies) ? answer.Companies : [];
  };

  registerBusiness = (
    { Id, Name, Address, City, State, Zip, PhoneNumber }: BusinessSearchResult,
    creditProvider: string,
  ) => {
    const company = { CompanyId: Id, Name, Address, City, State, Zip, PhoneNumber, CreditProvider: creditProvider };
    return this.send<Verdict>("RegisterBusinessForCreditMonitoring", { BusinessInfoList: [company] });
  };

  /** `body`: `BusinessStore.getAddBusinessData`, and what the review page adds. */
  createSalesForceCaseForBusiness = (body: object) => this.send<Verdict>("CreateSalesForceBusinessProfileCase", body);

  private send<Answer>(action: string, body: object) {
    const endpoint = `${this.apiPrependValue}:api/SmallBusinessCreditReport/${action}`;
    return this.internalPost<Answer>({ endpoint, body });
  }
}

export const BusinessApi = new Client(gatewayHost);
