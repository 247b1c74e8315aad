import type { ImagePickResult } from "@/platform/photos";
import type { VaultFile } from "@/stores/VaultStore";
import { Api, gatewayHost } from "./Api";

/** The members of one wallet item. Those that the app doesn't know go back as they came. */
export type LostWalletItem = Record<string, unknown>;

export interface LostWalletRequest {
  /** One item under the group of its kind. */
  "lost-wallet": Record<string, LostWalletItem>;
}

export interface LostWalletResponse {
  "is-success": boolean;
  "error-message"?: string | null;
  /** A list for each kind. */
  "lost-wallet-response": Record<string, (LostWalletItem | null)[] | null>;
}

interface WalletOutcome {
  isSuccess: boolean;
  errors?: string[] | null;
}

/** The routes of the Vault tab, but for those of the passwords. */
class Client extends Api {
  getMonitoringAssetList = <Assets>() => this.send<Assets>("secureMonitoring/getMonitoringAssetList");

  getSocialMediaList = <Monitor>() => this.send<{ data: Monitor[] }>("monitor/monitor", { type: [0] });

  deleteSocialMediaAccount = (body: { "monitor-id": string | number }) =>
    this.send<{ "status-code": number }>("zeroFOX/deleteMonitor", body);

  updateMonitoringInfo = (body: object) =>
    this.send<{ hasError: boolean; errors?: string[] | null }>("secureMonitoring/manageMonitoredAssets", body);

  getLostWalletAssetList = () => this.send<LostWalletResponse>("lostWallet/getWalletItemList");

  addLostWalletItem = (body: LostWalletRequest) => this.send<WalletOutcome>("lostWallet/addNewWalletItem", body);

  updateLostWalletItem = (body: LostWalletRequest) => this.send<WalletOutcome>("lostWallet/updateWalletItem", body);

  deleteLostWalletItem = (body: LostWalletRequest) => this.send<WalletOutcome>("lostWallet/deleteWalletItem", body);

  getUserDocumentImagesList = () =>
    this.send<{ HasError: boolean; vaultItem: VaultFile[] }>("securevault/getUserFileListWithThumbnail", {
      VaultTypes: ["image", "document"],
    });

  /** `fileContent`: base 64. */
  downloadSecureFile = (id: VaultFile["id"]) =>
    this.send<{ fileContent?: string }>("securevault/downloadSecureFile", { "vault-id": id });

  /** Sends the first image only. */
  uploadSecureFiles = ({ assets, errorMessage }: ImagePickResult) =>
    this.send<{ HasError: boolean; ErrorText?: string }>("securevault/secureUploadFiles", {
      VaultFileInfo: {
        FileContent: assets?.[0]?.base64 ?? "",
        Label: assets?.[0]?.fileName ?? "",
        ErrorMessage: errorMessage,
      },
    });

  deleteSecureFiles = ({ id }: Pick<VaultFile, "id">) =>
    this.send<{ Status: boolean }>("securevault/deleteSecureFiles", { "vault-id": id });

  private send<Answer>(route: string, body: object = {}) {
    return this.internalPost<Answer>({ endpoint: `${this.apiPrependValue}:api/${route}`, body });
  }
}

export const VaultApi = new Client(gatewayHost);
