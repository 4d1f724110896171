import { closeSync, openSync, readFileSync, readSync } from 'node:fs';
import { notFound } from '../refusal';

const file = require.resolve('@iconify-json/fluent-emoji/icons.json');
let places: Map<string, readonly [start: number, end: number]> | undefined;

/** The set is a hundred megabytes of text, of which a shop shows little: remember only where each one lies. */
function findPlaces(): Map<string, readonly [number, number]> {
  const text = readFileSync(file);
  const found = new Map<string, readonly [number, number]>();
  const mark = '"body": ';
  for (let at = text.indexOf(mark); at >= 0; at = text.indexOf(mark, at + 1)) {
    const nameEnd = text.lastIndexOf('": {', at);
    const name = text.toString('latin1', text.lastIndexOf('"', nameEnd - 1) + 1, nameEnd);
    found.set(name, [at + mark.length, text.indexOf('\n', at)]);
  }
  return found;
}

/** The inner SVG of one picture on a ground of 32 by 32. */
export function iconBody(name: string): string {
  places ??= findPlaces();
  const place = places.get(name);
  if (!place) throw notFound(`There is no picture "${name}"`);
  const [start, end] = place;
  const text = Buffer.alloc(end - start);
  const handle = openSync(file, 'r');
  readSync(handle, text, 0, text.length, start);
  closeSync(handle);
  return JSON.parse(text.toString('utf8').replace(/,$/, ''));
}
