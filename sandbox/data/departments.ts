import { type Text, textOf } from './countries';

export interface Category {
  /** Stands in listing links: "/c/women-dresses". */
  readonly code: string;
  readonly name: Text;
  readonly icon: string;
}

export interface Department {
  readonly code: string;
  readonly name: Text;
  readonly categories: readonly Category[];
}

/** "English|Arabic: code|English|Arabic|picture, …" */
const lines: Readonly<Record<string, string>> = {
  women:
    'Women|النساء: dresses|Dresses|فساتين|midi-dress, tops|Tops|بلوزات|puff-sleeve-blouse, shoes|Shoes|أحذية|stiletto-heels, bags|Bags|حقائب|structured-handbag, abayas|Abayas|عبايات|embroidered-abaya, jewellery|Jewellery|مجوهرات|statement-necklace, jeans|Jeans & trousers|جينز وبناطيل|wide-leg-jeans, skirts|Skirts|تنانير|pleated-skirt',
  men: 'Men|الرجال: tshirts|T-shirts|تيشيرتات|oversized-t-shirt, jackets|Jackets|جاكيتات|single-breasted-blazer, shirts|Shirts|قمصان|two-pocket-shirt, shoes|Shoes|أحذية|derby-shoes, jeans|Jeans & trousers|جينز وبناطيل|wide-leg-jeans, watches|Watches|ساعات|chronograph-watch, ties|Ties|ربطات عنق|classic-tie',
  kids: 'Kids|الأطفال: clothing|Clothing|ملابس|pullover-hoodie, shoes|Shoes|أحذية|high-top-trainers, toys|Toys|ألعاب|teddy-bear, bags|School bags|حقائب مدرسية|two-pocket-backpack, caps|Caps|قبعات|trucker-cap, socks|Socks|جوارب|sports-socks',
  girls:
    'Girls|البنات: dresses|Dresses|فساتين|midi-dress, shoes|Shoes|أحذية|mary-janes, tops|Tops|بلوزات|puff-sleeve-blouse, bags|Bags|حقائب|clasp-purse, hats|Hats|قبعات|wide-brim-hat',
  boys: 'Boys|الأولاد: tshirts|T-shirts|تيشيرتات|oversized-t-shirt, shorts|Shorts|شورتات|drawstring-shorts, shoes|Shoes|أحذية|high-top-trainers, caps|Caps|قبعات|trucker-cap, bags|Bags|حقائب|two-pocket-backpack',
  maternity:
    'Maternity|الأمومة: dresses|Dresses|فساتين|midi-dress, nightwear|Nightwear|ملابس نوم|kimono-robe, care|Care|عناية|hand-wash, bags|Changing bags|حقائب الأمهات|structured-handbag',
  newborn:
    'Newborn|حديثو الولادة: bodysuits|Bodysuits|بوديات|sleeveless-bodysuit, feeding|Feeding|الرضاعة|training-cup, bathing|Bathing|الاستحمام|baby-bathtub, sleep|Sleep|النوم|rocking-cradle, toys|Soft toys|ألعاب ناعمة|baby-elephant',
  baby: 'Baby|الرضع: clothing|Clothing|ملابس|snap-front-romper, pushchairs|Pushchairs|عربات أطفال|pram, feeding|Feeding|الرضاعة|training-cup, bathing|Bathing|الاستحمام|baby-bathtub, toys|Toys|ألعاب|stacking-rings, shoes|First shoes|الأحذية الأولى|high-top-trainers',
  toddler:
    'Toddler|الصغار: clothing|Clothing|ملابس|drawstring-shorts, shoes|Shoes|أحذية|high-top-trainers, toys|Toys|ألعاب|nesting-dolls, cups|Cups|أكواب|straw-cup',
  toys: 'Toys|الألعاب: soft|Soft toys|ألعاب ناعمة|teddy-bear, puzzles|Puzzles|أحاجي|puzzle, cars|Cars|سيارات|family-car, outdoor|Outdoor play|ألعاب خارجية|flying-kite, dolls|Dolls|دمى|nesting-dolls, robots|Robots|روبوتات|talking-robot',
  gifts:
    'Gifts|الهدايا: her|For her|لها|eau-de-parfum, him|For him|له|chronograph-watch, baby|For babies|للرضع|teddy-bear, home|For the home|للمنزل|pillar-candles',
  beauty:
    'Beauty|الجمال: makeup|Make-up|مكياج|lipstick, nails|Nails|أظافر|nail-colour, skincare|Skincare|العناية بالبشرة|hand-wash, perfume|Perfume|عطور|eau-de-parfum, bath|Bath|الاستحمام|soap-trio, tools|Tools|أدوات|make-up-brush-set',
  home: 'Home|المنزل: living|Living room|غرفة المعيشة|wing-chair, bedding|Bedding|مفارش|duvet-cover-set, decor|Decor|ديكور|mountain-morning-picture, kitchen|Kitchen|المطبخ|teapot, plants|Plants|نباتات|parlour-palm, candles|Candles|شموع|pillar-candles',
  homedecor:
    'Home decor|ديكور المنزل: pictures|Pictures|لوحات|mountain-morning-picture, mirrors|Mirrors|مرايا|arched-mirror, clocks|Clocks|ساعات|bedside-clock, plants|Plants|نباتات|parlour-palm, lighting|Lighting|إضاءة|table-lamp',
  homefragrance:
    'Home fragrance|عطور المنزل: candles|Candles|شموع|pillar-candles, diffusers|Diffusers|فواحات|reed-diffuser, floral|Floral scents|روائح زهرية|potted-tulips, oils|Oils|زيوت|attar',
  school:
    'Back to school|العودة إلى المدرسة: bags|Backpacks|حقائب ظهر|two-pocket-backpack, writing|Writing|أدوات الكتابة|colouring-pencils, notebooks|Notebooks|دفاتر|daily-planner, lunch|Lunch boxes|علب الطعام|lunch-box, art|Art|فنون|paint-set',
  fashionaccessories:
    'Fashion accessories|إكسسوارات الأزياء: bags|Bags|حقائب|satchel-bag, sunglasses|Sunglasses|نظارات شمسية|cat-eye-sunglasses, jewellery|Jewellery|مجوهرات|drop-earrings, scarves|Scarves|أوشحة|fringed-scarf, watches|Watches|ساعات|chronograph-watch',
  accessories:
    'Accessories|الإكسسوارات: bags|Bags|حقائب|structured-handbag, belts|Belts and wallets|أحزمة ومحافظ|bifold-wallet, sunglasses|Sunglasses|نظارات شمسية|cat-eye-sunglasses, hats|Hats|قبعات|fedora',
  travel:
    'Travel|السفر: luggage|Luggage|حقائب سفر|hard-shell-trolley, backpacks|Backpacks|حقائب ظهر|two-pocket-backpack, briefcases|Briefcases|حقائب عمل|work-briefcase, accessories|Accessories|إكسسوارات|folding-umbrella',
  sports:
    'Sports|الرياضة: running|Running|الجري|high-top-trainers, football|Football|كرة القدم|football, tennis|Tennis|التنس|tennis-racket, hiking|Hiking|المشي|hiking-boots, swimming|Swimming|السباحة|snorkel-mask',
  bedroom:
    'Bedroom|غرفة النوم: beds|Beds|أسرّة|upholstered-bed, bedding|Bedding|مفارش|duvet-cover-set, lamps|Lamps|مصابيح|table-lamp, mirrors|Mirrors|مرايا|arched-mirror, storage|Storage|تخزين|chest-of-drawers',
  living:
    'Living room|غرفة المعيشة: sofas|Sofas|أرائك|two-seater-sofa, chairs|Chairs|كراسي|wing-chair, textiles|Cushions & rugs|وسائد وسجاد|tasselled-cushion, decor|Decor|ديكور|round-vase, plants|Plants|نباتات|parlour-palm',
  diningandkitchen:
    'Dining & kitchen|الطعام والمطبخ: tableware|Tableware|أدوات المائدة|dinner-set, cookware|Cookware|أواني الطهي|casserole, tea|Tea and coffee|الشاي والقهوة|teapot, glasses|Glasses|أكواب|water-jug',
  decorandfurnishing:
    'Decor & furnishing|الديكور والمفروشات: pictures|Pictures|لوحات|mountain-morning-picture, candles|Candles|شموع|pillar-candles, plants|Plants|نباتات|parlour-palm, textiles|Curtains & rugs|ستائر وسجاد|tie-back-curtain-pair, clocks|Clocks|ساعات|bedside-clock',
  bathroom:
    'Bathroom|الحمّام: bath|Towels|مناشف|guest-towel-set, soap|Soap|صابون|soap-trio, mirrors|Mirrors|مرايا|arched-mirror, storage|Baskets|سلال|storage-basket',
  furniture:
    'Furniture|الأثاث: sofas|Sofas|أرائك|two-seater-sofa, beds|Beds|أسرّة|upholstered-bed, chairs|Chairs|كراسي|tub-chair, storage|Storage|تخزين|chest-of-drawers',
  household:
    'Household|المستلزمات المنزلية: cleaning|Cleaning|التنظيف|cleaning-bucket, kitchen|Kitchen|المطبخ|frying-pan, laundry|Laundry|الغسيل|storage-basket, lighting|Lighting|إضاءة|pendant-light',
  newarrivals:
    'New arrivals|وصل حديثًا: decor|Decor|ديكور|round-vase, kitchen|Kitchen|المطبخ|teapot, furniture|Furniture|أثاث|tub-chair, garden|Garden|الحديقة|parlour-palm',
  babyandkids:
    'Baby & kids|الرضع والأطفال: furniture|Furniture|أثاث|baby-cot, toys|Toys|ألعاب|teddy-bear, feeding|Feeding|الرضاعة|training-cup, bags|Bags|حقائب|two-pocket-backpack',
  homeandliving:
    'Home & living|المنزل والمعيشة: living|Living room|غرفة المعيشة|wing-chair, bedding|Bedding|مفارش|duvet-cover-set, kitchen|Kitchen|المطبخ|teapot, decor|Decor|ديكور|mountain-morning-picture, candles|Candles|شموع|pillar-candles',
};

