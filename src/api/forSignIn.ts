import { inTime } from "@/utils/inTime";

/** Milliseconds. */
const longestWait = 9000;

/**
 * For an answer without which nobody gets in: who waits for it in vain hears so soon, and can try again. Asking twice
 * changes nothing.
 */
export const forSignIn = <Answer>(answer: Promise<Answer>) => inTime(answer, longestWait);
