import Entypo from "@expo/vector-icons/Entypo";
import FontAwesome from "@expo/vector-icons/FontAwesome";
import MaterialCommunityIcons from "@expo/vector-icons/MaterialCommunityIcons";
import MaterialIcons from "@expo/vector-icons/MaterialIcons";
import { loadAsync } from "expo-font";
import { inBackground } from "@/screen/inBackground";

const fonts = { ...MaterialIcons.font, ...Entypo.font, ...MaterialCommunityIcons.font, ...FontAwesome.font };

/** An icon font otherwise loads with its first icon, which then appears late. */
export const loadIconFonts = () => inBackground(loadAsync(fonts));
