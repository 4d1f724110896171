import { many, model, required, text } from '#/utils/model';

/** `value` is shown, `code` is sent. */
export class Reason extends model('Reason', { code: text('code', ' '), value: text('value', ' ') }) {}

/** The reasons on offer for cancelling or returning. */
export class ReasonCodes extends model('ReasonCodes', {
  reasonCodes: required(many(() => Reason, 'reasonCodes')),
}) {}
