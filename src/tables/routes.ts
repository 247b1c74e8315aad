import type { NavigationAction, NavigationProp, NavigationState } from "@react-navigation/native";
import type { StackScreenProps } from "@react-navigation/stack";

/** Every route with its parameters. Each feature adds its own to `RootParamList`, beside its stack. */
export type Routes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] };

/** What the page of a route is given. A page that several routes show names them all. */
export type PageProps<Name extends keyof Routes> = StackScreenProps<Routes, Name>;

/** What every navigation object can do, whichever navigator it belongs to. */
export interface Navigation extends Pick<NavigationProp<Routes>, "navigate"> {
  dispatch(action: NavigationAction | ((state: NavigationState) => NavigationAction)): void;
}

/** The arguments of a function that opens a route: its name, and its parameters where it needs some. */
export type Destination<Name extends keyof Routes = keyof Routes> = Name extends unknown
  ? undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name]]
    : [name: Name, params: Routes[Name]]
  : never;
