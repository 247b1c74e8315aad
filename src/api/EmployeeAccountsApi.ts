import { MessageConstants } from "@/i18n/MessageConstants";
import { Api, gatewayHost } from "./Api";

export interface EmployeeRecord {
  EmployeeId: string;
  FirstName: string;
  LastName: string;
  Email: string;
  PhoneNumber: string;
  /** One of `AppConstants.employeeAction`. */
  Status: string;
  /** What to change, one of `AppConstants.employeeUpdateAction`. */
  Action?: string;
}

export interface EmployeeDetails {
  EmployeeList: EmployeeRecord[];
  LicenseCount: number;
  LicenseAvailable: number;
  /** Employees by status. */
  StatusCounts: Record<string, number>;
}

class Client extends Api {
  /** The back end knows the filters by their texts in the app's language. */
  getEmployeeDetails = (status: string) => {
    const endpoint = `${this.apiPrependValue}:api/SmallBusinessEmployee/GetEmployeeDetails`;
    return this.internalPost<EmployeeDetails>({ endpoint, body: { status: status || MessageConstants.Common.all } });
  };

  saveEmployeeDetails = (EmployeeList: Partial<EmployeeRecord>[]) => {
    const endpoint = `${this.apiPrependValue}:api/SmallBusinessEmployee/SaveEmployeeDetails`;
    type Answer = { IsSuccess: boolean; HasError: boolean; Errors: string[] };
    return this.internalPost<Answer>({ endpoint, body: { EmployeeList, Source: "Mobile" } });
  };
}

export const EmployeeAccountsApi = new Client(gatewayHost);
