import { model, required, text } from '#/utils/model';

export class CardPromo extends model('CardPromo', {
  description: required(text('description')),
  /** An HTML fragment. */
  tooltipDescription: text('tooltipDescription'),
}) {}
