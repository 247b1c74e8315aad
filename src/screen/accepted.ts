import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal, Unsaid } from "./Refusal";

/** How the routes say yes or no: the gateway mostly in the first spelling, the public services in the second. */
interface Verdict {
  isSuccess?: boolean;
  hasError?: boolean;
  errors?: unknown;
  IsSuccess?: boolean;
  HasError?: boolean;
  Errors?: unknown;
}

/** Makes a type error of an answer that has no such flag. */
type WithSuccessFlag<Answer> =
  Extract<keyof Answer, "isSuccess" | "IsSuccess"> extends never
    ? "This route has no flag of success: use notRefused"
    : unknown;

/** An answer of `null` is a no. */
const verdictOf = (answer: object | null): Verdict => answer ?? { hasError: true };

const saysNo = ({ hasError, HasError, isSuccess, IsSuccess }: Verdict) =>
  hasError || HasError || isSuccess === false || IsSuccess === false;

/** What an answer that says no yes fails with: it says no, or neither. */
export function refusalOf(answer: object | null, otherwise?: string) {
  const { errors, Errors } = verdictOf(answer);
  const [firstError] = [errors ?? Errors].flat();
  const text = typeof firstError === "string" ? firstError : "";
  const isUnsaid = !text && (answer === null || !saysNo(answer));
  return new (isUnsaid ? Unsaid : Refusal)(text || otherwise || MessageConstants.Common.error);
}

/**
 * Gives the answer back if it says yes. Anything else, `{}` too, is a refusal: that fails with the answer's first error
 * text, else with `otherwise`.
 */
export function accepted<Answer extends object>(answer: Answer & WithSuccessFlag<Answer>, otherwise?: string): Answer {
  const verdict = verdictOf(answer);
  if (!verdict.isSuccess && !verdict.IsSuccess) throw refusalOf(answer, otherwise);
  return notRefused(answer, otherwise);
}

/** In the place of `accepted` for a route that never says yes, only no: `{}` is a yes. */
export function notRefused<Answer extends object>(answer: Answer, otherwise?: string): Answer {
  if (saysNo(verdictOf(answer))) throw refusalOf(answer, otherwise);
  return answer;
}
