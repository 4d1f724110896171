import { model, required, text } from '#/utils/model';

export class CardType extends model('CardType', { code: required(text('code')), name: text('name') }) {}
