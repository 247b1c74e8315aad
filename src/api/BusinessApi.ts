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
    return this.isAccepted("RegisterBusinessForCreditMonitoring", { BusinessInfoList: [company] });
  };

  /** `body`: `BusinessStore.getAddBusinessData`, and what the review page adds. */
  createSalesForceCaseForBusiness = (body: object) => this.isAccepted("CreateSalesForceBusinessProfileCase", body);

  private async isAccepted(action: string, body: object) {
    return !(await this.send<{ HasError: boolean }>(action, body)).HasError;
  }

  private send<Answer>(action: string, body: object) {
    const endpoint = `${this.apiPrependValue}:api/SmallBusinessCreditReport/${action}`;
    return this.internalPost<Answer>({ endpoint, body });
  }
}

export const BusinessApi = new Client(gatewayHost);
