import { palettes } from '../catalogue/colors';
import { kinds } from '../catalogue/kinds';
import { pictureOf } from '../catalogue/pictureOf';
import { concepts } from '../data/concepts';
import { type Look, ownColorOf } from './drawWare';
import { distance } from './shade';

const [warm, cool] = ['#d9ab6a', '#3f7a80'];

/** A ware for a banner or a category's tile: in one of the colours it is sold in that go with the brand. */
export function showpiece(concept: string, picture: string, turn: number): Look {
  const kind = [...kinds.values()].find(({ models }) => models.some((model) => pictureOf(model) === picture));
  if (!kind || kind.palette === 'own' || ownColorOf(picture)) return { picture, color: '' };
  const [strong, soft] = concepts[concept].colors;
  // The brand's own colour takes turns with a warm and a cool one. Black is dull, and a pale one melts into the ground.
  const wanted = [strong, warm, cool][turn % 3];
  const offKey = (hex: string) =>
    distance(hex, wanted) + (distance(hex, soft) < 60 || distance(hex, '#000000') < 90 ? 500 : 0);
  const [color] = palettes[kind.palette].map(({ hex }) => hex).sort((a, b) => offKey(a) - offKey(b));
  return { picture, color };
}
