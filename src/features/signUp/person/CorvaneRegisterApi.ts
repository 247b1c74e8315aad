/*
 * Sends the request that creates the second brand's user, built from what RegistrationStore holds
 * at the time of the call. The caller therefore sets accessCode, name and e-mail first, and copies
 * the returned ids into the store itself.
 */
import { Api } from "@/api/Api";
import { RegisterApi } from "@/api/RegisterApi";
import { ConfigService } from "@/config/ConfigService";
import { RegistrationStore } from "@/stores/RegistrationStore";

export interface BwdService {
  ProductId: string;
  ServiceName: string;
  /** HTML, as are the `Services`. */
  ServiceDescription?: string | null;
  Services?: string[] | null;
}

/**
 * IsSuccess has to be looked at before the ids are used; createUser stores them only after that
 * check.
 */
interface BwdUser {
  IsSuccess: boolean;
  UserID: string;
  ProvisionalID: string;
  OfferID: string;
  OrderID: string;
  OfferName: string;
  ServiceDetails: BwdService[];
}

/** Creates the second brand's user for an access code, ahead of the account. */
class Client extends Api {
  createBWDUser = async () => {
    const { accessCode, firstName, lastName, email } = RegistrationStore;
    const route = await RegisterApi.routeWithGUID("RegisterUserForBWDBreach");
    // The store's email travels under the name emailAddress.
    return this.postOnce<BwdUser>(route, { accessCode, firstName, lastName, emailAddress: email });
  };
}

export const CorvaneRegisterApi = new Client(() => {
  const { BaseUrl, CorvaneRegistrationService } = ConfigService.get().Api;
  return BaseUrl + CorvaneRegistrationService;
});
