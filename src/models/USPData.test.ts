import { ObjectMapper } from '#/utils/ObjectMapper';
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
