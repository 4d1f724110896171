import { type SampleWare, sampleOrigin, samplePicture } from './samplePictures';

interface Node {
  readonly nodeId: string;
  readonly nodeType: string;
  readonly title: string;
  readonly newFlag: boolean;
  readonly navigationData?: string;
  readonly image?: string;
  readonly childNodes?: readonly Node[];
}

const shop = `${sampleOrigin}/ae/en`;
const help = 'https://help.shop.example';
const codeOf = (title: string) => title.toLowerCase().replace(/\W+/g, '-');

const node = (nodeType: string, title: string, more: Partial<Node> = {}): Node => ({
  nodeId: codeOf(title),
  nodeType,
  title,
  newFlag: false,
  ...more,
});

const section = (name: string, more: Partial<Node> = {}) => node(name, name, { nodeId: name, ...more });

/** Leads to the storefront's page of its name, unless it is told where. */
const page = (nodeType: string, title: string, more: Partial<Node> = {}) =>
  node(nodeType, title, { navigationData: `/${codeOf(title)}`, ...more });

function department(title: string, ware: SampleWare, categories: string): Node {
  const image = samplePicture(ware);
  const childNodes = categories.split(', ').map((category) => {
    const nodeId = codeOf(`${title} ${category}`);
    const navigationData = `/${category === 'Lookbook' ? 'b' : 'c'}/${nodeId}`;
    return node('TOP_CATEGORY', category, { nodeId, image, navigationData });
  });
  return node('DEPARTMENT', title, { image, navigationData: `/department/${codeOf(title)}`, childNodes });
}

const pictured = (nodeType: string, title: string, ware: SampleWare, navigationData: string) =>
  node(nodeType, title, { image: samplePicture(ware), navigationData });

const departments = [
  pictured('DEPARTMENT', 'New Season', 'tote-bag', `${shop}/new-season`),
  department(
    'Women',
    'midi-dress',
    'Tops, Dresses, Bottoms, Nightwear, Sportswear, Winterwear, Shoes, Bags, Jewellery, Accessories, Lookbook',
  ),
  department(
    'Men',
    'polo-shirt',
    'Tops, Bottoms, Suits, Nightwear, Sportswear, Shoes, Accessories, Lookbook',
  ),
  department('Girls', 'midi-dress', 'Tops, Dresses, Bottoms, Nightwear, Shoes, Accessories'),
  department('Boys', 'polo-shirt', 'Tops, Bottoms, Sets, Nightwear, Shoes, Accessories'),
  department('Baby', 'teddy-bear', 'Clothing, Feeding, Bathing, Nursery, Travel, Toys'),
  department('Shoes', 'running-shoes', 'Trainers, Sandals, Heels, Flats, Boots, Slippers'),
  department('Bags', 'tote-bag', 'Totes, Clutches, Backpacks, Satchels, Wallets, Luggage, School Bags'),
  department('Toys', 'teddy-bear', 'Soft Toys, Dolls, Puzzles, Games, Vehicles, Outdoor'),
  pictured('DEPARTMENT', 'Newborn', 'teddy-bear', '/department/baby'),
  pictured('DEPARTMENT', 'Sale', 'running-shoes', `${shop}/search?q=sale`),
];

const more = node('MORE', 'Discover', {
  childNodes: [
    ...['Apps', 'Rewards', 'Style Guide'].map((title) => page('MORE', title)),
    page('MORE', 'Blog', { navigationData: 'https://blog.shop.example' }),
  ],
});

const helpPage = (title: string) => page('STATIC', title, { navigationData: `${help}/${codeOf(title)}` });
const aboutPages =
  'Our Story, Our Brands, Careers, Press, Affiliates, Franchises, Sustainability, Privacy, Cookies, Sitemap';

const staticPages = [
  node('STATIC', 'Help', {
    image: samplePicture('tote-bag'),
    childNodes: [
      pictured('STATIC', 'Shipping', 'tote-bag', '/shipping'),
      page('STATIC', 'Returns'),
      ...['Help Centre', 'Payments'].map(helpPage),
    ],
  }),
  page('STATIC', 'Contact'),
  page('STATIC', 'About', {
    childNodes: [
      ...aboutPages.split(', ').map((title) => page('STATIC', title)),
      ...['Warranty', 'Product Recalls'].map(helpPage),
    ],
  }),
  page('STATIC', 'Store Locator', { navigationData: '/storelocator' }),
  page('STATIC', 'Feedback'),
  page('STATIC', 'Terms'),
];

const features = [
  { ...pictured('FEATURE', 'Gift Card', 'teddy-bear', '/gift-card'), newFlag: true },
  pictured('FEATURE', 'Collections', 'midi-dress', '/collections'),
  pictured('FEATURE', 'Offers', 'tote-bag', '/offers'),
  pictured('FEATURE', 'Clearance', 'running-shoes', '/search?q=badge.title.en:Sale&clr=true'),
];

const [campaign, women, { childNodes: _, ...menAlone }] = departments;

/** A shop's menu as the backend sends it, and three of its departments. */
export const navigationNodesSample = {
  navNodes: [
    section('ROOT', {
      image: samplePicture('midi-dress'),
      childNodes: [
        section('BRAND'),
        section('DEPARTMENT', { childNodes: departments }),
        section('MORE', { childNodes: [more] }),
        section('STATIC', { childNodes: staticPages }),
        section('FEATURE', { childNodes: features }),
      ],
    }),
  ],
  dept: [campaign, women, menAlone],
};
