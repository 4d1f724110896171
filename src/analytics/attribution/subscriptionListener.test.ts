import { NavigationUtils } from '#/links/NavigationUtils';
import { vendorHooks } from '#/platform/vendors/played/recorded';
import { sdks } from '#/platform/vendors/sdks';
import type { Values } from '#/platform/vendors/VendorSdks';
import { vendorCalls } from '#/testing/vendorCalls';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { loadTrackers } from '../loadTrackers';
import { subscriptionListener } from './subscriptionListener';

const open = jest.spyOn(NavigationUtils, 'onDeepLinkPress').mockResolvedValue();
const opened = () => open.mock.calls.map(([url]) => url);
const campaigns = () =>
  vendorCalls('tagManager').flatMap(([, record]) => (record as Values).campaignName ?? []);
beforeAll(loadTrackers, 60_000);
beforeEach(() => open.mockClear());

async function deliver(phone: string, ...deliveries: Values[]): Promise<void> {
  jest.spyOn(PlatformUtils, 'isIOS').mockReturnValue(phone === 'ios');
  jest.spyOn(PlatformUtils, 'isAndroid').mockReturnValue(phone === 'android');
  const listener = subscriptionListener(() => 'active');
  await Promise.all(deliveries.map((params) => listener({ params })));
  await new Promise((resolve) => setTimeout(resolve));
}

const sale = 'https://shop.example/c?utm_source=s&utm_medium=m&utm_campaign=50%25off';
const push = `app://x?gcm_webUrl=https%3A%2F%2Fshop.example%2Fp&campaign_url=${encodeURIComponent(sale)}`;
const fromFacebook = `app://x?linkurl=meant&al_applink_data=${encodeURIComponent('{"referer_app_link":{"app_name":"Facebook"}}')}`;
const plain = (url: string) => ({ '+non_branch_link': url });
const own = { '+clicked_branch_link': true, $canonical_url: sale, $canonical_identifier: 'other' };

test.each([
  ['android', plain(sale), [sale], ['50%off']],
  ['android', plain(`${sale}&broken=%E0%A4`), [`${sale}&broken=%E0%A4`], ['50%off']],
  ['android', plain('app://x?utm_medium=m&utm_campaign=c'), ['app://x?utm_medium=m&utm_campaign=c'], []],
  ['android', plain(push), ['https://shop.example/p'], ['50%off']],
  ['ios', plain(push), [push], ['50%off']],
  ['ios', plain(fromFacebook), ['meant'], []],
  ['android', own, [sale], ['50%off']],
  ['ios', own, [sale], []],
  ['ios', { ...own, '+clicked_branch_link': false }, [], []],
])('on %s, %j opens %j and counts %j', async (phone, params, urls, names) => {
  await deliver(phone, params);
  expect([opened(), campaigns()]).toEqual([urls, names]);
});

test('a link opens again when it is tapped again later, not when the service has an error', async () => {
  sdks.attribution.latestReferringParams = async () => own;
  const now = jest.spyOn(Date, 'now');
  const listener = subscriptionListener(() => 'active');
  const tapped = { params: own };
  const failed = { error: 'Warning. Session initialization already happened.' };
  for (const [time, delivery] of [
    [10_000, tapped],
    [10_500, tapped],
    [20_000, failed],
    [20_500, tapped],
    [30_000, failed],
  ] as const) {
    now.mockReturnValue(time);
    await listener(delivery);
  }
  now.mockRestore();
  expect(opened()).toEqual([sale, sale]);
});

test('a link that is delivered twice opens once, also with the tag manager out of order', async () => {
  vendorHooks.__vendorFaults = { tagManager: 'throws' };
  await deliver('android', own, own, {}, own);
  expect(open.mock.calls).toEqual([1, 2].map(() => [sale, 'active', undefined, own]));
});
