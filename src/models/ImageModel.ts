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
}
