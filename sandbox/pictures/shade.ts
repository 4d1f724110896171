const channels = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));

/** A colour with a share of another stirred in. */
function mix(hex: string, other: string, share: number): string {
  const target = channels(other);
  const mixed = channels(hex).map((value, at) => Math.round(value + (target[at] - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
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
