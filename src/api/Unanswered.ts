/** No answer came, or only one of a server on the way: the request may have been carried out all the same. */
export class Unanswered extends Error {}
