/** @jest-environment node */
import { prodConfig } from '#/config/prodConfig';
import { remoteConfiguration } from './remoteConfiguration';
import { conceptsOf, findStorefront } from './storefront';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const kindOf = (value: unknown) => (isRecord(value) ? 'record' : typeof value);

/** Where the downloaded file holds a value of another kind than the app's own record. */
const clashes = (sent: unknown, own: unknown, path: string): string[] => {
  if (own === undefined) return [];
  if (kindOf(sent) !== kindOf(own)) return [`${path}: ${kindOf(sent)}, not ${kindOf(own)}`];
  return isRecord(sent) && isRecord(own)
    ? Object.keys(sent).flatMap((key) => clashes(sent[key], own[key], `${path}.${key}`))
    : [];
};

test('a text for each language replaces no plain one, nor the other way round', () => {
  const found = Object.entries(conceptsOf).flatMap(([country, concepts]) =>
    concepts.flatMap((concept) => {
      const storefront = findStorefront(country, concept);
      const records: Record<string, Record<string, unknown>> = prodConfig;
      return clashes(remoteConfiguration(storefront, 'http://a'), records[country][concept], storefront.site);
    }),
  );
  expect(found).toEqual([]);
});
