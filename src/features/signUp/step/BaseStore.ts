import { observable } from "mobx";

/** What `RegisterBaseContainer` shows. */
export const BaseStore = observable({
  /** The loading overlay. */
  isVisible: false,
  isOnline: true,
});
