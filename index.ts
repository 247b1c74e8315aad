// What has to run at the start. Every other module is evaluated when something of it is first used.
import "expo";
import "react-native-gesture-handler";
import "@/platform/launchScreen";
import "@/stores/allowAssignments";
import "@/app/AppEntry";
