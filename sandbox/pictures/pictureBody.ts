import { iconBody } from './icons';
import { tinted } from './tint';
import { isWare, wareBody } from './wares';

const usualColors = ['#b4665a', '#5f83a8', '#c79a5b', '#6d9279', '#a77fa6', '#c98c9a'];

/**
 * The inner SVG of a picture on a ground of 32 by 32: one of the set, a ware drawn here, or "framed.sunset", a
 * picture of the set in a frame. Without a colour the set's pictures keep theirs.
 */
export function pictureBody(name: string, color = ''): string {
  const [ware, content] = name.split('.');
  if (!isWare(ware)) return color ? tinted(iconBody(name), color) : iconBody(name);
  const letters = [...ware].reduce((sum, letter) => (sum * 5 + letter.charCodeAt(0)) % 997, 0);
  const body = wareBody(ware, color || usualColors[letters % usualColors.length]);
  return content ? `${body}<g transform="translate(8 8) scale(.5)">${iconBody(content)}</g>` : body;
}
