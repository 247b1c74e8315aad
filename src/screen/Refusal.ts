import { MessageConstants } from "@/i18n/MessageConstants";

/** The back end said no. The message is for the user. */
export class Refusal extends Error {
  constructor(text?: string) {
    // The back end's text may be none: the user would read "null" or "[object Object]".
    super(typeof text === "object" ? MessageConstants.Common.error : text);
  }
}
