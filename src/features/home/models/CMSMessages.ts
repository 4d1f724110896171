import { many, model, text } from '#/utils/model';
import { Media } from './Media';

/** One selling point of a message strip. */
export class CMSMessages extends model('CMSMessages', {
  CMSMessagesImages: many(() => Media, 'images'),
  description: text('description'),
  title: text('title'),
}) {}
