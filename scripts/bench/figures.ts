/** What an area's `measure` gives: lines to print. Nothing is asserted. */
export type Figures = Readonly<Record<string, string>>;

export const median = (values: readonly number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

export const kilobytes = (bytes: number): string => `${Math.round(bytes / 1024)} KB`;
export const milliseconds = (time: number): string => `${Math.round(time)} ms`;
export const ratio = (value: number, base: number): string => `${(value / base).toFixed(2)} ×`;
