/** @jest-environment node */
import { ConfigHelper } from '#/config/ConfigHelper';
import { prodConfig } from '#/config/prodConfig';
import type { StorefrontConfig } from '#/config/StorefrontConfig';
import { findDepartment } from '../data/departments';
import { storefrontOfSite } from '../storefront';
import { TestPhone } from '../testPhone';
import { findPage } from './findPage';
import { navigationTree } from './navigationTree';
import { slotsOf } from './slotsOf';

type Tables = Record<string, Record<string, StorefrontConfig>>;

const sites = Object.entries(prodConfig).flatMap(([country, brands]) =>
  Object.keys(brands).map((brand) => brand + country),
);
const requestOf = (site: string) =>
  ({ storefront: storefrontOfSite(site), language: 'ar', origin: 'http://127.0.0.1' }) as const;

test('only a storefront that lays out landing pages links to one', () => {
  const wrong = sites.filter((site) => {
    const request = requestOf(site);
    const { concept, country } = request.storefront;
    const department = findDepartment('cross', concept, country);
    const pages = [
      department && navigationTree({ ...request, department }),
      ...['Homepage', 'offerspage'].map((name) => findPage(name, request)),
    ];
    const hasLandingPages = slotsOf(request.storefront, 'inhouselandingpage').length > 0;
    return JSON.stringify(pages).includes('"/static/') !== hasLandingPages;
  });
  expect(wrong).toEqual([]);
});

test('every department that a storefront lists has a page with slots that its app shows', () => {
  const emptyPages = sites.flatMap((site) => {
    const request = requestOf(site);
    const { country, concept } = request.storefront;
    ConfigHelper.config = (prodConfig as Tables)[country][concept];
    const [{ components }] = findPage('DepartmentListing', request).slots;
    const { buttons } = components[0] as unknown as { buttons: { url: string }[] };
    return buttons
      .map(({ url }) => url.split('/')[2])
      .filter((code) => {
        const order = ConfigHelper.getDepartmentPageSlotOrder(code);
        const { slots } = findPage(`${code}departmentpage-v2`, request);
        return slots.filter(({ slotId }) => order.includes(slotId)).length < 3;
      })
      .map((code) => `${site}-${code}`);
  });
  expect(emptyPages).toEqual([]);
});

test('the content service fills the page of a brand that the storefront lays out nowhere', async () => {
  const phone = new TestPhone();
  const url = '/headless/content/key/orvellaae-nimbra-LandingPage';
  const { body } = await phone.send({ method: 'GET', url });
  await phone.sandbox.close();
  const components = body.content.slots.flatMap(
    ({ contentTypes }: { contentTypes: object[] }) => contentTypes,
  );
  const filled = (type: string, key: string) =>
    components
      .filter((entry: { type: string }) => entry.type === type)
      .every((entry: never) => entry[key]?.[0]);
  expect(components.length).toBeGreaterThan(5);
  expect(filled('TVGTrendingCarouselComponent', 'trendingBanners')).toBe(true);
  expect(filled('TVGProductCarouselComponent', 'productCodes')).toBe(true);
});
