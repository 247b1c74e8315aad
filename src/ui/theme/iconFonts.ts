/*
 * Merges the font maps of four icon sets into one; for a name in two sets the later wins.
 */
import Entypo from "@expo/vector-icons/Entypo";
import FontAwesome from "@expo/vector-icons/FontAwesome";
import MaterialCommunityIcons from "@expo/vector-icons/MaterialCommunityIcons";
import MaterialIcons from "@expo/vector-icons/MaterialIcons";

export const iconFonts = {
  ...MaterialIcons.font,
  ...Entypo.font,
  ...MaterialCommunityIcons.font,
  ...FontAwesome.font,
};
