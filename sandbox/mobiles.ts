import { customers, shopper } from './customers';
import { countries } from './data/countries';
import { perCustomer } from './perCustomer';
import type { SandboxState } from './state';

interface Mobile {
  /** With dialling code; the empty text while there is none. */
  number: string;
  isVerified: boolean;
}

export function exampleMobile(country: string): string {
  const { dialling, mobile } = countries[country];
  return dialling + mobile.start.padEnd(mobile.digits, '1234567');
}

/** A customer has one number in each country. */
export const mobiles = () =>
  perCustomer(
    (customer, country): Mobile =>
      customer === shopper.email
        ? { number: exampleMobile(country), isVerified: true }
        : { number: '', isVerified: false },
  );

/** The number's record, when another customer has it. */
export function findOtherOwner(
  state: SandboxState,
  number: string,
  country: string,
  customer = '',
): Mobile | undefined {
  return state
    .part(customers)
    .all.filter(({ uid }) => uid !== customer)
    .map(({ uid }) => state.part(mobiles)(uid, country))
    .find((mobile) => mobile.number === number);
}
