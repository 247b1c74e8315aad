/** Names that a browser needs in place of React Native's. */
export const browserRoles = {};
