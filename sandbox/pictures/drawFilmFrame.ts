import { concepts } from '../data/concepts';
import { findDepartment } from '../data/departments';
import { shade } from './shade';
import { showpiece } from './showpiece';
import { standing } from './standing';
import { canvas, rect } from './svg';

const side = 600;
const scenes = 4;
/** From one arch to the next. */
const step = side * 0.72;

/** A scene stands for a while, then glides away. */
function glide(share: number): number {
  const moved = Math.max(0, (share - 0.5) * 2);
  return moved * moved * (3 - 2 * moved);
}

/** A brand's wares pass through arches, without words. `time` runs from 0 to 1, where the film begins again. */
export function drawFilmFrame(concept: string, time: number): string {
  const [strong, soft, accent] = concepts[concept].colors;
  const categories = findDepartment('cross', concept, 'ae')?.categories ?? [];
  const scene = Math.floor(time * scenes);
  const moved = glide(time * scenes - scene);
  const arches = [-1, 0, 1, 2].map((place) => {
    const turn = (scene + place + scenes) % scenes;
    const x = side / 2 + (place - moved) * step;
    const ware = showpiece(concept, categories[turn % categories.length].icon, turn);
    return {
      wall: rect(
        x - side * 0.31,
        side * 0.09,
        side * 0.62,
        side * 1.2,
        turn % 2 ? shade(accent, 0.4) : soft,
        side * 0.31,
      ),
      ware: standing(ware, x, side * 0.78, side * 0.48, side * 0.54),
    };
  });
  // The app lays a white button over the floor.
  const floor =
    rect(0, side * 0.75, side, side * 0.07, shade(accent, -0.1)) + rect(0, side * 0.82, side, side, strong);
  return canvas(
    side,
    side,
    rect(0, 0, side, side, accent) +
      arches.map(({ wall }) => wall).join('') +
      floor +
      arches.map(({ ware }) => ware).join(''),
  );
}
