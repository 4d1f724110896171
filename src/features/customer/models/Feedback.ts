import type { DropdownOption } from '#/models/DropdownOption';
import { StoreModel } from '#/models/StoreModel';
import { dispensable, flag, many, model, number, required, text } from '#/utils/model';

/** What a message to the shop can be about. */
export class FeedbackType extends dispensable('FeedbackType', {
  code: required(text('code', ' ')),
  description: required(text('description', ' ')),
  /** The form then asks for the store, too. */
  isStoreSpecific: required(flag('isStoreSpecific')),
  position: required(number('position')),
}) {
  get toDropdownOption(): DropdownOption {
    return { value: this.code, label: this.description };
  }
}

/** What the feedback form offers for choice. */
export class Feedback extends model('Feedback', {
  feedbackType: required(many(() => FeedbackType, 'feedbackTypes')),
  store: many(() => StoreModel, 'storeData'),
}) {}
