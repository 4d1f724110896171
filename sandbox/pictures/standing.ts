import { drawWare, type Look } from './drawWare';
import { placed } from './svg';

const softShadow =
  '<radialGradient id="shadow"><stop stop-color="#3a2f2a" stop-opacity=".28"/>' +
  '<stop offset="1" stop-color="#3a2f2a" stop-opacity="0"/></radialGradient>';

/** A ware on the floor with its shadow, as large as the room allows. */
export function standing(
  look: Look,
  x: number,
  floor: number,
  roomWidth: number,
  roomHeight: number,
): string {
  const { svg, width, height } = drawWare(look, roomWidth, roomHeight);
  return (
    `${softShadow}<ellipse cx="${x}" cy="${floor}" rx="${width * 0.6}" ry="${roomWidth * 0.045}" fill="url(#shadow)"/>` +
    placed(x, floor - height / 2, svg)
  );
}
