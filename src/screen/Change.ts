/** What there is to know of a change to what the back end holds, for `carryOut`. */
export interface Change {
  /**
   * Asks the back end whether the change is there, when its answer is late, was lost or said neither yes nor no. It must
   * not take for the new state what was there before.
   */
  isDone?: () => Promise<boolean>;
  /** `isDone` costs something, as a wrong password that counts does: it isn't asked while the answer may still come. */
  isLookDear?: boolean;
  /** Raises the flags of what shows the data, so that it loads anew. It runs whatever came. */
  reload?: () => unknown;
  /** What follows a success, for the case that it is known only after the user was told that nobody knows. */
  onFoundLater?: () => unknown;
  /** Nothing that is on show or being loaded meanwhile depends on it, so that no later visit looks for it either. */
  isApart?: boolean;
  /** What is changed, by a name or id of its own: two changes of it go out one after the other. */
  record?: string;
  /** Several buttons ask for the same change: asked for again while it is under way, it isn't made twice. */
  isShared?: boolean;
  /** Made twice, by a rare chance, it does less harm than a minute in which it can't be tried again. */
  isHarmlessTwice?: boolean;
  /** Nobody waits for its end: it has all the time that its request takes. */
  isInBackground?: boolean;
  /** Milliseconds that an upload takes on a slow network. */
  uploadTime?: number;
}

/**
 * Sends the change and gives its answer back. One that asks for something first calls `endIfGivenUp` after that: a change of
 * which the user was told that nothing has become of it mustn't begin then.
 */
export type Step = (endIfGivenUp: () => void) => Promise<unknown>;
