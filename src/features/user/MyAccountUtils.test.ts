import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { MyAccountUtils } from './MyAccountUtils';

beforeAll(() => I18nService.init());

test.each([
  ['gcc', true],
  ['in', false],
])('a build for %s lists the default store: %s', (region, isListed) => {
  jest.spyOn(ConfigHelper, 'getRegion').mockReturnValue(region);
  const rows = MyAccountUtils.getMyAccountNavigation().map(({ navigationData }) => navigationData);
  expect(rows.includes('ClickCollect')).toBe(isListed);
});

test.each([
  ['bh', 'About Nimbra', 'About Elphin'],
  ['bh', 'عن نيمبرا', 'About Elphin'],
  ['bh', 'Help', 'Help'],
  ['ae', 'About Nimbra', 'About Nimbra'],
])('in %s the entry "%s" is called "%s"', (country, title, shown) => {
  ConfigHelper.setCountryCode(country);
  expect(MyAccountUtils.getAboutUsTitle({ title })).toBe(shown);
});
