/** A browser shows none. */
export const launchScreen = {
  hide() {},
};
