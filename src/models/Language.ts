import { flag, model, required, text } from '#/utils/model';

export class Language extends model('Language', {
  active: required(flag('active')),
  isoCode: required(text('isocode')),
  name: required(text('name')),
  nativeName: required(text('nativeName')),
}) {}
