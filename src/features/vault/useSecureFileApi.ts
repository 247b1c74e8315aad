import type { GatewayClient } from "@/api/Api";
import { useGatewayApi } from "@/api/useApiClient";
import type { VaultFile } from "@/stores/VaultStore";

interface RenameRequest {
  vaultFileId: VaultFile["id"];
  /** Without the extension. */
  updatedFileName: string;
  userEmailId: string;
}

class SecureFileApi {
  constructor(private readonly client: GatewayClient) {}

  updateSecureFiles = (body: RenameRequest) => {
    const endpoint = `${this.client.apiPrependValue}:api/securevault/UpdateSecureFiles`;
    return this.client.internalPost<{ hasError: boolean; errors?: string[] | null }>({ endpoint, body });
  };
}

export const useSecureFileApi = () => useGatewayApi(SecureFileApi);
