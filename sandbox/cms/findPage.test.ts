/** @jest-environment node */
import { prodConfig } from '#/config/prodConfig';
import { storefrontOfSite } from '../storefront';
import { TestPhone } from '../testPhone';
import { findPage } from './findPage';

test('every department that a storefront lists has a page with slots that its app shows', () => {
  const sites = Object.entries(prodConfig).flatMap(([country, brands]) =>
    Object.keys(brands).map((brand) => brand + country),
  );
  const emptyPages = sites.flatMap((site) => {
    const request = {
      storefront: storefrontOfSite(site),
      language: 'ar',
      origin: 'http://127.0.0.1',
    } as const;
    const [{ components }] = findPage('DepartmentListing', request).slots;
    const { buttons } = components[0] as unknown as { buttons: { url: string }[] };
    return buttons
      .map(({ url }) => `${url.split('/')[2]}departmentpage-v2`)
      .filter((name) => findPage(name, request).slots.length < 3)
      .map((name) => `${site}-${name}`);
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
