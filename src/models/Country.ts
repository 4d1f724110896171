import { model, text } from '#/utils/model';
import type { DropdownOption } from './DropdownOption';

export class Country extends model('Country', {
  isoCode: text('isocode'),
  name: text('name'),
  loyaltyCountryCode: text('loyaltyCountryCode'),
}) {
  get toDropdownOption(): DropdownOption {
    return { value: this.isoCode, label: this.name };
  }
}
