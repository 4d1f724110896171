import { model, number, text } from '#/utils/model';

export class ExtraProductDetails extends model('ExtraProductDetails', {
  dimensions: text('dimensions'),
  packVolume: number('packVolume'),
}) {}
