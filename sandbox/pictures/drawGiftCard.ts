import { concepts } from '../data/concepts';
import { eGiftProduct } from '../giftCards/EGiftCard';
import type { Language } from '../storefront';
import { canvas, placed, rect, text } from './svg';

const [side, width, height] = [750, 570, 360];

/** A card with a ribbon, in the brand's colours: dark on light, or light on dark. Without a language it bears no words. */
export function drawGiftCard(
  concept: string,
  language: Language | undefined,
  isLight: boolean,
  tall = side,
): string {
  const { name, colors } = concepts[concept];
  const [strong, soft, accent] = colors;
  const [ground, face, ink] = isLight ? [strong, soft, strong] : [soft, strong, '#ffffff'];
  const loop = (turn: number) =>
    `<path d="M0 0C30-70 110-50 84-8C70 12 30 8 0 0L52 62" transform="scale(${turn} 1)" fill="none" stroke="${ink}" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>`;
  const words = language
    ? text(name[language], 210, 245, language, { size: 62, color: ink, weight: 900, anchor: 'middle' }) +
      text(eGiftProduct.name[language], 210, 300, language, { size: 26, color: ink, anchor: 'middle' })
    : '';
  const card =
    `<g opacity="0.14">${rect(8, 16, width, height, '#000000', 28)}</g>` +
    rect(0, 0, width, height, face, 28) +
    rect(420, 0, 36, height, accent) +
    rect(0, 92, width, 36, accent) +
    placed(438, 110, loop(1) + loop(-1)) +
    words;
  const tilted = `<g transform="rotate(-6 ${width / 2} ${height / 2})">${card}</g>`;
  return canvas(
    side,
    tall,
    rect(0, 0, side, tall, ground) + placed((side - width) / 2, (tall - height) / 2, tilted),
  );
}
