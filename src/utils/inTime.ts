/** Fails once the time is over, in milliseconds. What was begun goes on, and nobody hears of its end. */
export function inTime<Result>(step: Promise<Result>, longest: number) {
  return new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("It took too long")), longest);
    step.finally(() => clearTimeout(timer)).then(resolve, reject);
  });
}
