import { type PhoneOS, platformOS } from '#/platform/device/platformOS';
import { layoutDirection } from '#/platform/look/direction';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { CMSPage } from './CMSPage';
import { NavigationNode } from './NavigationNode';

jest.mock('#/platform/device/platformOS', () => ({ platformOS: jest.fn(() => 'android') }));
jest.mock('#/platform/look/direction', () => ({ layoutDirection: jest.fn(() => 'ltr') }));

function play(os: PhoneOS, direction: 'ltr' | 'rtl') {
  jest.mocked(platformOS).mockReturnValue(os);
  jest.mocked(layoutDirection).mockReturnValue(direction);
}

test('a page with its slots, components and slides', () => {
  const slides = ['A', 'B', 'C'].map((componentId) => ({ componentId }));
  const page = ObjectMapper.deserialize(CMSPage, {
    slots: [
      {
        slotId: 's',
        components: [
          { rotatingImagesData: slides, buttons: [{ text: 'Shop', url: '/shop' }], unknown: 1 },
          { responsiveRow: '2' },
        ],
      },
    ],
  });
  const [first, second] = page.slots[0]?.components ?? [];
  expect([first?.responsiveRow, second?.responsiveRow, first?.aspectRatio]).toEqual(['1', '2', '1:1']);
  expect(first?.buttons).toMatchObject([{ title: 'Shop', linkUrlText: '/shop' }]);

  const order = () => first?.rotatingImagesData.map(({ componentId }) => componentId).join('');
  play('android', 'rtl');
  expect(order()).toBe('CBA');
  expect(ObjectMapper.serialize(page)).toMatchObject({
    slots: [{ components: [{ rotatingImagesData: slides }, {}] }],
  });
  play('android', 'ltr');
  expect(order()).toBe('ABC');
  play('ios', 'rtl');
  expect(order()).toBe('ABC');
});

test.each([
  ['https://a.com/my picture.png', 'https://a.com/my%20picture.png'],
  ['https://a.com/my%20picture.png', 'https://a.com/my%20picture.png'],
  ['https://a.com/100%.png', 'https://a.com/100%.png'],
])('a menu picture at %s', (image, escaped) => {
  const node = ObjectMapper.deserialize(NavigationNode, { image, childNodes: [{ image, title: 'Inner' }] });
  expect(node.asDepartment).toMatchObject({
    image: escaped,
    childNodes: [{ image: escaped, title: 'Inner' }],
  });
});
