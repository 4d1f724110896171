import { FodelStation } from '#/features/pickUp/models/FodelStation';
import { GeoPoint } from '#/models/GeoPoint';
import { StoreModel } from '#/models/StoreModel';
import { getDistanceToDisplay, getOpeningHours, nearestFirst } from './pickUpRules';

const station = (kilometres: number) => new FodelStation({ kilometres });

test.each([
  [0, '0m'],
  [0.2, '1m'],
  [999.4, '1000m'],
  [1000, '1km'],
  [1001, '2km'],
  [station(0.35).distance, '350m'],
  [station(0.07).distance, '70m'],
])('%d metres read %s', (metres, text) => {
  expect(getDistanceToDisplay(metres, (unit) => unit)).toBe(text);
});

test.each([
  ['', []],
  ['Sat-Thu: 10:00-22:00/Fri(2PM-10PM)', ['Sat-Thu| 10:00-22:00', 'Fri|2PM-10PM']],
  ['Fri(14:00-22:00)', ['Fri|14:00-22:00']],
  ['Daily 10:00 AM - 10:00 PM', ['Daily 10:00 AM - 10:00 PM|']],
  ['Sun:9-5', ['Sun|9-5']],
  ['Always open', ['Always open|']],
  ['Open 24/7', ['Open 24/7|']],
  ['Sat-Thu(10-24)/Fri, Sat (9 AM-1 PM, 4-10 PM)', ['Sat-Thu|10-24', 'Fri, Sat |9 AM-1 PM, 4-10 PM']],
])('the opening hours "%s"', (text, rows) => {
  expect(getOpeningHours(text).map((row) => `${row.weekDetails}|${row.hourDetails}`)).toEqual(rows);
});

test("stores take their place among the stations, and the shipping step's own records stay as they are", () => {
  const store = new StoreModel({ geoPoint: new GeoPoint(25.01, 55) });
  const places = nearestFirst([station(2), station(0.5)], [store], { latitude: 25, longitude: 55 });
  expect(places.map(({ distance }) => distance)).toEqual([500, 1112, 2000]);
  expect(store.distance).toBe(0);
});
