import { many, model, number } from '#/utils/model';
import { ImageModel } from './ImageModel';

/** One gallery position with its renditions. */
export class GalleryImage extends model('GalleryImage', {
  index: number('index', -1),
  images: many(() => ImageModel, 'images'),
}) {
  findImage(...formats: readonly string[]): ImageModel | undefined {
    return ImageModel.find(this.images, formats);
  }
  /** The picture that the product page shows. */
  get getPDPImage(): ImageModel | undefined {
    return (
      this.findImage('tvgProduct', 'tvgProductRect') ??
      this.images.find((image) => image.format.includes('tvgZoom'))
    );
  }
}
