import type { Change, Step } from "./Change";
import { beginSession, type Session, TriedChange } from "./TriedChange";

let session: Session | undefined;

/** At the next visit of a page: what nobody could tell of a change may be known by now. */
export function lookAgain() {
  if (!session || session.isOver()) return;
  const looks = [...session.openLooks.values()];
  session.openLooks.clear();
  for (const look of looks) void look();
}

/**
 * A step that changes what the back end holds. Fails only if the change was refused, isn't there, or nobody can tell: on a
 * network that has gone silent it does so within ten seconds, while the request may still arrive.
 */
export async function carryOut(label: string | undefined, step: Step, change: Change) {
  if (!session || session.isOver()) session = beginSession();
  const { shared, adrift } = session;
  const tried = new TriedChange(session, label, step, change);
  const { name, record } = tried;
  if (!change.isLookDear) void adrift.get(record)?.lookOnceMore();
  const work = shared.get(name) ?? tried.makeInTurn();
  if (change.isShared) {
    shared.set(name, work);
    const forget = () => shared.get(name) === work && shared.delete(name);
    work.then(forget, forget);
  }
  return change.isInBackground ? work : tried.waitFor(work);
}
