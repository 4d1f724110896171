import { model, text } from '#/utils/model';

/** A bank or a wallet: `key` is the name to show, `value` the code to send. */
export class KeyValueObject extends model('KeyValueObject', { key: text('key'), value: text('value') }) {}
