import { model, text } from '#/utils/model';

export class CardType extends model('CardType', { code: text('code'), name: text('name') }) {}
