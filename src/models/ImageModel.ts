import { model, text, unset } from '#/utils/model';

/** One rendition of a picture. */
export class ImageModel extends model('ImageModel', {
  format: text('format'),
  altText: text('altText'),
  imageType: text('imageType'),
  mime: text('mime'),
  url: unset(text('url')),
}) {
  constructor(url?: string) {
    super({ url });
  }

  /** The first image of the first format that there is. */
  static find(images: readonly ImageModel[], formats: readonly string[]): ImageModel | undefined {
    for (const format of formats) {
      const image = images.find((candidate) => candidate.format === format);
      if (image) return image;
    }
    return undefined;
  }
}
