import { ConfigHelper } from '#/config/ConfigHelper';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { HomeSelector } from './HomeSelector';
import { type HomeState, initialHomeState } from './HomeState';
import { EmptyMessagingPage } from './models/EmptyMessagingPage';
import type { NavigationNode } from './models/NavigationNode';

const state = (home: Partial<HomeState>) => ({ home: { ...initialHomeState, ...home } });

type Tree = readonly [type: string, id: string, ...children: Tree[]];
const record = ([nodeType, nodeId, ...childNodes]: Tree): object => ({
  nodeType,
  nodeId,
  childNodes: childNodes.map(record),
});
const withMenu = (...nodes: Tree[]) =>
  state({ navigationNode: { navNodes: [record(['ROOT', '', ...nodes])] } });

/** "id(child child)" */
const outline = (nodes: readonly NavigationNode[] = []): string =>
  nodes
    .map(({ nodeId, childNodes }) => nodeId + (childNodes.length ? `(${outline(childNodes)})` : ''))
    .join(' ');

const features: Tree = [
  'FEATURE',
  'features',
  ['STATIC', 'giftcard'],
  ['STATIC', 'F1'],
  ['STATIC', 'F2'],
  ['STATIC', 'F3'],
  ['STATIC', 'F4'],
];
const brands: Tree = ['BRAND', 'brands', ['STATIC', 'shop-on-brands'], ['STATIC', 'B1']];
const department: Tree = ['DEPARTMENT', 'D', ['STATIC', 'women']];

test('the home menu moves gift card and brands into "more"', () => {
  const more: Tree = ['MORE', 'more', ['STATIC', 'X', ['STATIC', 'X1']], ['STATIC', 'Y']];
  const menu = withMenu(more, features, brands, department, ['ROOT', 'unknown']);
  const expected = 'D(women) F1 F2 F3 more(X(giftcard X1) brands(B1))';
  expect(outline(HomeSelector.getHomeNavigationNodes(menu))).toBe(expected);
  expect(outline(HomeSelector.getHomeNavigationNodes(menu))).toBe(expected);
  expect(outline(HomeSelector.getDepartments(menu))).toBe('women');
});

test.each([
  ['nor "more"', withMenu(features, brands), 'F1 F2 F3'],
  ['no nodes', withMenu(), ''],
  ['no root', state({ navigationNode: { navNodes: [] } }), ''],
  ['not loaded', state({}), ''],
])('a menu with %s', (_, menu, expected) => {
  expect(outline(HomeSelector.getHomeNavigationNodes(menu))).toBe(expected);
  expect(HomeSelector.getDepartments(menu)).toBeUndefined();
});

test('the account screen gets help with the app and gift cards among its entries, then "more"', () => {
  const help: Tree = ['STATIC', 'help', ['STATIC', '1'], ['STATIC', '2'], ['STATIC', '3']];
  const menu = withMenu(['MORE', 'more'], help, department, ['STATIC', 'legal', ['STATIC', 'gift-card']]);
  const drawer = () => outline(HomeSelector.getNavigationData(menu)?.navNodes);
  ConfigHelper.config = { isMoreEnabled: true, giftCard: { isEnable: true } };
  expect(drawer()).toBe('ROOT(legal(gift-card rateOurApp) help(1 2 rateOurApp gift-card 3) more)');
  ConfigHelper.config = {};
  expect(drawer()).toBe('ROOT(legal(gift-card rateOurApp) help(1 2 rateOurApp 3))');
});

test('two products of each slot that begins with a carousel are in sight', () => {
  const carousel = {
    type: 'TVGProductCarouselComponent',
    products: ['1', '2', '3'].map((code) => ({ code })),
  };
  const homeCMS = { slots: [{ components: [carousel] }, { components: [{}, carousel] }, {}] };
  const products = HomeSelector.getVisibleProductsInProductCarousels(state({ homeCMS }));
  expect(products.map(({ code }) => code)).toEqual(['1', '2']);
});

test('the offers have the heading that comes last', () => {
  const heading = (content: string) => ({ componentId: 'x-OffersHeadingParagraphComponent', content });
  const offers = {
    slots: [
      { slotId: 's-CmsParagraphSlot-OffersPage', components: [heading('Old'), heading('New')] },
      { slotId: 's-OffersBannerSlot-OffersPage', components: [{ urlLink: '/sale' }] },
      { slotId: 'other', components: [{ urlLink: '/other' }] },
    ],
  };
  expect(HomeSelector.getOffers(state({ offers }))).toMatchObject({
    title: 'New',
    subTitle: '',
    offers: [{ urlLink: '/sale' }],
  });
  expect(HomeSelector.getOffers(state({ offers: {} }))).toBeUndefined();
});

test('a page shows its last message for this phone', () => {
  const message = (text: string, more: object = {}) => ({ text, position: 'TOP', ...more });
  const restricted = (...devices: string[]) => ({ isRestricted: true, devices });
  const messages = [
    message('first'),
    message('second', restricted('IPHONE')),
    message('android', restricted('ANDROID')),
    message('small', restricted('iphone')),
    message('below', { position: 'BOTTOM' }),
  ];
  const content = { items: [{ page: 'PRODUCT', message: messages }] };
  const page = ObjectMapper.deserialize(EmptyMessagingPage, { content });
  const loaded = state({ emptySlotMessages: { page } });
  expect(HomeSelector.emptySlotMessages(loaded, 'PRODUCT')?.text).toBe('second');
  expect(HomeSelector.emptySlotMessages(loaded, 'CATEGORY')?.text).toBe('');
  expect(HomeSelector.emptySlotMessages(state({}), 'PRODUCT')).toBeUndefined();
});
