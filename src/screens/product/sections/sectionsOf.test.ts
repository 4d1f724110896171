/*
 * Checks which sections `sectionsOf` drops or adds as the page facts change, and how the choices
 * are ordered on both layouts. Each case in the first table overrides part of the `usual` facts
 * and compares the two lists in both directions, so a section that vanishes or turns up
 * unexpectedly fails it.
 */
import { type PageFacts, type SectionName, sectionsOf } from './sectionsOf';

const usual: PageFacts = {
  isSimplified: false,
  isPurchasable: true,
  hidesOffer: false,
  isModularEnabled: false,
};
const missingFrom = (list: readonly SectionName[], other: readonly SectionName[]) =>
  other.filter((name) => !list.includes(name));

test.each<[string, Partial<PageFacts>, SectionName[], SectionName[]]>([
  ['the simplified page', { isSimplified: true }, ['price', 'buyNow'], []],
  ['what cannot be bought', { isPurchasable: false }, ['divider'], []],
  ['the same on the simplified page', { isPurchasable: false, isSimplified: true }, ['price', 'buyNow'], []],
  ['a set that is only sold in pieces', { hidesOffer: true }, ['price', 'delivery', 'benefits'], []],
  ['the experiment with sets', { isModularEnabled: true }, ['collection'], ['set']],
])('%s', (_, facts, lost, gained) => {
  const sections = sectionsOf({ ...usual, ...facts });
  expect(missingFrom(sections, sectionsOf(usual))).toEqual(lost);
  expect(missingFrom(sectionsOf(usual), sections)).toEqual(gained);
});

test.each([
  [false, ['city', 'quantity', 'notifyMe', 'sameDay']],
  [true, ['quantity', 'sameDay', 'notifyMe', 'city']],
])('simplified %s: the choices come as %j', (isSimplified, order) => {
  // Filtering the page's own list keeps its order, so a swapped pair fails here, and so does a
  // missing name.
  expect(sectionsOf({ ...usual, isSimplified }).filter((name) => order.includes(name))).toEqual(order);
});
