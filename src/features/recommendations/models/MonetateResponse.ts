/*
 * Maps one decision response with its list of actions, which callers can narrow to one action type
 * by exact, case-sensitive match.
 */
import { many, model, text } from '#/utils/model';
import { MonetateAction } from './MonetateAction';

/** What the experience service has decided. */
export class MonetateResponse extends model('MonetateResponse', {
  actions: many(() => MonetateAction, 'actions'),
  requestId: text('requestId'),
}) {
  ofType(actionType: string): MonetateAction[] {
    return this.actions.filter((action) => action.actionType === actionType);
  }
}
