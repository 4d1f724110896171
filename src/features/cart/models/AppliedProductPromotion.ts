import { many, model, text } from '#/utils/model';
import { withoutZeroCents } from '#/utils/withoutZeroCents';
import { ConsumedEntries } from './ConsumedEntries';

/** A promotion that was applied, to products or to the whole order. */
export class AppliedProductPromotion extends model('AppliedProductPromotion', {
  consumedEntries: many(() => ConsumedEntries, 'consumedEntries'),
  storedDescription: text('description'),
}) {
  get description(): string {
    return withoutZeroCents(this.storedDescription).trim();
  }
}
