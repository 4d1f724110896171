const channels = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
const hexOf = (values: readonly number[]) =>
  `#${values.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

/** A colour with a share of another stirred in. */
function mix(hex: string, other: string, share: number): string {
  const target = channels(other);
  return hexOf(channels(hex).map((value, at) => value + (target[at] - value) * share));
}

/** A colour under a thin coat of another. It stays clean where a mixture turns grey. */
export function glaze(hex: string, coat: string, share: number): string {
  const target = channels(coat);
  return hexOf(channels(hex).map((value, at) => value ** (1 - share) * target[at] ** share));
}

/** The same colour in more light (up to 1) or more shadow (down to -1). */
export const shade = (hex: string, change: number): string =>
  mix(hex, change > 0 ? '#ffffff' : '#140c14', Math.abs(change));

export function isPale(hex: string): boolean {
  const [red, green, blue] = channels(hex);
  return red * 0.3 + green * 0.59 + blue * 0.11 > 190;
}

export function distance(hex: string, other: string): number {
  const target = channels(other);
  return Math.hypot(...channels(hex).map((value, at) => value - target[at]));
}
