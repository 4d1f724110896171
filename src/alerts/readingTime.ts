import { I18nService } from '#/i18n/I18nService';

const shortest = 1850;
const wordsReadInThat = 7;
/** A list of products stands in the basket, too, and the notice lies over it. */
const longest = 8000;

/** Milliseconds for somebody who reads slowly. An Arabic word says more than an English one. */
export function readingTime(text: string): number {
  const words = text.split(/\s+/).filter(Boolean).length;
  return words > wordsReadInThat ? Math.min(words * (I18nService.isRTL ? 360 : 300), longest) : shortest;
}
