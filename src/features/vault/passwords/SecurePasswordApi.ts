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

/** Keeps the consumer prefix in every edition. The calls that write answer whether they were taken. */
export class SecurePasswordApi {
  constructor(private readonly client: GatewayClient) {}

  getPasswordList = () => this.send<PasswordRecord[]>("getPasswordList", {});

  getPasswordDetails = (recordExtId: string) => this.send<PasswordRecord>("getPasswordById", { recordExtId });

  setNewPassword = (entries: PasswordEntries) => this.write("setNewPassword", entries);

  updatePassword = (record: PasswordRecord) => this.write("updatePassword", record);

  deletePassword = (recordExtId: string) => this.write("deletePassword", { recordExtId });

  private send<Answer>(action: string, body: object) {
    return this.client.internalPost<Answer>({ endpoint: `corvane:api/securepassword/${action}`, body });
  }

  private async write(action: string, body: object) {
    const { HasError } = await this.send<{ HasError?: boolean }>(action, body);
    return !HasError;
  }
}

/** Whether an answer holds the record that was asked for. Anything else, sent back, would blank a password. */
export const isWholeRecord = (answer: PasswordRecord) => !!answer.recordExtId && !answer.hasError;
