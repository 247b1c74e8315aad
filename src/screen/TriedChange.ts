import { AnalyticsManager } from "@/api/AnalyticsManager";
import { RegistrationApi } from "@/api/RegistrationApi";
import { SignedOutError } from "@/api/SignedOutError";
import { Unanswered } from "@/api/Unanswered";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { markChange } from "@/utils/changes";
import { inTime } from "@/utils/inTime";
import { saysNothing } from "./accepted";
import { attempt } from "./attempt";
import type { Change, Step } from "./Change";
import { inBackground } from "./inBackground";
import { silent } from "./notify";
import { isSilence, progressOf } from "./progressOf";
import { Refusal, Uncertain, Unsaid } from "./Refusal";

/** Milliseconds. A connection that has just lost an answer may swallow the next request too. */
const longestLook = 10_000;

/** How often a back end that answers, but can't tell, is asked for one change unless the user tries again. */
const mostLooks = 3;

/** What the changes of one user have to know of each other. Nobody waits for those of the user before. */
export const beginSession = () => ({
  isOver: AuthenticationStore.watchSignOut(),
  /** By their records. */
  lastOf: new Map<string, Promise<unknown>>(),
  /** Those that several buttons ask for. */
  shared: new Map<string, Promise<void>>(),
  /**
   * The changes of which the back end may still hear, or which may be there without the user's knowledge: they aren't sent
   * again without another look.
   */
  uncertain: new Map<string, TriedChange | "known by now">(),
  /** For those that even the look couldn't tell of: looks again. */
  openLooks: new Map<string, () => Promise<unknown>>(),
  /** By their records, those that may still arrive though the user was told that nobody knows: the next one waits. */
  adrift: new Map<string, TriedChange>(),
});
export type Session = ReturnType<typeof beginSession>;

/** One try at a change, from the tap to the last that can be heard of it. */
export class TriedChange {
  readonly name: string;
  readonly record: string;
  private readonly hasFollowUps: boolean;
  private looksLeft = mostLooks;
  /** Milliseconds since 1970, from its turn on. */
  private begun = 0;
  /** The user was told that nobody knows. */
  private isGivenUp = false;
  /** It is there, though its answer hasn't come. */
  private isFound = false;
  private letNextGo = () => {};
  private readonly isLeftBehind = new Promise<void>((resolve) => {
    this.letNextGo = resolve;
  });

  constructor(
    private readonly session: Session,
    private readonly label: string | undefined,
    private readonly step: Step,
    private readonly change: Change,
  ) {
    this.name = `${label} ${change.record}`;
    this.record = change.record ?? this.name;
    this.hasFollowUps = !change.isApart || change.onFoundLater !== undefined;
  }

  /** Makes the change after the one before it of the same record. */
  makeInTurn = () => this.inTurn(this.make);

  private async inTurn(work: () => Promise<void>) {
    const { lastOf, adrift } = this.session;
    const hasToWait = this.change.record !== undefined || adrift.has(this.record);
    const turn = hasToWait ? Promise.resolve(lastOf.get(this.record)).then(work) : work();
    const end = Promise.race([turn, this.isLeftBehind]).catch(() => {});
    lastOf.set(this.record, end);
    try {
      await turn;
    } finally {
      if (lastOf.get(this.record) === end) lastOf.delete(this.record);
    }
  }

  private make = async () => {
    this.endIfSignedOut(); // while it waited for its turn
    this.endIfGivenUp();
    this.begun = clock.now();
    const { uncertain } = this.session;
    try {
      const isThere = uncertain.has(this.name) && (await this.look());
      this.endIfGivenUp();
      if (!isThere) await this.send();
      if (!this.isGivenUp && !this.isFound) uncertain.delete(this.name);
    } finally {
      if (!this.isDropped()) this.tell();
    }
  };

  private async send() {
    const { isDone } = this.change;
    try {
      const answer = await this.step(this.endIfGivenUp);
      if (isDone && saysNothing(answer) && !this.isDropped() && !(await this.look()))
        throw new Refusal(MessageConstants.Common.error);
    } catch (error) {
      const isOpen = error instanceof Unanswered || error instanceof Unsaid;
      if (!isDone || !isOpen || this.isDropped()) throw error;
      if (error instanceof Unanswered) this.session.uncertain.set(this.name, this);
      if (!(await this.look())) throw error;
    }
  }

