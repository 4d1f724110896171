/*
 * Describes promotions within reach of a basket, each with the lines it uses and its details.
 */
import { dispensable, many, model, one, required, text, texts } from '#/utils/model';
import { ConsumedEntries } from './ConsumedEntries';

/**
 * Without messages, couldFireMessages falls back to a list of one entry, so reading the first
 * still gives a string.
 */
export class Promotion extends model('Promotion', {
  code: required(text('code')),
  couldFireMessages: texts('couldFireMessages', ['']),
  description: required(text('description')),
  endDate: required(text('endDate')),
  startDate: required(text('startDate')),
  promotionType: required(text('promotionType')),
  title: required(text('title')),
}) {}

/** A promotion that the basket could still reach. */
export class OrderPromotion extends dispensable('OrderPromotion', {
  consumedEntries: many(() => ConsumedEntries, 'consumedEntries'),
  description: text('description'),
  promotion: one(() => Promotion, 'promotion'),
}) {}
