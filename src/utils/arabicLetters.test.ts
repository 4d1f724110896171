import { arabicLetters } from './arabicLetters';

test.each([
  ['أبوظبي', 'ابو ظبي', true],
  ['مدينة أبو ظبي', 'أبوظبي', true],
  ['العين, الهيلي', 'الهيلى ', true],
  ['الفجيرة', 'الفجيره', true],
  ['البرشاء 1', 'البرشاء ١', true],
  ['Umm Al Quwain', 'al-q', false],
  ['Umm Al Quwain', ' ALQ', true],
])('%s is found by "%s": %s', (name, typed, isFound) =>
  expect(arabicLetters.isFound(name, typed)).toBe(isFound),
);
