import { ConfigHelper } from '#/config/ConfigHelper';
import { ConceptUtils } from './ConceptUtils';

test.each([
  ['nimbra', 'bh', 'Elphin', 'https://apps.torvane.example/ios/nimbra'],
  ['NIMBRA', 'kw', 'Nimbra', 'https://apps.torvane.example/ios/nimbra'],
  ['vorn', 'in', 'Vorn', 'https://apps.torvane.example/ios/vornin'],
  ['Vorn', 'ae', 'Vorn', 'https://apps.torvane.example/ios/vorn'],
  ['gaddro', 'ae', 'Gaddro', ''],
  ['free', 'ae', 'free', ''],
])('%s in %s is called %s and has its app at "%s"', (code, country, name, page) => {
  ConfigHelper.setCountryCode(country);
  expect(ConceptUtils.getConceptName(code)).toBe(name);
  expect(ConceptUtils.getAppStoreUrlForConcept(code)).toBe(page);
});
