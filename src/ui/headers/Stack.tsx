import { createStackNavigator } from "@react-navigation/stack";
import type { ComponentProps } from "react";
import type { Routes } from "@/tables/routes";
import { ErrorBoundary, failsAlone } from "@/ui/views/ErrorBoundary";
import { renderBackArrow } from "./BackArrow";
import { UncoveredPage } from "./UncoveredPage";

const PlainStack = createStackNavigator<Routes>();
type NavigatorProps = ComponentProps<typeof PlainStack.Navigator>;

/** A page that can't be drawn keeps its header, and the pages beneath it stay as they are. */
const pageLayout: NavigatorProps["screenLayout"] = ({ route, navigation, children }) => {
  // The page's own buttons went with it: the plain back arrow takes their place.
  const resetHeader = () => {
    const isFirst = navigation.getState().routes[0]?.key === route.key;
    navigation.setOptions({ headerRight: undefined, ...(!isFirst && { headerLeft: renderBackArrow }) });
  };
  return failsAlone(route) ? <ErrorBoundary onFailure={resetHeader}>{children}</ErrorBoundary> : children;
};

const layout: NavigatorProps["layout"] = ({ state, children }) => (
  <UncoveredPage depth={state.index}>{children}</UncoveredPage>
);

const Navigator = (props: NavigatorProps) => (
  <PlainStack.Navigator layout={layout} screenLayout={pageLayout} {...props} />
);

/** Serves every stack: each `Stack.Navigator` keeps a state of its own. */
export const Stack = { ...PlainStack, Navigator };
