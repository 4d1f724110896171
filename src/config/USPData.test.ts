import { ObjectMapper } from '#/utils/ObjectMapper';
import { ConfigHelper } from './ConfigHelper';
import { USPData } from './USPData';

test.each([
  ['<b>Free shipping</b> - above 99 AED - today', 'Free shipping', ' -  above 99 AED '],
  ['<b>Same-day delivery </b>- in 2-4 hours', 'Same-day delivery ', ' -  in 2-4 hours'],
  ['Plain words', '', ' - '],
])('%s', (message, title, displayMessage) => {
  expect(ObjectMapper.deserialize(USPData, { message, image: 'shipping' })).toMatchObject({
    title,
    displayMessage,
  });
});

test('the configured messages come as models, also without a picture; what is no message is left out', () => {
  const en = [{ message: '<b>Free</b> - always', image: 'shipping' }, { message: '<b>Fast</b>' }];
  ConfigHelper.config = {
    homeMessages: { en: [...en, 'Free returns', { image: 'shipping' }, null] },
  } as object;
  expect(ConfigHelper.getHomeUSPMessages().map(({ title }) => title)).toEqual(['Free', 'Fast']);
});
