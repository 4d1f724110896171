/*
 * Checks which engine a region gets, when a stored shopper id is reused or replaced, and that
 * engines share one id. That id lives in the `RecommendationUser` singleton, so it outlives a test
 * unless a case resets it.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { EventType } from '#/events/EventType';
import { LocalStorage } from '#/storage/LocalStorage';
import { DefaultRecommendationEngine } from './DefaultRecommendationEngine';
import { MonetateService } from './monetate/MonetateService';
import { RecommendationsService } from './RecommendationsService';
import { RecommendationUser } from './RecommendationUser';
import { StrandsService } from './strands/StrandsService';

// Fixed bytes make whatever draws on them repeatable.
jest.mock('#/platform/device/random', () => ({
  randomBytes: (size: number) => new Uint8Array(size).fill(7),
}));

const stored = () => LocalStorage.get<{ StarndsID: string }>('StrandsDetails');
/**
 * Counts back from now, so the cases stay on their side of the one-year limit whenever they run.
 */
const monthsAgo = (months: number) => {
  const date = new Date();
  date.setMonth(date.getMonth() - months);
  return date.toISOString();
};

// The region is lowercased before it is compared, so `IN` counts as `in`.
test.each([
  ['IN', StrandsService],
  ['gcc', MonetateService],
  ['', MonetateService],
])('the region "%s" has its engine', async (region, engine) => {
  jest.spyOn(ConfigHelper, 'getRegion').mockReturnValue(region);
  await RecommendationsService.initializeEngine();
  expect(RecommendationsService.engine).toBeInstanceOf(engine);
});

test.each([
  ['eleven months old', { StarndsID: 'me', StarndsUpdatedDate: monthsAgo(11) }, /^me$/],
  ['thirteen months old', { StarndsID: 'me', StarndsUpdatedDate: monthsAgo(13) }, /^SBS_\d+_\d+$/],
  ['empty', { StarndsID: '', StarndsUpdatedDate: monthsAgo(0) }, /^SBS_\d+_\d+$/],
  ['without a readable date', { StarndsID: 'me', StarndsUpdatedDate: 'once' }, /^SBS_\d+_\d+$/],
])('a stored id that is %s', async (_, record, expected) => {
  await LocalStorage.set('StrandsDetails', record);
  // Without this the id of the previous case would be returned from memory and storage would not
  // be read.
  RecommendationUser.id = '';
  const id = await new DefaultRecommendationEngine().getUserId();
  expect(id).toMatch(expected);
  expect((await stored())?.StarndsID).toBe(id);
});

test('after a sign-out no engine goes on with the customer', async () => {
  const tracker = new DefaultRecommendationEngine();
  const engine = new DefaultRecommendationEngine();
  await tracker.trackEvent({ type: EventType.SignIn, payload: { profile: { customerId: 'C7' } } });
  expect(await engine.getUserId()).toBe('C7');
  // A sign-in that brings no customer id must leave the stored one as it was.
  await tracker.trackEvent({ type: EventType.SignIn, payload: { profile: {} } });
  expect(await stored()).toMatchObject({ StarndsID: 'C7' });
  await tracker.trackEvent({ type: EventType.SignOut });
  expect(await engine.getUserId()).toMatch(/^SBS_/);
});
