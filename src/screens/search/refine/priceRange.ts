export type Range = readonly [low: number, high: number];
export type Knob = 0 | 1;

const within = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);
/** To the fils: a dinar has a thousand. */
const exact = (value: number) => Math.round(value * 1000) / 1000;

/** The arithmetic of a slider with two knobs, in whole steps from the low bound. */
export const priceRange = {
  within: ([low, high]: Range, [min, max]: Range): Range => [within(low, min, max), within(high, min, max)],

  /** The knobs stay a step apart. The high bound can be reached even where no step ends on it. */
  moved([low, high]: Range, knob: Knob, value: number, [min, max]: Range): Range {
    const step = exact(min + Math.round(value - min));
    return knob === 0
      ? [Math.max(min, Math.min(step, exact(min + Math.floor(exact(high - min)) - 1))), high]
      : [low, value >= max ? max : Math.min(max, Math.max(step, exact(low + 1)))];
  },

  /** The knob that a finger at this value means; between two that lie close, the side decides. */
  nearest: ([low, high]: Range, value: number): Knob => (value < (low + high) / 2 ? 0 : 1),
};
