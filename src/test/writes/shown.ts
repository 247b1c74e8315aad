/** The value that two screens show, or what each of them shows. */
export const agreed = <Value>(one: Value, other: Value) => (one === other ? one : [one, other]);
