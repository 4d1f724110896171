import { model, text } from '#/utils/model';

export class Link extends model('Link', {
  linkName: text('linkName'),
  name: text('name'),
  url: text('url'),
}) {}
