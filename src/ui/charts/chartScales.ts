/** A stretch of a gauge or a bar. Only the proportions of the weights count. */
export interface Band {
  weight: number;
  color: string;
}

export const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** How far from `min` to `max` a value lies, from 0 to 1. What is no number lies nowhere. */
export function shareOf(value: number | undefined, min: number, max: number) {
  if (value === undefined || !Number.isFinite(value) || !(max > min)) return undefined;
  return clamp((value - min) / (max - min), 0, 1);
}

/** Where each band begins and ends, from 0 to 1. One without weight is left out. */
export function placeBands(bands: readonly Band[]) {
  const drawn = bands.filter(({ weight }) => Number.isFinite(weight) && weight > 0);
  const total = drawn.reduce((sum, { weight }) => sum + weight, 0);
  let passed = 0;
  return drawn.map(({ weight, color }) => {
    const from = passed / total;
    passed += weight;
    return { from, to: passed / total, color };
  });
}

const mostSteps = 7;

/**
 * The ends of a value axis and its round ticks. An end that isn't fixed takes in zero and all values; whole numbers get
 * whole ticks.
 */
export function valueAxis(values: number[], fixed: { min?: number; max?: number }) {
  const lowest = fixed.min ?? Math.min(0, ...values);
  const wanted = fixed.max ?? Math.max(0, ...values);
  const highest = wanted > lowest ? wanted : lowest + 1;
  const leastStep = Math.max((highest - lowest) / mostSteps, values.every(Number.isInteger) ? 1 : 0);
  const power = 10 ** Math.floor(Math.log10(leastStep));
  const step = power * ([1, 2, 5].find((factor) => factor * power >= leastStep) ?? 10);
  const min = fixed.min ?? Math.floor(lowest / step) * step;
  const max = fixed.max === highest ? highest : Math.ceil(highest / step) * step;
  const first = Math.ceil(min / step);
  const count = Math.floor(max / step + 1e-9) - first + 1;
  // Three steps of 0.1 are 0.30000000000000004.
  const ticks = Array.from({ length: count }, (_, index) => Number(((first + index) * step).toPrecision(12)));
  return { min, max, ticks };
}
