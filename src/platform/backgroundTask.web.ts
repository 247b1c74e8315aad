import type { BackgroundTasks } from "./backgroundTask";
import { expose } from "./scripting/scripted";

const tasks = new Map<string, (event: never) => Promise<void>>();

export const backgroundTask = {
  register: ((name, task) => {
    tasks.set(name, task);
  }) as BackgroundTasks["register"],

  /** Plays an event of the phone's background service. */
  async run(name: string, event: unknown) {
    const task = tasks.get(name);
    if (!task) throw new Error(`No background task "${name}" is registered`);
    await task(event as never);
  },
};

expose("backgroundTask", backgroundTask, () => {});
