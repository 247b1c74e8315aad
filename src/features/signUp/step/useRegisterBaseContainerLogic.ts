import { useEffect, useRef } from "react";
import { appState } from "@/platform/appState";
import { useChange } from "@/screen/useChange";
import { DeviceStore } from "@/stores/DeviceStore";
import { BaseStore } from "./BaseStore";

function handleInternetChange(isConnected: boolean) {
  BaseStore.isOnline = isConnected;
}

export function useRegisterBaseContainerLogic(finishedLoading: boolean) {
  useChange(DeviceStore.internetConnection, "isConnected", handleInternetChange);

  useEffect(() => {
    handleInternetChange(DeviceStore.internetConnection.isConnected); // nobody followed it while no such step was open
    return appState.onChange((state) => {
      if (state === "inactive" || state === "background") BaseStore.isVisible = false;
    });
  }, []);

  // The first load has the spinner in the place of the content, only a later one the overlay.
  const wasLoaded = useRef(finishedLoading);
  useEffect(() => {
    if (wasLoaded.current !== finishedLoading) BaseStore.isVisible = wasLoaded.current;
    wasLoaded.current = finishedLoading;
  }, [finishedLoading]);

  return { handleInternetChange };
}