const departments = new Map<string, Department>(
  Object.entries(lines).map(([code, line]) => {
    const [name, rest] = line.split(': ');
    const categories = rest.split(', ').map((entry) => {
      const [slug, en, ar, icon] = entry.split('|');
      return { code: `${code}-${slug}`, name: { en, ar }, icon };
    });
    return [code, { code, name: textOf(name), categories }];
  }),
);

/** What each brand sells, the most important first. */
const soldBy: Readonly<Record<string, readonly string[]>> = {
  orvella: ['beauty', 'fashionaccessories', 'home', 'homedecor', 'homefragrance', 'school'],
  nimbra: ['maternity', 'newborn', 'baby', 'toddler', 'kids', 'toys', 'gifts'],
  elphin: ['maternity', 'newborn', 'baby', 'toddler', 'kids', 'toys', 'gifts'],
  dastrel: ['women', 'men', 'kids', 'beauty', 'homeandliving'],
  quillon: ['living', 'bedroom', 'diningandkitchen', 'decorandfurnishing', 'bathroom', 'kids'],
  brasko: ['women', 'men', 'girls', 'boys', 'kids', 'accessories', 'travel', 'sports'],
  tamsik: ['women', 'men', 'girls', 'boys'],
  vorn: ['women', 'men', 'kids'],
  karvel: ['furniture', 'household', 'babyandkids', 'newarrivals'],
  gaddro: ['women', 'men', 'accessories'],
};
/** India's storefront of this brand sells clothes as well. */
const soldInIndia = ['women', 'men', 'girls', 'boys', 'home', 'beauty', 'accessories'];

