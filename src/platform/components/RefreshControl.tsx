/** Pull to refresh, as the `refreshControl` of a list or a scroll view. */
export { RefreshControl } from "react-native";
