import { Unanswered } from "@/api/Unanswered";
import { inTime, TooLate } from "@/utils/inTime";

/** Milliseconds. Their sum is the longest that a user waits for a network that has gone silent. */
const patience = 5000;
const longestLook = 4000;

/** Any other failure is an answer. */
export const isSilence = (error: unknown) => error instanceof Unanswered || error instanceof TooLate;

/**
 * Gives a request some seconds, and `extraTime` in milliseconds. Then it tells how it fares: it has ended, `look` has found
 * what it was for all the same, the back end answers and is only slow, or nothing answers. Fails as the request does.
 */
export async function progressOf(
  request: Promise<unknown>,
  look: () => Promise<unknown>,
  extraTime = 0,
): Promise<"ended" | "found" | "slow" | "silent"> {
  let hasEnded = false;
  const noteEnd = () => {
    hasEnded = true;
  };
  request.then(noteEnd, noteEnd);
  await inTime(request, patience + extraTime).catch((error) => {
    if (hasEnded) throw error;
  });
  if (hasEnded) return "ended";
  const sign = inTime(look(), longestLook).then(
    (answer) => (answer === true ? "found" : "slow"),
    (error) => (isSilence(error) ? "silent" : "slow"),
  );
  return Promise.race([request.then(() => "ended" as const), sign]);
}
