import { anyList, model, text } from '#/utils/model';
import type { JsonRecord } from '#/utils/ObjectMapper';

/** How the shipping step shows pick-up points. */
export class MonetateFodelModel extends model('MonetateFodelModel', {
  pageType: text('pageType'),
  slotNodeId: text('slotNodeId'),
  metadata: anyList<JsonRecord>('metadata'),
}) {}
