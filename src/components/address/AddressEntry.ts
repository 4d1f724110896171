import type { Locale } from '#/i18n/Locale';
import type { Pincode } from '#/models/Pincode';
import type { Region } from '#/models/Region';
import type { RegionArea } from '#/models/RegionArea';
import type { AddressValues } from './AddressValues';

/** What the backend knows of the place in the form: its pincode in India, elsewhere its region and area. */
export interface Place {
  readonly pincode?: Pincode;
  readonly region?: Region;
  readonly area?: RegionArea;
}

/** An address that the form has accepted. */
export interface AddressEntry extends Place {
  readonly values: AddressValues;
  readonly locale: Locale;
  readonly isShipping: boolean;
}
