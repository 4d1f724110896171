/** What an area's `measure` gives: lines to print. Nothing is asserted. */
export type Figures = Readonly<Record<string, string>>;

export const kilobytes = (bytes: number): string => `${Math.round(bytes / 1024)} KB`;

/** The middle one of several runs, and between what they all lay. */
export function spread(values: readonly number[], unit = 'ms', digits = 0): string {
  const sorted = [...values].sort((a, b) => a - b).map((value) => value.toFixed(digits));
  return `${sorted[Math.floor(sorted.length / 2)]} ${unit} (${sorted[0]} – ${sorted[sorted.length - 1]})`;
}

/** How many times the other's value each one is, turn by turn. */
export const ratio = (values: readonly number[], others: readonly number[]): string =>
  spread(
    values.map((value, turn) => value / others[turn]),
    '×',
    2,
  );
