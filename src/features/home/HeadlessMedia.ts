import { ConfigHelper } from '#/config/ConfigHelper';
import { staticMediaDomain } from '#/config/deployment';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { HeadlessAsset, HeadlessBanner } from './HeadlessContent';

const imageFormat = () => (PlatformUtils.isIOS() ? 'iphone' : 'android');
const videoFormat = () => `${imageFormat()}-stream`;

/** Encrypted, unless the content service itself runs on a developer's machine. */
const scheme = () => (ConfigHelper.getAmplienceURL().startsWith('http://') ? 'http://' : 'https://');
const address = (kind: 'i' | 'v', { defaultHost, endpoint, name }: HeadlessAsset) =>
  `${scheme()}${defaultHost}/${kind}/${endpoint}/${name}`;

function given<T>(value: T | undefined, { name }: HeadlessBanner): T {
  if (!value) throw new Error(`The banner "${name}" has no picture or video`);
  return value;
}
const rendition = (banner: HeadlessBanner, format: string) =>
  given(banner.medias, banner).find((media) => media.format === format);

/** Where the content service keeps the pictures and videos of its banners. */
export const HeadlessMedia = {
  constructImageUrl: (image: HeadlessAsset): string => address('i', image),
  constructPictureTagUrl: (image: HeadlessAsset, query: string): string => `${address('i', image)}?${query}`,
  constructGifUrl: ({ endpoint, name }: HeadlessAsset): string =>
    `${scheme()}${endpoint}.${staticMediaDomain}/v1/static/${name}`,
  getGifImageUrl: (image: HeadlessAsset, query?: string): string =>
    HeadlessMedia.constructGifUrl(image) + (query ? `?${query}` : ''),

  getImageUrl(banner: HeadlessBanner): string {
    const { imageQueryParam: query, isAnimatedImage } = banner;
    const image = given(banner.mobileImage, banner);
    if (isAnimatedImage && ConfigHelper.shouldEnableGifBanner())
      return HeadlessMedia.getGifImageUrl(image, query);
    return query
      ? HeadlessMedia.constructPictureTagUrl(image, query)
      : HeadlessMedia.constructImageUrl(image);
  },
  getVideoURL(banner: HeadlessBanner): string {
    const media = rendition(banner, videoFormat());
    return media ? `${address('v', media.video)}/${media.videoProfile}` : '';
  },
  /** What is shown until the video runs. */
  getVideoImageURL(banner: HeadlessBanner): string {
    const media = rendition(banner, imageFormat());
    return media ? address('i', media.image) : '';
  },

  getMedia(banner: HeadlessBanner) {
    const media = (format: string, url: string) => ({ format, imageType: 'GALLERY', url });
    if (!banner.mobileImage && !banner.medias) return [];
    return banner.bannerType === 'VIDEO'
      ? [
          media(imageFormat(), HeadlessMedia.getVideoImageURL(banner)),
          media(videoFormat(), HeadlessMedia.getVideoURL(banner)),
        ]
      : [media(imageFormat(), HeadlessMedia.getImageUrl(banner))];
  },
};
