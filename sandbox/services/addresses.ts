import type { Call } from '../commerce';
import { customerOf, shopper } from '../customers';
import { countries, countryAnswer } from '../data/countries';
import { findRegion, regions } from '../data/places';
import { exampleMobile } from '../mobiles';
import { newKey } from '../newKey';
import { perCustomer } from '../perCustomer';
import { emptyField, invalid, notFound } from '../refusal';
import type { Service } from '../service';
import type { Language } from '../storefront';
import { areaAnswer, regionAnswer } from './places';

export interface SavedAddress {
  readonly id: string;
  firstName: string;
  email: string;
  cellphone: string;
  line1: string;
  line2: string;
  nearbyPlace: string;
  town: string;
  postalCode: string;
  /** The region's ISO code. */
  region: string;
  area: string;
  latitude: string;
  longitude: string;
  isDefault: boolean;
  isBilling: boolean;
}

/** Three places in two regions; the default is not the first. */
function exampleAddresses(country: string): SavedAddress[] {
  const [first, second] = regions.filter((region) => region.country === country);
  const homes = [
    { region: first, area: first.areas[1], line1: 'Harbour Tower', line2: 'Floor 14, Apartment 1402' },
    { region: first, area: first.areas[0], line1: 'Palm Residence, Villa 12', line2: 'Ground floor' },
    { region: second, area: second.areas[0], line1: 'Garden Business Centre', line2: 'Office 305' },
  ];
  return homes.map(({ region, area, line1, line2 }, index) => ({
    id: newKey(),
    firstName: 'Layla Haddad',
    email: shopper.email,
    cellphone: exampleMobile(country),
    line1,
    // Qatar has the street's number there.
    line2: country === 'qa' ? ['840', '362', '1205'][index] : line2,
    nearbyPlace: '',
    town: country === 'in' ? ['Bengaluru', 'Bengaluru', 'Mumbai'][index] : region.name.en,
    postalCode: country === 'in' ? ['560001', '560038', '400001'][index] : '',
    region: region.isocode,
    area: area?.code ?? '',
    latitude: area?.latitude ?? '',
    longitude: area?.longitude ?? '',
    isDefault: index === 1,
    isBilling: index < 2,
  }));
}

export const addressBooks = () =>
  perCustomer((customer, country) => (customer === shopper.email ? exampleAddresses(country) : []));

export function addressAnswer(address: SavedAddress, country: string, language: Language) {
  const region = findRegion(address.region);
  const area = region?.areas.find(({ code }) => code === address.area);
  const { isDefault, isBilling, region: _region, area: _area, ...plain } = address;
  return {
    ...plain,
    phone: '',
    visibleInAddressBook: true,
    billingAddress: isBilling,
    shippingAddress: true,
    defaultAddress: isDefault,
    formattedAddress: [address.line1, address.line2, area?.name[language], region?.name[language]]
      .filter(Boolean)
      .join(', '),
    ...(region && { region: regionAnswer(region, language) }),
    ...(region && area && { area: areaAnswer(area, region, language) }),
    country: countryAnswer(country, language),
  };
}

/** The fields of the address form; throws at the first one that cannot be right. */
export function readAddress({
  input,
  storefront,
}: Call): Omit<SavedAddress, 'id' | 'isDefault' | 'isBilling'> {
  const { firstName = '', cellphone = '', line1 = '', line2 = '', email = '', nearbyPlace = '' } = input;
  for (const [name, value] of Object.entries({ firstName, cellphone, line1 }))
    if (!value.trim()) throw emptyField(name);
  const { country } = storefront;
  if (input['country.isocode']?.toLowerCase() !== country)
    throw invalid('country', 'We do not deliver to this country');
  const { dialling, mobile } = countries[country];
  if (!cellphone.startsWith(dialling) || cellphone.length !== dialling.length + mobile.digits)
    throw invalid('cellphone', 'Please enter a valid mobile number');
  const region = findRegion(input['region.isocode']);
  if (region?.country !== country) throw invalid('region', 'Please choose a region');
  const area = region.areas.find(({ code }) => code === input['area.code']);
  if (region.areas.length > 0 && !area) throw invalid('area', 'Please choose an area');
  return {
    firstName,
    cellphone,
    line1,
    line2,
    email,
    nearbyPlace,
    town: input.town ?? '',
    postalCode: input.postalCode ?? '',
    region: region.isocode,
    area: area?.code ?? '',
    latitude: input.latitude ?? '',
    longitude: input.longitude ?? '',
  };
}

/** There is always one default address as long as there is any. */
function makeDefault(book: SavedAddress[], chosen: SavedAddress | undefined): void {
  for (const address of book) address.isDefault = address === chosen;
}

export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/users/:user/addresses';
  const bookOf = (call: Call) =>
    state.part(addressBooks)(customerOf(call, state).uid, call.storefront.country);
  const findIn = (book: SavedAddress[], id: string) => {
    const address = book.find((known) => known.id === id);
    if (!address) throw notFound('There is no such address', id);
    return address;
  };
  const answer = (address: SavedAddress, { storefront, language }: Call) =>
    addressAnswer(address, storefront.country, language);

  app.get(path, async ({ call }) => ({
    addresses: bookOf(call)
      .filter((address) => address.isBilling || !call.input.addressType)
      .map((address) => answer(address, call)),
  }));

  app.post(path, async ({ call }, reply) => {
    const book = bookOf(call);
    const address = { ...readAddress(call), id: newKey(), isDefault: false, isBilling: false };
    book.push(address);
    if (call.input.defaultAddress === 'true' || book.length === 1) makeDefault(book, address);
    return reply.code(201).send(answer(address, call));
  });

  app.put<{ Params: { id: string } }>(`${path}/:id`, async ({ call, params }) => {
    const book = bookOf(call);
    const address = findIn(book, params.id);
    Object.assign(address, readAddress(call));
    if (call.input.defaultAddress === 'true') makeDefault(book, address);
    return {};
  });

  app.patch<{ Params: { id: string } }>(`${path}/:id`, async ({ call, params }) => {
    const book = bookOf(call);
    const address = findIn(book, params.id);
    if (call.input.defaultAddress === 'true') makeDefault(book, address);
    return answer(address, call);
  });

  app.delete<{ Params: { id: string } }>(`${path}/:id`, async ({ call, params }) => {
    const book = bookOf(call);
    const address = findIn(book, params.id);
    book.splice(book.indexOf(address), 1);
    if (address.isDefault) makeDefault(book, book[0]);
    return {};
  });
};
