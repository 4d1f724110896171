import { NetworkUtils } from './NetworkUtils';

test('form bodies', () => {
  expect(NetworkUtils.urlEncode({ a: 'x y', b: [1, 2], 'region.code': "+1'é", c: null, d: undefined })).toBe(
    "a=x%20y&b=%5B1%2C2%5D&region.code=%2B1'%C3%A9&c=null",
  );
  expect(NetworkUtils.urlEncode()).toBe('');
});
