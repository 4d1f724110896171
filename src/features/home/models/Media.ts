import { model, text } from '#/utils/model';

/** One rendition of a picture or video. */
export class Media extends model('Media', {
  /** "iphone" or "android", for videos "iphone-stream" or "android-stream". */
  format: text('format'),
  imageType: text('imageType'),
  url: text('url'),
  description: text('description'),
}) {}
