import { AnalyticsManager } from "@/api/AnalyticsManager";
import { SignedOutError } from "@/api/SignedOutError";
import { GivenUp, Unanswered } from "@/api/Unanswered";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { markChange } from "@/utils/changes";
import { inBackground } from "./inBackground";
import { Uncertain, Unsaid } from "./Refusal";

export interface Change {
  /**
   * Asks the back end whether the change is there, when its answer was lost or lacks the yes that the route owes. It must
   * not take for the new state what was there before.
   */
  isDone?: () => Promise<boolean>;
  /** Raises the flags of what shows the data, so that it loads anew. It runs whatever came. */
  reload?: () => unknown;
  /** What follows a success, for the case that only a later look finds the change. */
  onFoundLater?: () => unknown;
  /** Nothing that is on show or being loaded meanwhile depends on it, so that no later visit looks for it either. */
  isApart?: boolean;
  /** What is changed, by a name or id of its own: two changes of it go out one after the other. */
  record?: string;
  /** Several buttons ask for the same change: asked for again while it is under way, it isn't made twice. */
  isShared?: boolean;
  /** A second one would cost the user something: one at which the back end may still be is looked for longer. */
  isCostly?: boolean;
}

/** Milliseconds. */
const betweenLooks = 5000;
/** How long a costly change may still come through after it was given up. */
const longestDelay = 30_000;

/** How often a back end that answers, but can't tell, is asked for one change unless the user tries again. */
const mostLooks = 3;

/** Nobody waits for the changes of the user before. */
const beginSession = () => ({
  isOver: AuthenticationStore.watchSignOut(),
  /** By their records. */
  lastOf: new Map<string, Promise<unknown>>(),
  /** Those that several buttons ask for. */
  shared: new Map<string, Promise<void>>(),
  /**
   * The changes of which the back end may still hear, or of which even the look couldn't tell whether they were made:
   * they aren't sent again without another look.
   */
  uncertain: new Map<string, Change>(),
  /** Costly ones that may still come through. */
  delayed: new Set<string>(),
  /** For those that even the look couldn't tell of: looks again. */
  openLooks: new Map<string, () => Promise<unknown>>(),
});
let session: ReturnType<typeof beginSession> | undefined;

/** At the next visit of a page: what nobody could tell of a change may be known by now. */
export function lookAgain() {
  if (!session || session.isOver()) return;
  const looks = [...session.openLooks.values()];
  session.openLooks.clear();
  for (const look of looks) void look();
}

/**
 * A step that changes what the back end holds: `step` sends it, and passes the answer through `accepted` or `notRefused`.
 * Fails only if the change was refused, isn't there, or nobody can tell.
 */
export async function carryOut(label: string | undefined, step: () => Promise<unknown>, change: Change) {
  const { isDone, reload, onFoundLater, isApart, record, isShared, isCostly } = change;
  if (!session || session.isOver()) session = beginSession();
  const { isOver: isSignedOut, lastOf, shared, uncertain, delayed, openLooks } = session;
  const name = `${label} ${record}`;
  let looksLeft = mostLooks;

  const endIfSignedOut = () => {
    if (isSignedOut()) throw new SignedOutError();
  };

  const look = async (ask: () => Promise<boolean>) => {
    openLooks.delete(name);
    try {
      for (;;) {
        const isLast = !delayed.has(name);
        const isThere = await ask().finally(endIfSignedOut);
        if (isThere) uncertain.delete(name);
        if (isThere || isLast) return isThere;
        await clock.pause(betweenLooks).then(endIfSignedOut);
      }
    } catch (error) {
      if (error instanceof SignedOutError) throw error;
      uncertain.set(name, change);
      if (!(error instanceof Unanswered)) looksLeft -= 1;
      const hasFollowUps = !isApart || onFoundLater;
      if (looksLeft > 0 && hasFollowUps) openLooks.set(name, () => inTurn(lookOnceMore));
      AnalyticsManager.recordErrorOnCrashReport(error, label);
      throw new Uncertain(MessageConstants.Common.noInternet);
    }
  };

  const tell = () => {
    if (!isSignedOut() && !isApart) markChange(reload);
  };

  const lookOnceMore = async () => {
    // A later try has looked by itself.
    if (!isDone || isSignedOut() || uncertain.get(name) !== change) return;
    const isThere = await look(isDone).catch(() => undefined); // the failure is recorded
    if (isThere && onFoundLater) inBackground(onFoundLater);
    if (isThere !== undefined) tell();
  };

  const send = async () => {
    endIfSignedOut(); // while it waited for its turn
    try {
      if (isDone && uncertain.has(name) && (await look(isDone))) return;
      await step();
      uncertain.delete(name);
    } catch (error) {
      if (isDone && error instanceof Unanswered) uncertain.set(name, change);
      if (isCostly && error instanceof GivenUp) {
        delayed.add(name);
        void clock.pause(longestDelay).then(() => delayed.delete(name));
      }
      const isOpen = error instanceof Unanswered || error instanceof Unsaid;
      if (!isDone || !isOpen || !(await look(isDone))) throw error;
    } finally {
      tell();
    }
  };

  const inTurn = async (step: () => Promise<void>) => {
    if (!record) return step();
    const turn = (lastOf.get(record) ?? Promise.resolve()).then(step);
    const end = turn.catch(() => {});
    lastOf.set(record, end);
    try {
      await turn;
    } finally {
      if (lastOf.get(record) === end) lastOf.delete(record);
    }
  };

  if (!isShared) return inTurn(send);
  const end =
    shared.get(name) ??
    inTurn(send).finally(() => {
      shared.delete(name);
    });
  shared.set(name, end);
  return end;
}
