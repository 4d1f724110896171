import { model, text } from '#/utils/model';
import type { DropdownOption } from './DropdownOption';

/** A state, emirate or city. */
export class Region extends model('Region', {
  countryIsoCode: text('countryIso'),
  isoCode: text('isocode'),
  shortIsoCode: text('isocodeShort'),
  name: text('name'),
  warehouseCode: text('warehouseCode'),
}) {
  get toDropdownOption(): DropdownOption {
    return { value: this.isoCode, label: this.name };
  }
  /** The warehouse that serves the region, to be looked up by region code. */
  get warehouseData(): DropdownOption {
    return { value: this.isoCode, label: this.warehouseCode };
  }
}
