import { model, settable, text, unset } from '#/utils/model';

/** A store brand. */
export class Concept extends model('Concept', {
  code: unset(text('code')),
  imageUrl: unset(text('imageUrl')),
  name: settable(unset(text('name'))),
  /** The name under which the shopper's newsletter choice for this brand is sent. */
  subscriptionColumnName: unset(text('subscriptionColumnName')),
  url: unset(text('url')),
}) {
  constructor(
    code?: string,
    imageUrl?: string,
    name?: string,
    subscriptionColumnName?: string,
    url?: string,
  ) {
    super({ code, imageUrl, name, subscriptionColumnName, url });
  }

  static empty(): Concept {
    return new Concept('', '', '', '', '');
  }
}
