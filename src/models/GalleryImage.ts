import { many, model, number, required } from '#/utils/model';
import { ImageModel } from './ImageModel';

/** One gallery position with its renditions. */
export class GalleryImage extends model('GalleryImage', {
  index: required(number('index', -1)),
  images: many(() => ImageModel, 'images'),
}) {
  /** The first image of the first format that there is. */
  findImage(...formats: readonly string[]): ImageModel | undefined {
    for (const format of formats) {
      const image = this.images.find((candidate) => candidate.format === format);
      if (image) return image;
    }
    return undefined;
  }
  /** The picture that the product page shows. */
  get getPDPImage(): ImageModel | undefined {
    return (
      this.findImage('tvgProduct', 'tvgProductRect') ??
      this.images.find((image) => image.format.includes('tvgZoom'))
    );
  }
}
