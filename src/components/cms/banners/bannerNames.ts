import { ConfigHelper } from '#/config/ConfigHelper';
import type { Banner } from '#/features/home/models/Banner';
import { bannerLinks } from './bannerLinks';

/** What a screen reader says of a banner, and of each half of one that leads to two places. */
export function bannerNames(
  { bannerTitle, linkUrlText, linkTextList }: Banner,
  isHeadless?: boolean,
): { name: string; leftName: string; rightName: string } {
  const { leading, trailing } = bannerLinks(linkTextList, !ConfigHelper.isEnglishLanguage(), isHeadless);
  const name = bannerTitle || linkUrlText || linkTextList.filter(Boolean).join(', ');
  return { name, leftName: leading || name, rightName: trailing || name };
}
