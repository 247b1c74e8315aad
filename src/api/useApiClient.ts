import { useState } from "react";
import { Api } from "./Api";

/** A client that lives as long as the screen. */
export function useApiClient(apiHost: string) {
  const [client] = useState(() => new Api(apiHost));
  return client;
}
