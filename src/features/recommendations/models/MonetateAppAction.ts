import { anyList, flag, model, number, settable, text } from '#/utils/model';
import type { JsonRecord } from '#/utils/ObjectMapper';

/** What an experiment does to one slot of a page. */
export class MonetateAppAction extends model('MonetateAppAction', {
  action: text('action'),
  /** Each screen knows its own keys. */
  metadata: anyList<JsonRecord>('metadata'),
  pageType: text('page_type'),
  slotNodeId: text('slot_node_id'),
  visible: flag('visible'),
  isActive: flag('isActive', true),
  threshold: number('threshold'),
  /** The shopper is not in the control group. */
  modifiedIsVariant: settable(flag('modifiedIsVariant')),
}) {}
