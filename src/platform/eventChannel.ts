import { Listeners, type Unsubscribe } from "./listeners";

const channels = new Map<string, Listeners<unknown>>();

/** Named events between parts of the app that don't know each other. */
export const eventChannel = {
  emit(name: string, data?: unknown) {
    channels.get(name)?.send(data);
  },

  listen<Data>(name: string, listener: (data: Data) => void): Unsubscribe {
    const channel = channels.get(name) ?? new Listeners<unknown>();
    channels.set(name, channel);
    return channel.add(listener as (data: unknown) => void);
  },
};
