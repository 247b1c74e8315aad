import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "./Refusal";

/** How the routes say yes or no: the gateway mostly in the first spelling, the public services in the second. */
interface Verdict {
  isSuccess?: boolean;
  hasError?: boolean;
  errors?: readonly string[] | null;
  IsSuccess?: boolean;
  HasError?: boolean;
  Errors?: readonly string[] | null;
}

/**
 * Gives the answer back unless it is a refusal: that fails with the answer's first error text, else with `otherwise`.
 * An answer that says neither yes nor no counts as accepted.
 */
export function accepted<Answer extends object>(answer: Answer, otherwise?: string): Answer {
  const verdict: Verdict = answer;
  const refused = verdict.hasError || verdict.HasError || verdict.isSuccess === false || verdict.IsSuccess === false;
  if (refused) {
    const [firstError] = verdict.errors ?? verdict.Errors ?? [];
    throw new Refusal(firstError || otherwise || MessageConstants.Common.error);
  }
  return answer;
}
