import { useState } from "react";
import { Api, type GatewayClient, gatewayHost } from "./Api";

/** A client that lives as long as the screen. */
export function useApiClient(apiHost: string) {
  const [client] = useState(() => new Api(apiHost));
  return client;
}

/**
 * `Operations` over a gateway client of the screen's own. Write them as arrow functions: screens take them apart, as in
 * `const { getStats } = useTransactionsApi()`.
 */
export function useGatewayApi<T>(Operations: new (client: GatewayClient) => T) {
  const [api] = useState(() => new Operations(new Api(gatewayHost)));
  return api;
}
