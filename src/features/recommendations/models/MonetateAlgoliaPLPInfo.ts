import { model, text } from '#/utils/model';

/** Which variant of the search index listings ask. */
export class MonetateAlgoliaPLPInfo extends model('MonetateAlgoliaPLPInfo', {
  city: text('city'),
  relevanceSuffix: text('relevanceSuffix'),
}) {}
