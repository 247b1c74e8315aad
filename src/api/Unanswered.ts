/** No answer came, or only one of a server on the way: the request may have been carried out all the same. */
export class Unanswered extends Error {}

/** A server on the way, or the app itself, has stopped waiting for one that may still be at it. */
export class GivenUp extends Unanswered {}
