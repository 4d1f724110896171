type Color = readonly [hue: number, saturation: number, lightness: number];

function channels(hex: string): number[] {
  const full = hex.length === 4 ? hex.replace(/[^#]/g, '$&$&') : hex;
  return [1, 3, 5].map((at) => Number.parseInt(full.slice(at, at + 2), 16) / 255);
}

function colorOf([red, green, blue]: readonly number[]): Color {
  const [high, low] = [Math.max(red, green, blue), Math.min(red, green, blue)];
  const spread = high - low;
  const lightness = (high + low) / 2;
  if (spread === 0) return [0, 0, lightness];
  const sixth =
    high === red
      ? ((green - blue) / spread + 6) % 6
      : high === green
        ? (blue - red) / spread + 2
        : (red - green) / spread + 4;
  return [sixth * 60, spread / (1 - Math.abs(2 * lightness - 1)), lightness];
}

const toColor = (hex: string): Color => colorOf(channels(hex));

function toHex([hue, saturation, lightness]: Color): string {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const channel = (offset: number) => {
    const k = (offset + hue / 30) % 12;
    const value = lightness - reach * Math.max(-1, Math.min(k - 3, 9 - k, 1));
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(0)}${channel(8)}${channel(4)}`;
}

const between = (low: number, value: number, high: number) => Math.min(high, Math.max(low, value));
const apart = (a: number, b: number) => Math.abs(((a - b + 540) % 360) - 180);

/** The same colour, so much lighter (above 0) or darker. */
export function shade(hex: string, change: number): string {
  const [hue, saturation, lightness] = toColor(hex);
  return toHex([hue, saturation, between(0.04, lightness + change, 0.98)]);
}

const hexColor = /#(?:[\da-f]{6}|[\da-f]{3})\b/gi;
/** The colour of an inner glow or shadow, as filters write it. */
const glow = /values="0 0 0 0 ([\d.]+) 0 0 0 0 ([\d.]+) 0 0 0 0 ([\d.]+) 0 0 0 ([\d.]+) 0"/g;

const reach = 100;

/**
 * Dyes a picture: its main colour, with everything from light to shadow, becomes the given one. Colours further
 * than `reach` degrees from it, such as buckles and soles, stay; a picture without a strong colour is dyed whole.
 */
export function tinted(svg: string, hex: string): string {
  const found = (svg.match(hexColor) ?? []).map(toColor);
  const strong = found.filter(([, saturation, lightness]) => saturation > 0.3 && lightness < 0.93);
  const countNear = (center: number) => strong.filter(([hue]) => apart(hue, center) < reach).length;
  const center = strong.reduce(
    (best, [hue]) => (countNear(hue) > countNear(best) ? hue : best),
    strong[0]?.[0] ?? 0,
  );
  const isGrey = strong.length < found.length * 0.25;
  const isMain = ([hue, saturation]: Color) => isGrey || (saturation > 0.12 && apart(hue, center) < reach);

  const main = isGrey ? found : strong.filter(isMain);
  const middle = main.reduce((sum, [, , lightness]) => sum + lightness, 0) / main.length;
  const [hue, saturation, lightness] = toColor(hex);
  const contrast = lightness > 0.85 || lightness < 0.2 ? 0.45 : 0.8;
  const dye = (color: Color): string =>
    toHex([hue, saturation, between(0.05, lightness + (color[2] - middle) * contrast, 0.97)]);

  return svg
    .replace(hexColor, (old) => (isMain(toColor(old)) ? dye(toColor(old)) : old))
    .replace(glow, (old, red, green, blue, opacity) => {
      const color = colorOf([Number(red), Number(green), Number(blue)]);
      if (!isMain(color)) return old;
      const parts = channels(dye(color)).map((value) => `0 0 0 0 ${value.toFixed(3)}`);
      return `values="${parts.join(' ')} 0 0 0 ${opacity} 0"`;
    });
}
