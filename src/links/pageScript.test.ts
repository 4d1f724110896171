import { ConfigHelper } from '#/config/ConfigHelper';
import { Profile } from '#/models/Profile';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { pageScript } from './pageScript';

jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { CONCEPT: 'orvella', REGION: 'gcc' },
}));

const name = '</script><b>"\\ \u2028';

test.each([
  ['https://www.shop.example', true],
  ['https://shop.example', true],
  ['http://www.shop.example', false],
  ['https://www.shop.example.evil.test', false],
  ['null', false],
])('a page from %s learns who the shopper is: %p', (origin, isTold) => {
  ConfigHelper.config = { htmlDomainName: { en: 'https://www.shop.example/ae/en' } };
  const loyalty = { okToAccrue: true, okToRedeem: true, result: true, scbCard: false, firstName: name };
  const script = pageScript(
    ObjectMapper.deserialize(Profile, { type: 'VIP', overview: { customerPK: '42', loyalty } }),
  );
  expect(script).not.toContain('</script');

  const page: { appData?: object; do_app_login?: () => void } = {};
  const place = { origin, href: '' };
  const heard: string[] = [];
  const createElement = new Function(
    'heard',
    'return function spy() { heard.push(String(spy.caller)); return {}; }',
  );
  const document = { createElement: createElement(heard), head: { append() {} }, querySelector: () => null };
  new Function('window', 'location', 'document', script)(page, place, document);
  expect(page.appData).toMatchObject(
    isTold
      ? { userType: 'VIP', customerPK: '42', loyalty: { _firstName: name, _cardNumber: '' } }
      : { inAppWebview: true, userType: '', customerPK: '', loyalty: null },
  );
  expect(heard).toEqual(['null']);
  page.do_app_login?.();
  expect(place.href).toBe(isTold ? '/ae/en/login' : '');
});
