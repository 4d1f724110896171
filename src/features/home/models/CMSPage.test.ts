import { ObjectMapper } from '#/utils/ObjectMapper';
import { CMSPage } from './CMSPage';
import { NavigationNode } from './NavigationNode';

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

  expect(first?.rotatingImagesData).toMatchObject(slides);
});

test.each([
  ['https://a.com/my picture.png', 'https://a.com/my%20picture.png'],
  ['https://a.com/my%20picture.png', 'https://a.com/my%20picture.png'],
  ['https://a.com/Bags%20%26%20Shoes 50%25.png', 'https://a.com/Bags%20%26%20Shoes%2050%25.png'],
  ['https://a.com/100%.png', 'https://a.com/100%.png'],
])('a menu picture at %s', (image, escaped) => {
  const node = ObjectMapper.deserialize(NavigationNode, { image, childNodes: [{ image, title: 'Inner' }] });
  expect(node.asDepartment).toMatchObject({
    image: escaped,
    childNodes: [{ image: escaped, title: 'Inner' }],
  });
});
