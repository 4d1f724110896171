import { Price } from '#/models/Price';
import { many, model, text } from '#/utils/model';

/** Who receives donations, and the amounts to choose from. */
export class CharityDonation extends model('CharityDonation', {
  descriptionLink: text('descriptionLink'),
  headLine: text('headLine'),
  logo: text('logo'),
  name: text('name'),
  pk: text('pk'),
  prices: many(() => Price, 'prices'),
}) {}
