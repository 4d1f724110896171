import { concepts } from '../data/concepts';
import type { Text } from '../data/countries';
import { departmentLink, departmentsOf } from '../data/departments';
import { eGiftProduct } from '../giftCards/EGiftCard';
import { giftsLink, landingPageOr } from './banner';
import type { PageContext } from './PageContext';
import { departmentSlotsOf } from './slotsOf';

interface Node {
  readonly nodeId: string;
  readonly nodeType: string;
  readonly title: string;
  readonly navigationData: string;
  readonly image: string;
  readonly newFlag: boolean;
  readonly iconLeft: string;
  readonly iconRight: string;
  readonly childNodes: readonly Node[];
}

type Leaf = readonly [nodeId: string, en: string, ar: string, link: string];

const help: readonly Leaf[] = [
  ['help-shipping', 'Delivery', 'التوصيل', '/helpShipping'],
  ['help-return-policy', 'Returns', 'الإرجاع', '/returns'],
  ['help-faqs', 'Questions and answers', 'الأسئلة الشائعة', '/help'],
];
const stories = (context: PageContext): readonly Leaf[] => [
  ['catalogue', 'Catalogues', 'الكتالوجات', '/catalogue'],
  ['gift-ideas', 'Gift ideas', 'أفكار للهدايا', giftsLink(context)],
  ['blog', 'Blog', 'المدونة', '/blog'],
];
const features: readonly Leaf[] = [
  ['giftcard', 'Gift cards', 'بطاقات الهدايا', eGiftProduct.link],
  ['offers', 'Offers', 'العروض', '/offers'],
  ['find-store', 'Find a store', 'ابحث عن متجر', '/storelocator'],
];
const group = ['orvella', 'nimbra', 'dastrel', 'quillon', 'brasko', 'tamsik'];

/** The shop's menu, as one tree. */
export function navigationTree(context: PageContext): { navNodes: Node[] } {
  const { storefront, language, origin } = context;
  const { concept, country } = storefront;
  const node = (
    nodeType: string,
    nodeId: string,
    title: string,
    navigationData: string,
    childNodes: readonly Node[] = [],
    image = '',
  ): Node => ({
    nodeId,
    nodeType,
    title,
    navigationData,
    image,
    newFlag: false,
    iconLeft: '',
    iconRight: '',
    childNodes,
  });
  const leaves = (nodeType: string, list: readonly Leaf[]) =>
    list.map(([id, en, ar, link]) => node(nodeType, id, { en, ar }[language], link));
  const name = (text: Text) => text[language];

  // Older storefronts lay their pages out under the brand's letters.
  const linkTo = (code: string) => {
    const known = ['', 'ov', 'qlx'].find((letters) => departmentSlotsOf(storefront, letters + code).length);
    return departmentLink(concept, `${known ?? ''}${code}`);
  };

  const departments = departmentsOf(concept, country).map((department) =>
    node(
      'DEPARTMENT',
      department.code,
      name(department.name),
      linkTo(department.code),
      department.categories.map((category, index) =>
        node(
          'DEPARTMENT',
          category.code,
          name(category.name),
          `/c/${category.code}`,
          [],
          `${origin}/pictures/tile/${concept}/${category.icon}/${index}.png`,
        ),
      ),
      `${origin}/pictures/tile/${concept}/${department.categories[0].icon}/0.png`,
    ),
  );
  const brands = group
    .filter((code) => code !== concept)
    .map((code) => node('BRAND', `ds${code}`, name(concepts[code].name), `/${code}`));
  const about = node(
    'STATIC',
    'about-us',
    `${{ en: 'About', ar: 'عن' }[language]} ${name(concepts[concept].name)}`,
    '/about',
  );
  const terms = node(
    'STATIC',
    'terms',
    { en: 'Terms and conditions', ar: 'الشروط والأحكام' }[language],
    '/termsandconditions',
  );
  const privacy = node('STATIC', 'privacy', { en: 'Privacy', ar: 'الخصوصية' }[language], '/privacy');

  const children = [
    node(
      'DEPARTMENT',
      'DEPARTMENT',
      { en: 'Departments', ar: 'الأقسام' }[language],
      'showsublevel',
      departments,
    ),
    node(
      'COLLECTION',
      'new-season',
      { en: 'New season', ar: 'الموسم الجديد' }[language],
      landingPageOr(context, `/c/${context.department.categories[0].code}`),
    ),
    node(
      'FEATURE',
      'features',
      { en: 'Services', ar: 'الخدمات' }[language],
      'showsublevel',
      leaves('STATIC', features),
    ),
    node('BRAND', 'brands', { en: 'Our brands', ar: 'علاماتنا التجارية' }[language], '/shopbybrand', brands),
    node('MORE', 'more', { en: 'More', ar: 'المزيد' }[language], 'showsublevel', [
      node(
        'MORE',
        'stories',
        { en: 'Ideas', ar: 'أفكار' }[language],
        'showsublevel',
        leaves('STATIC', stories(context)),
      ),
    ]),
    node('STATIC', 'static', { en: 'Information', ar: 'معلومات' }[language], 'showsublevel', [
      node(
        'STATIC',
        'help',
        { en: 'Help', ar: 'المساعدة' }[language],
        'showsublevel',
        leaves('STATIC', help),
      ),
      about,
      terms,
      privacy,
    ]),
  ];
  return { navNodes: [node('ROOT', 'root', 'ROOT', '/', children)] };
}
