/** The back end said no. The message is for the user. */
export class Refusal extends Error {}
