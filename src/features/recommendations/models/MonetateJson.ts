/*
 * Models an experiment's app actions and its new-filter switch, which arrives as text: only `'1'`
 * means on.
 */
import { many, model, text } from '#/utils/model';
import { MonetateAppAction } from './MonetateAppAction';

/** An experiment of the experience service. */
export class MonetateJson extends model('MonetateJson', {
  appActions: many(() => MonetateAppAction, 'app_actions'),
  showNewFilter: text('showNewFilter'),
}) {
  get shouldShowNewFilter(): boolean {
    return this.showNewFilter === '1';
  }
}
