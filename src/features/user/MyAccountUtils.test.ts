import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { MyAccountUtils } from './MyAccountUtils';

beforeAll(() => I18nService.init());

test.each([
  ['bh', 'About Nimbra', 'About Elphin'],
  ['bh', 'عن نيمبرا', 'About Elphin'],
  ['bh', 'Help', 'Help'],
  ['ae', 'About Nimbra', 'About Nimbra'],
])('in %s the entry "%s" is called "%s"', (country, title, shown) => {
  ConfigHelper.setCountryCode(country);
  expect(MyAccountUtils.getAboutUsTitle({ title })).toBe(shown);
});
