import { any, anyList, flag, many, maybe, model, number, text, texts } from '#/utils/model';
import type { JsonRecord } from '#/utils/ObjectMapper';
import type { MonetateAppAction } from './MonetateAppAction';
import { MonetateItem } from './MonetateItem';
import { MonetateJson } from './MonetateJson';

/** One decision of the experience service: a rail, an experiment or social proof. */
export class MonetateAction extends model('MonetateAction', {
  actionId: number('actionId', -1),
  actionEvents: texts('actionEvents'),
  actionType: text('actionType'),
  /** The kind of rail. */
  component: text('component'),
  impressionReporting: anyList<JsonRecord | null>('impressionReporting'),
  /** The shopper is in the control group. */
  isControl: flag('isControl'),
  items: many(() => MonetateItem, 'items'),
  json: maybe(() => MonetateJson, 'json'),
  data: any('data'),
}) {
  get appActions(): readonly MonetateAppAction[] {
    return this.json?.appActions ?? [];
  }
}
