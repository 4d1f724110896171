import { model, text, unset } from '#/utils/model';

export class Brand extends model('Brand', {
  name: unset(text('name')),
  code: text('code'),
  logo: text('logo'),
}) {
  constructor(name?: string) {
    super({ name });
  }

  static empty(): Brand {
    return new Brand('');
  }
}
