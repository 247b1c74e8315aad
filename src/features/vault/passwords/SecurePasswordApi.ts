import type { GatewayClient } from "@/api/Api";

/** What the user decides of a stored password. */
export interface PasswordEntries {
  favorite: boolean;
  websiteName: string;
  websitePassword: string;
  websiteUrl: string;
  websiteUsername: string;
  notes: string;
}

/** An update sends it back whole, with the fields that the app doesn't know. */
export interface PasswordRecord extends PasswordEntries {
  recordExtId: string;
  /** "MM/DD/YYYY hh:mm:ss A", in local time. */
  lastPasswordChangedDate?: string | null;
  hasError?: boolean;
}

/** The writing routes never say yes, only no. */
type Answer = { HasError?: boolean };

/** Keeps the consumer prefix in every edition. */
export class SecurePasswordApi {
  constructor(private readonly client: GatewayClient) {}

  getPasswordList = () => this.send<PasswordRecord[]>("getPasswordList", {});

  getPasswordDetails = (recordExtId: string) => this.send<PasswordRecord>("getPasswordById", { recordExtId });

  setNewPassword = (entries: PasswordEntries) => this.send<Answer>("setNewPassword", entries);

  updatePassword = (record: PasswordRecord) => this.send<Answer>("updatePassword", record);

  deletePassword = (recordExtId: string) => this.send<Answer>("deletePassword", { recordExtId });

  private send<Answer>(action: string, body: object) {
    return this.client.internalPost<Answer>({ endpoint: `corvane:api/securepassword/${action}`, body });
  }
}
