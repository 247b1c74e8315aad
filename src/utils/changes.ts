import { I18nService } from "@/i18n/I18nService";
import { AuthenticationStore } from "@/stores/AuthenticationStore";

let changes = 0;
const listeners = new Set<() => void>();

/**
 * The back end has something new, or may have: what the user has changed, or what a push message tells of. `reload` marks
 * what held its old state.
 */
export function markChange(reload?: () => unknown) {
  changes += 1;
  showAnew(reload);
}

/** The same for what the app has learnt by asking: what is still under way needn't be asked for again. */
export function showAnew(reload?: () => unknown) {
  reload?.();
  for (const listener of [...listeners]) listener();
}

export function onChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Answers whether something has changed since: what was asked for before may hold the old state. */
export function watchChanges() {
  const before = changes;
  return () => changes !== before;
}

/** Answers whether what is under way since then serves who asks now: the same user, in the same language, no change. */
export function watchPresent() {
  const isSignedOut = AuthenticationStore.watchSignOut();
  const hasChanged = watchChanges();
  const region = I18nService.getSelectedRegion();
  return () => !isSignedOut() && !hasChanged() && region === I18nService.getSelectedRegion();
}

/** How often an answer is asked for when each time something changes meanwhile. */
export const mostRounds = 3;

/** For an answer that is kept or shared: asks again if something has changed while it was under way. */
export async function latest<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  for (let round = 1; ; round += 1) {
    const hasChanged = watchChanges();
    const answer = await ask();
    if (!hasChanged() || round === mostRounds) return answer;
  }
}
