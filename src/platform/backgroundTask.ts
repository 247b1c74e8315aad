import { AppRegistry } from "react-native";

export interface BackgroundTasks {
  /** Android starts the task by its name, also while no screen is open, and hands it one event at a time. */
  register<Event>(name: string, task: (event: Event) => Promise<void>): void;
}

export const backgroundTask: BackgroundTasks = {
  register: (name, task) => AppRegistry.registerHeadlessTask(name, () => task),
};