  private endIfSignedOut = () => {
    if (this.session.isOver()) throw new SignedOutError();
  };

  private endIfGivenUp = () => {
    if (this.isGivenUp) throw new Uncertain(MessageConstants.Common.noInternet);
  };

  /** It was found, or a later try has taken its place: what is still to come of it is nobody's business. */
  private isDropped = () => this.isFound || (this.isGivenUp && this.session.uncertain.get(this.name) !== this);

  private tell() {
    if (!this.session.isOver() && !this.change.isApart) markChange(this.change.reload);
  }

  private async look() {
    const { isDone } = this.change;
    if (!isDone) return false;
    const { openLooks, uncertain } = this.session;
    openLooks.delete(this.name);
    try {
      return await inTime(isDone(), longestLook).finally(this.endIfSignedOut);
    } catch (error) {
      if (error instanceof SignedOutError) throw error;
      uncertain.set(this.name, this);
      if (!isSilence(error)) this.looksLeft -= 1;
      if (this.looksLeft > 0 && this.hasFollowUps) openLooks.set(this.name, () => this.inTurn(this.lookOnceMore));
      AnalyticsManager.recordErrorOnCrashReport(error, this.label);
      throw new Uncertain(MessageConstants.Common.noInternet);
    }
  }

  lookOnceMore = async () => {
    const { isOver, uncertain, adrift } = this.session;
    // A later try has looked by itself.
    if (!this.change.isDone || isOver() || uncertain.get(this.name) !== this) return;
    const isThere = await this.look().catch(() => undefined); // the failure is recorded
    if (isThere === undefined) return;
    if (isThere) {
      this.noteFound();
      this.followLater();
    } else if (this.change.isHarmlessTwice && adrift.get(this.record) === this) {
      // A connection that is back sends anew within as much time as it was gone. What hasn't arrived then was lost.
      setTimeout(this.leaveBehind, clock.now() - this.begun);
    }
    this.tell();
  };

  private leaveBehind = () => {
    const { adrift } = this.session;
    if (adrift.get(this.record) === this) adrift.delete(this.record);
    this.letNextGo();
  };

  private noteFound() {
    this.isFound = true;
    this.leaveBehind();
  }

  /** The form may still be open: another try from there looks before it sends. */
  private followLater() {
    const { uncertain, openLooks } = this.session;
    if (this.session.isOver() || uncertain.get(this.name) !== this) return;
    uncertain.set(this.name, "known by now");
    openLooks.delete(this.name);
    if (this.change.onFoundLater) inBackground(this.change.onFoundLater);
  }

  /** Waits as long as the back end answers at all: it may take its time. A network that has gone silent ends the wait. */
  async waitFor(work: Promise<void>) {
    const { error, noInternet } = MessageConstants.Common;
    for (;;) {
      const progress = await progressOf(work, this.askForSign, this.change.uploadTime);
      if (progress === "ended") return;
      this.endIfSignedOut();
      if (progress === "silent") throw this.giveUp(work, noInternet);
      if (progress === "found") {
        this.noteFound();
        this.session.uncertain.delete(this.name);
        return this.tell();
      }
      if (this.session.adrift.has(this.record)) throw this.giveUp(work, error);
    }
  }

  private askForSign = async () => {
    this.endIfSignedOut();
    const { isDone, isLookDear } = this.change;
    // Before its turn, what was there before may look like the new state.
    return this.begun && isDone && !isLookDear ? isDone() : RegistrationApi.askForSignOfLife();
  };

  private giveUp(work: Promise<void>, text: string) {
    const { uncertain, adrift, openLooks, shared } = this.session;
    this.isGivenUp = true;
    shared.delete(this.name);
    if (this.begun) {
      uncertain.set(this.name, this);
      adrift.set(this.record, this);
      if (this.hasFollowUps) openLooks.set(this.name, this.lookOnceMore);
      this.tell();
    }
    void attempt(this.label, () => work, silent).then((isMade) => {
      this.leaveBehind();
      if (isMade) this.followLater();
    });
    return new Uncertain(text);
  }
}
