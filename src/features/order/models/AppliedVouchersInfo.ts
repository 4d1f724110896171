import { priceField } from '#/models/priceField';
import { model, text } from '#/utils/model';

export class AppliedVouchersInfo extends model('AppliedVouchersInfo', {
  appliedValue: priceField('appliedValue'),
  code: text('code'),
  name: text('name'),
}) {}
