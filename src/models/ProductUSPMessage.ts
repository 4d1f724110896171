import { flag, model, text } from '#/utils/model';

export class ProductUSPMessage extends model('ProductUSPMessage', {
  assemblyProvided: flag('assemblyProvided'),
  warranty: text('warranty'),
}) {}
