import type { Media } from '#/features/home/models/Media';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** The addresses of a banner's video and of the picture that stands for it. */
export function bannerVideo(medias: readonly Media[]): {
  readonly video: string;
  readonly placeholder: string;
} {
  const phone = PlatformUtils.isIOS() ? 'iphone' : 'android';
  const urlOf = (wanted: string) => medias.find(({ format }) => format.toLowerCase() === wanted)?.url ?? '';
  return { video: urlOf(`${phone}-stream`), placeholder: urlOf(phone) };
}
