/*
 * Declares a card's promotion: its description is required, its tooltip is not.
 */
import { dispensable, required, text } from '#/utils/model';

export class CardPromo extends dispensable('CardPromo', {
  description: required(text('description')),
  /** An HTML fragment. */
  tooltipDescription: text('tooltipDescription'),
}) {}