export const departmentsOf = (concept: string, country: string): Department[] =>
  (country === 'in' ? soldInIndia : (soldBy[concept] ?? [])).flatMap((code) => departments.get(code) ?? []);

/** The link to a department's page. One brand's page for children goes by a name of its own. */
export const departmentLink = (concept: string, code: string): string =>
  `/department/${concept === 'vorn' && code === 'kids' ? 'dovive' : code}`;

/** The department of a page; all departments together are "cross". */
export function findDepartment(code: string, concept: string, country: string): Department | undefined {
  if (code === 'cross') {
    const all = departmentsOf(concept, country);
    const categories = [0, 1, 2].flatMap((row) =>
      all.flatMap((department) => department.categories[row] ?? []),
    );
    const isFirstOfName = ({ name }: Category, place: number) =>
      categories.findIndex((other) => other.name.en === name.en) === place;
    return {
      code,
      name: { en: 'All', ar: 'الكل' },
      categories: categories.filter(isFirstOfName).slice(0, Math.min(2 * all.length, 8)),
    };
  }
  // Older pages carry the brand's letters in front: "ovbeauty", "dswomen".
  const known = { bath: 'bathroom', dovive: 'kids' }[code] ?? code;
  return departments.get(known) ?? departments.get(known.replace(/^(ov|nb|ds|qlx)/, ''));
}
