import { isPale, shade } from './shade';

const flower = (x: number, y: number) =>
  [0, 72, 144, 216, 288]
    .map((turn) => `<circle cx="${x}" cy="${y - 0.7}" r=".48" transform="rotate(${turn} ${x} ${y})"/>`)
    .concat(`<circle cx="${x}" cy="${y}" r=".36" fill="#e9b949"/>`)
    .join('');

/** On a tile of 6 by 6. */
const prints = new Map([
  ['stripes', '<path d="M0 1h6v1.1H0zM0 4h6v1.1H0z"/>'],
  ['pinstripes', '<path d="M1 0h.25v6H1zM3 0h.25v6H3zM5 0h.25v6H5z"/>'],
  ['dots', '<circle cx="1.5" cy="1.5" r=".65"/><circle cx="4.5" cy="4.5" r=".65"/>'],
  ['checks', '<path d="M0 1h6v2.4H0z" opacity=".4"/><path d="M1 0h2.4v6H1z" opacity=".4"/>'],
  ['flowers', flower(1.5, 1.5) + flower(4.5, 4.5)],
  [
    'stars',
    '<path d="M1.8.5l.4 1 1 .1-.8.7.3 1-.9-.6-.9.6.3-1-.8-.7 1-.1zM4.8 3.3l.3.7.8.1-.6.5.2.8-.7-.4-.7.4.2-.8-.6-.5.8-.1z"/>',
  ],
]);

/** What lies over a cloth of that colour; empty for a plain one. */
export function printPattern(print: string, cloth: string, id: string): string {
  const tile = prints.get(print);
  if (!tile) return '';
  return (
    `<pattern id="${id}" width="6" height="6" patternUnits="userSpaceOnUse" patternTransform="scale(1.7)">` +
    `<g fill="${isPale(cloth) ? shade(cloth, -0.45) : '#ffffff'}" opacity=".8">${tile}</g></pattern>`
  );
}
