import { createStackNavigator } from "@react-navigation/stack";
import type { Routes } from "@/tables/routes";

/** Serves every stack: each `Stack.Navigator` keeps a state of its own. */
export const Stack = createStackNavigator<Routes>();
