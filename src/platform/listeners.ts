export type Unsubscribe = () => void;

/** Who wants to hear of something. A listener that leaves or joins meanwhile doesn't disturb the others. */
export class Listeners<T> {
  private entries: { listener: (value: T) => void }[] = [];

  add(listener: (value: T) => void): Unsubscribe {
    const entry = { listener };
    this.entries = [...this.entries, entry];
    return () => {
      this.entries = this.entries.filter((other) => other !== entry);
    };
  }

  send(value: T) {
    for (const { listener } of this.entries) listener(value);
  }
}
