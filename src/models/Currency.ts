import { flag, model, required, text } from '#/utils/model';

export class Currency extends model('Currency', {
  active: required(flag('active')),
  isoCode: required(text('isocode')),
  name: required(text('name')),
  symbol: required(text('symbol')),
}) {}
