/** No answer came, or only one of a server on the way: the request may have been carried out all the same. */
export class Unanswered extends Error {}

/** A server on the way answered in the place of the one that was asked, which may still be at it. */
export class GivenUp extends Unanswered {}
