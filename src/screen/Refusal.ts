import { MessageConstants } from "@/i18n/MessageConstants";

/** The back end said no. The message is for the user. */
export class Refusal extends Error {
  constructor(text?: string) {
    // The back end's text may be none: the user would read "null" or "[object Object]".
    super(typeof text === "object" ? MessageConstants.Common.error : text);
  }
}

/** A route that owes a yes says neither yes nor no. Where the change can be looked up, that decides; else it is a no. */
export class Unsaid extends Refusal {}

/** Nobody can tell for now whether the change was made. */
export class Uncertain extends Refusal {}

/** Nothing has failed, there is only nothing to show. The message stands in the place of the content. */
export class NothingToShow extends Refusal {}
