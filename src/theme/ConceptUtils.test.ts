import { ConfigHelper } from '#/config/ConfigHelper';
import { ConceptUtils } from './ConceptUtils';

afterEach(() => {
  ConfigHelper.setCountryCode('ae');
  ConfigHelper.setLanguage('en');
});

test.each([
  ['bh', 'en', 'nimbra', 'Elphin'],
  ['bh', 'ar', 'NIMBRA', 'إلفين'],
  ['kw', 'en', 'nimbra', 'Nimbra'],
  ['ae', 'ar', 'vorn', 'فورن'],
  ['ae', 'en', 'constructor', 'constructor'],
])('in %s and %s the brand %s is called %s', (country, language, code, name) => {
  ConfigHelper.setCountryCode(country);
  ConfigHelper.setLanguage(language);
  expect(ConceptUtils.getConceptName(code)).toBe(name);
});

test("Bahrain shows the sister brand's logo", () => {
  const url = 'https://a.example/nimbra/nimbra.svg';
  expect(ConceptUtils.getConceptLogo('Nimbra', url)).toBe(url);
  ConfigHelper.setCountryCode('bh');
  expect(ConceptUtils.getConceptLogo('Nimbra', url)).toBe('https://a.example/elphin/nimbra.svg');
  expect(ConceptUtils.getConceptLogo('vorn', url)).toBe(url);
});

test('India has apps of its own for some brands; a brand without an app has no store page', () => {
  const page = ConceptUtils.getAppStoreUrlForConcept('Vorn');
  ConfigHelper.setCountryCode('in');
  expect(ConceptUtils.getAppStoreUrlForConcept('Vorn')).not.toBe(page);
  expect(ConceptUtils.getAppStoreUrlForConcept('dastrel')).toMatch(/^https:.*\/dastrel$/);
  expect(ConceptUtils.getAppStoreUrlForConcept('gaddro')).toBe('');
});
