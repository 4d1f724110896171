import { ObjectMapper } from '#/utils/ObjectMapper';
import { ConfigHelper } from './ConfigHelper';
import { USPData } from './USPData';

test.each([
  ['<b>Free shipping</b> - above 99 AED - today', 'Free shipping', ' -  above 99 AED '],
  ['Plain words', '', ' - '],
])('%s', (message, title, displayMessage) => {
  expect(ObjectMapper.deserialize(USPData, { message, image: 'shipping' })).toMatchObject({
    title,
    displayMessage,
  });
});

test('the configured messages come as models', () => {
  ConfigHelper.config = { homeMessages: { en: [{ message: '<b>Free</b> - always', image: 'shipping' }] } };
  expect(ConfigHelper.getHomeUSPMessages().map(({ title }) => title)).toEqual(['Free']);
});
