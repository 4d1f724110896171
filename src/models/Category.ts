import { model, required, text } from '#/utils/model';

export class Category extends model('Category', {
  code: required(text('code')),
  name: text('name'),
  url: text('url'),
}) {}
