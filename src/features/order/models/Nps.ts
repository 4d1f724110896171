import { many, model, number, text } from '#/utils/model';

export class NpsSubCategories extends model('NpsSubCategories', {
  code: text('code'),
  name: text('name'),
}) {}

export class NpsCategories extends model('NpsCategories', {
  code: text('code'),
  name: text('name'),
  subcategories: many(() => NpsSubCategories, 'subcategories'),
}) {}

/** What a shopper may name as the reason for a score in this range, both ends included. */
export class NpsInfos extends model('NpsInfos', {
  heading: text('heading'),
  categories: many(() => NpsCategories, 'categories'),
  fromRange: number('fromRange'),
  toRange: number('toRange'),
}) {}

/** "Would you recommend us?": the follow-up questions. */
export class Nps extends model('Nps', { infos: many(() => NpsInfos, 'infos') }) {}
