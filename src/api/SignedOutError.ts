/** A logout has overtaken the request. */
export class SignedOutError extends Error {
  constructor() {
    super("The user has signed out meanwhile");
  }
}
