import { I18nService } from '#/i18n/I18nService';

const shortest = 1850;
const wordsReadInThat = 7;

/** Milliseconds for somebody who reads slowly. An Arabic word says more than an English one. */
export function readingTime(text: string): number {
  const words = text.split(/\s+/).filter(Boolean).length;
  return words > wordsReadInThat ? words * (I18nService.isRTL ? 360 : 300) : shortest;
}
