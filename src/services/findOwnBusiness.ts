import { BusinessApi } from "@/api/BusinessApi";
import { AccountStore } from "@/stores/AccountStore";

/** The first company that a bureau finds by the name, city and state of the account's business. */
export async function findOwnBusiness(bureau: string) {
  const account = (await AccountStore.accountInfo.get())?._unifiedAccountInfo;
  const name = account?._businessInformation?.businessName;
  if (!name) return undefined;
  const [company] = await BusinessApi.searchCompany(name, account.city, account.state, bureau);
  return company;
}
