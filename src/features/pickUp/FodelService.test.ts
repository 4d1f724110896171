/*
 * Runs the pick-up partner's station search and the search for places against a sandbox that
 * records requests and can be told what to answer. The tests hold apart two results that a caller
 * must not confuse: an empty list means that nothing is there, undefined that the question went
 * unanswered.
 */
import { startShop } from '#/testing/startShop';
import { partnerKey } from '../../../sandbox/shipping/pickUpPartner';
import { FodelService } from './FodelService';
import { PlacesService } from './PlacesService';

const request = {
  lat: '25.2048493',
  long: '55.2707828',
  cod: false,
  lang: 'en',
  apiKey: partnerKey,
  country: 'AE',
};
/**
 * Optional chaining keeps a failed answer undefined, distinct from an empty list.
 */
const stations = async (change = {}) =>
  (await FodelService.getFodelStoresForDetails({ ...request, ...change }))?.stationsList;

test("the partner gets its own query, and nothing of the shopper's sign-in", async () => {
  const { sandbox } = await startShop();
  expect((await stations())?.[0]).toMatchObject({ city: 'Dubai', stationId: expect.stringMatching(/^AE/) });
  // The "&" in the key would split the query if it were not escaped, and the empty country must
  // drop out of it. Both show in `second` below.
  expect(await stations({ apiKey: 'a&b', country: '' })).toBeUndefined();
  const [first, second] = await sandbox.requests('collectionpoint/list');
  // The partner's names differ from the request's: `long` is sent as `lon` and `apiKey` as
  // `appKey`.
  expect(Object.keys(first.query as object)).toEqual(['cod', 'lat', 'lon', 'lang', 'appKey', 'country']);
  expect(Object.keys(first.headers).filter((name) => /token|tvg|x-/.test(name))).toEqual([]);
  expect(second.query).toEqual({
    cod: 'false',
    lat: request.lat,
    lon: request.long,
    lang: 'en',
    appKey: 'a&b',
  });
});

test('only an answer of success tells of an area without stations', async () => {
  const { sandbox } = await startShop();
  const success = { msg: 'Success', code: 1001, data: { station_list: [{ distance: 1.5 }] } };
  const answering = async (rule: object) => {
    // Goes back to the usual answers first, so that the rule of the previous case does not linger.
    await sandbox.answerAsUsual();
    await sandbox.answer({ path: 'collectionpoint', ...rule });
    return (await stations())?.map(({ distance }) => distance);
  };
  // A distance of 1.5 in the answer is read as 1500.
  expect(await answering({ status: 200, body: success })).toEqual([1500]);
  // An empty array in place of the data object still means success, with no stations.
  expect(await answering({ status: 200, body: { ...success, data: [] } })).toEqual([]);
  // The message is matched by case and the code by type, and one station without a distance spoils
  // the whole answer.
  for (const change of [{ msg: 'success' }, { code: '1001' }, { data: { station_list: [{ lat: 'x' }] } }])
    expect(await answering({ status: 200, body: { ...success, ...change } })).toBeUndefined();
  expect(await answering({ status: 500 })).toBeUndefined();
  expect(await answering({ drop: true })).toBeUndefined();
});

test('places are sought in the shop’s country only, and a found one has stations around it', async () => {
  const { sandbox } = await startShop({ country: 'in', isCustomer: false });
  // Deira lies in another country than the shop, so the search succeeds and finds nothing.
  expect(await PlacesService.suggest('Deira')).toEqual([]);
  const [pune] = (await PlacesService.suggest('pun')) ?? [];
  const { lat, lng } = (await PlacesService.detailOf(pune))?.geometry.location ?? {};
  expect(await stations({ lat: String(lat), long: String(lng), country: 'IN' })).toHaveLength(2);
  expect(await PlacesService.detailOf({ ...pune, place_id: 'gone' })).toBeUndefined();
  // The answer has status 200 and an empty list, yet its own status field tells of a refusal, so
  // the result must be undefined.
  await sandbox.answer({
    path: 'autocomplete',
    status: 200,
    body: { status: 'OVER_QUERY_LIMIT', predictions: [] },
  });
  expect(await PlacesService.suggest('pun')).toBeUndefined();
});
