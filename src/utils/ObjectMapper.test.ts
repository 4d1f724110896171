import { CrashReporter } from './CrashReporter';
import {
  any,
  dispensable,
  flag,
  type ModelClass,
  many,
  maybe,
  model,
  number,
  one,
  required,
  settable,
  text,
  texts,
  unset,
} from './model';
import { ObjectMapper } from './ObjectMapper';

class Region extends model('Region', { name: text('name'), code: required(text('isocode')) }) {}
class Money extends model('Money', { currency: unset(text('currencyIso')), amount: unset(number('value')) }) {
  constructor(currency?: string, amount?: number) {
    super({ currency, amount });
  }
}
class Place extends model('Place', {
  id: required(text('id')),
  title: settable(text('title', ' ')),
  active: flag('active'),
  rank: number('rank', -1),
  lines: texts('lines'),
  extra: any('extra'),
  region: maybe(() => Region, 'region'),
  price: one(() => Money, 'price'),
  children: many((): ModelClass<Place> => Place, 'children'),
}) {}
class Shop extends model('Shop', { hours: text('hours') }, Place) {}

const read = (json: unknown) => ObjectMapper.deserialize(Shop, json);

test('a full record comes back unchanged, inherited keys first', () => {
  const json = {
    id: '7',
    title: 'Mall',
    active: true,
    rank: 2,
    lines: ['a'],
    extra: { raw: [null] },
    region: { name: 'Dubai', isocode: 'AE-DU' },
    price: { currencyIso: 'AED', value: 5 },
    children: [{ id: '8' }, null, { id: '9' }],
    hours: '9-5',
  };
  const shop = read({ ...json, unknown: 1 });
  expect(shop).toBeInstanceOf(Shop);
  expect(shop.region).toBeInstanceOf(Region);
  expect(shop.children.map(({ id, title }) => id + title)).toEqual(['8 ', '9 ']);

  const written = ObjectMapper.serialize(shop);
  expect(written).toMatchObject({ ...json, children: [{ id: '8' }, { id: '9' }] });
  expect(Object.keys(written)).toEqual(Object.keys(json));
  expect(read(written)).toEqual(shop);
});

test('null and absent keys leave the defaults, and what has no value is written only when required', () => {
  const shop = read({ id: null, lines: null, region: null, price: {} });
  expect(shop).toMatchObject({ id: '', title: ' ', rank: -1, lines: [], region: undefined });
  expect([shop.price.currency, shop.price.amount]).toEqual(['', 0]);
  expect(ObjectMapper.serialize(shop)).toEqual({
    id: '',
    title: ' ',
    active: false,
    rank: -1,
    lines: [],
    price: {},
    children: [],
    hours: '',
  });
  expect(ObjectMapper.serialize(new Money('AED'))).toEqual({ currencyIso: 'AED' });

  class Row extends model('Row', { value: required(unset(text('value'))) }) {}
  expect(ObjectMapper.serialize(new Row())).toEqual({ value: null });
});

test.each([
  ['a list for a record', [], 'Shop: expected a record'],
  ['a missing key', {}, 'Shop.id ("id"): missing'],
  ['a number given as text', { id: '1', rank: '2' }, 'Shop.rank ("rank"): expected a number'],
  ['a record for a list', { id: '1', lines: {} }, 'Shop.lines ("lines"): expected a list'],
  ['a wrong list element', { id: '1', lines: ['a', 1] }, 'Shop.lines ("lines"): expected a text'],
  ['a text for a model', { id: '1', region: 'x' }, 'Shop.region ("region"): expected a Region record'],
  ['a fault inside', { id: '1', children: [{ id: '2', region: {} }] }, 'Region.code ("isocode"): missing'],
])('%s fails the whole call', (_name, json, message) => {
  expect(() => read(json)).toThrow(message);
});

test('lists of records', () => {
  expect(ObjectMapper.deserializeArray(Region, [])).toEqual([]);
  expect(() => ObjectMapper.deserializeArray(Region, { 0: { isocode: 'x' } })).toThrow('Region');
  expect(() => ObjectMapper.deserializeArray(Region, [{ isocode: 'x' }, {}])).toThrow('Region');
  expect(ObjectMapper.deserializeArray(Region, [null, { isocode: 'x' }])).toHaveLength(1);
});

test('an unreadable record that only accompanies its page is left out, and the answer reported once', async () => {
  class Offer extends dispensable('Offer', {
    code: required(text('code')),
    region: one(() => Region, 'region'),
  }) {}
  class Page extends model('Page', { offers: many(() => Offer, 'offers') }) {}
  const report = jest.spyOn(CrashReporter, 'updateCrash').mockImplementation(() => {});

  const offers = [{ code: '1' }, {}, { code: '2', region: {} }, 'three', null, { code: '4' }];
  const codes = (read: readonly Offer[]) => read.map(({ code }) => code);
  expect(codes(ObjectMapper.deserialize(Page, { offers }).offers)).toEqual(['1', '4']);
  expect(codes(ObjectMapper.deserializeArray(Offer, offers))).toEqual(['1', '4']);
  expect(() => ObjectMapper.deserialize(Offer, {})).toThrow('Offer');
  expect(report).not.toHaveBeenCalled();
  await null;
  expect(report).toHaveBeenCalledTimes(1);
  expect(report.mock.calls[0][1]).toContain('Region.code ("isocode"): missing');

  // A richer record of the same kind can be what the page is about.
  class FullOffer extends model('FullOffer', {}, Offer) {}
  expect(() => ObjectMapper.deserializeArray(FullOffer, offers)).toThrow('FullOffer');
});
