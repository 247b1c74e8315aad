import { useState } from "react";
import { Api, type GatewayClient, gatewayHost } from "./Api";

/** A client that lives as long as the screen. Its operations may be taken apart. */
export function useApiClient(apiHost: string | (() => string)) {
  const [operations] = useState(() => {
    const client = new Api(apiHost);
    return {
      apiPrependValue: client.apiPrependValue,
      get: client.get.bind(client),
      post: client.post.bind(client),
      internalPost: client.internalPost.bind(client),
      postInBackground: client.postInBackground.bind(client),
    };
  });
  return operations;
}

/**
 * `Operations` over a gateway client of the screen's own. Write them as arrow functions: screens take them apart, as in
 * `const { getStats } = useTransactionsApi()`.
 */
export function useGatewayApi<T>(Operations: new (client: GatewayClient) => T) {
  const client = useApiClient(gatewayHost);
  const [api] = useState(() => new Operations(client));
  return api;
}
