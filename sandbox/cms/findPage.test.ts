/** @jest-environment node */
import { prodConfig } from '#/config/prodConfig';
import { storefrontOfSite } from '../storefront';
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
