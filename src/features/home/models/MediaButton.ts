import { model, text } from '#/utils/model';

/** A button drawn over a banner. */
export class MediaButton extends model('MediaButton', {
  title: text('text'),
  linkUrlText: text('url'),
}) {}
