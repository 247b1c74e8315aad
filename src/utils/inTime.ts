export class TooLate extends Error {
  constructor() {
    super("It took too long");
  }
}

/** Fails once the time is over, in milliseconds. What was begun goes on, and nobody hears of its end. */
export function inTime<Result>(step: Promise<Result>, longest: number) {
  return new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => reject(new TooLate()), longest);
    step.finally(() => clearTimeout(timer)).then(resolve, reject);
  });
}
