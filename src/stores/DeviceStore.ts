/*
 * Keeps an observable connection state, which begins as connected, and passes the tablet question
 * on to the platform.
 */
import { observable } from "mobx";
import { deviceInfo } from "@/platform/deviceInfo";

class Store {
  readonly internetConnection = observable({ isConnected: true });

  isTablet() {
    return deviceInfo.isTablet();
  }
}

export const DeviceStore = new Store();
