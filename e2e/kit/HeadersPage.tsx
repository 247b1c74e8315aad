/*
 * Puts the app's header parts into a real stack navigator with one screen, and two more headers
 * into that screen's body. The stack's header gets its title and buttons from render functions,
 * while the others are plain components.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { useEffect } from "react";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { renderHeaderTitle } from "@/ui/headers/HeaderTitle";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { renderHeaderLeft } from "@/ui/headers/renderHeaderLeft";
import { ScreenHeader } from "@/ui/headers/ScreenHeader";
import { NavigationHeaderLeft } from "@/ui/views/NavigationHeaderLeft";
import { Sheet } from "./Sheet";

const Stack = createStackNavigator();
/**
 * Both methods do nothing, so pressing a header's button leaves the page where it is.
 */
const navigation = { dispatch() {}, navigate() {} };

function Body() {
  // The empty list of dependencies starts the timer once per mount, not after each drawing.
  useEffect(() => {
    // As after a phone scan, once the headers have asked for the latest one.
    setTimeout(() => HtgScanStore.setLatestScan(true), 300);
  }, []);
  return (
    <Sheet>
      <ScreenHeader navigation={navigation as never} name="Dashboard" />
      <ScreenHeader navigation={navigation as never} name="A long title that doesn't fit" />
    </Sheet>
  );
}

export function HeadersPage() {
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={navigationHeader}>
        <Stack.Screen
          name="Settings"
          component={Body}
          options={{
            // The stack calls these functions when it draws its header, so they return elements
            // and don't draw anything here.
            headerTitle: () => renderHeaderTitle("App settings"),
            headerLeft: () => renderHeaderLeft(navigation),
            headerRight: () => <NavigationHeaderLeft name="add" />,
          }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
