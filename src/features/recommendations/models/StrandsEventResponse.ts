import { model, number, required, text } from '#/utils/model';

/** How the rails service took a request; the code 1 is a refusal. */
export class StrandsEventResponse extends model('StrandsEventResponse', {
  code: required(number('code')),
  description: required(text('description')),
}) {}
