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
    'Women|النساء: dresses|Dresses|فساتين|dress, tops|Tops|بلوزات|womans-clothes, shoes|Shoes|أحذية|high-heeled-shoe, bags|Bags|حقائب|handbag, abayas|Abayas|عبايات|abaya, jewellery|Jewellery|مجوهرات|necklace, jeans|Jeans & trousers|جينز وبناطيل|jeans, skirts|Skirts|تنانير|skirt',
  men: 'Men|الرجال: tshirts|T-shirts|تيشيرتات|t-shirt, jackets|Jackets|جاكيتات|blazer, shirts|Shirts|قمصان|shirt, shoes|Shoes|أحذية|mans-shoe, jeans|Jeans & trousers|جينز وبناطيل|jeans, watches|Watches|ساعات|watch, ties|Ties|ربطات عنق|necktie',
  kids: 'Kids|الأطفال: clothing|Clothing|ملابس|t-shirt, shoes|Shoes|أحذية|running-shoe, toys|Toys|ألعاب|teddy-bear, bags|School bags|حقائب مدرسية|backpack, caps|Caps|قبعات|billed-cap, socks|Socks|جوارب|socks',
  girls:
    'Girls|البنات: dresses|Dresses|فساتين|dress, shoes|Shoes|أحذية|ballet-shoes, tops|Tops|بلوزات|womans-clothes, bags|Bags|حقائب|purse, hats|Hats|قبعات|womans-hat',
  boys: 'Boys|الأولاد: tshirts|T-shirts|تيشيرتات|t-shirt, shorts|Shorts|شورتات|shorts, shoes|Shoes|أحذية|running-shoe, caps|Caps|قبعات|billed-cap, bags|Bags|حقائب|backpack',
  maternity:
    'Maternity|الأمومة: dresses|Dresses|فساتين|dress, nightwear|Nightwear|ملابس نوم|kimono, care|Care|عناية|lotion-bottle, bags|Changing bags|حقائب الأمهات|handbag',
  newborn:
    'Newborn|حديثو الولادة: bodysuits|Bodysuits|بوديات|bodysuit, feeding|Feeding|الرضاعة|baby-bottle, bathing|Bathing|الاستحمام|bathtub, sleep|Sleep|النوم|cot, toys|Soft toys|ألعاب ناعمة|teddy-bear',
  baby: 'Baby|الرضع: clothing|Clothing|ملابس|sleepsuit, pushchairs|Pushchairs|عربات أطفال|stroller, feeding|Feeding|الرضاعة|baby-bottle, bathing|Bathing|الاستحمام|bathtub, toys|Toys|ألعاب|duck, shoes|First shoes|الأحذية الأولى|running-shoe',
  toddler:
    'Toddler|الصغار: clothing|Clothing|ملابس|shorts, shoes|Shoes|أحذية|running-shoe, toys|Toys|ألعاب|nesting-dolls, cups|Cups|أكواب|cup-with-straw',
  toys: 'Toys|الألعاب: soft|Soft toys|ألعاب ناعمة|teddy-bear, puzzles|Puzzles|أحاجي|puzzle-piece, cars|Cars|سيارات|racing-car, outdoor|Outdoor play|ألعاب خارجية|kite, dolls|Dolls|دمى|nesting-dolls, robots|Robots|روبوتات|robot',
  gifts:
    'Gifts|الهدايا: her|For her|لها|perfume, him|For him|له|watch, baby|For babies|للرضع|teddy-bear, home|For the home|للمنزل|candle',
  beauty:
    'Beauty|الجمال: makeup|Make-up|مكياج|lipstick, nails|Nails|أظافر|nail-polish, skincare|Skincare|العناية بالبشرة|lotion-bottle, perfume|Perfume|عطور|perfume, bath|Bath|الاستحمام|soap, tools|Tools|أدوات|brushes',
  home: 'Home|المنزل: living|Living room|غرفة المعيشة|armchair, bedding|Bedding|مفارش|blanket, decor|Decor|ديكور|framed-picture, kitchen|Kitchen|المطبخ|teapot, plants|Plants|نباتات|potted-plant, candles|Candles|شموع|candle',
  homedecor:
    'Home decor|ديكور المنزل: pictures|Pictures|لوحات|framed-picture, mirrors|Mirrors|مرايا|mirror, clocks|Clocks|ساعات|mantelpiece-clock, plants|Plants|نباتات|potted-plant, lighting|Lighting|إضاءة|lamp',
  homefragrance:
    'Home fragrance|عطور المنزل: candles|Candles|شموع|candle, diffusers|Diffusers|فواحات|diffuser, floral|Floral scents|روائح زهرية|bouquet, oils|Oils|زيوت|perfume',
  school:
    'Back to school|العودة إلى المدرسة: bags|Backpacks|حقائب ظهر|backpack, writing|Writing|أدوات الكتابة|pencil, notebooks|Notebooks|دفاتر|notebook, lunch|Lunch boxes|علب الطعام|lunchbox, art|Art|فنون|crayon',
  fashionaccessories:
    'Fashion accessories|إكسسوارات الأزياء: bags|Bags|حقائب|clutch-bag, sunglasses|Sunglasses|نظارات شمسية|sunglasses, jewellery|Jewellery|مجوهرات|gem-stone, scarves|Scarves|أوشحة|scarf, watches|Watches|ساعات|watch',
  accessories:
    'Accessories|الإكسسوارات: bags|Bags|حقائب|handbag, belts|Belts and wallets|أحزمة ومحافظ|wallet, sunglasses|Sunglasses|نظارات شمسية|sunglasses, hats|Hats|قبعات|top-hat',
  travel:
    'Travel|السفر: luggage|Luggage|حقائب سفر|luggage, backpacks|Backpacks|حقائب ظهر|backpack, briefcases|Briefcases|حقائب عمل|briefcase, accessories|Accessories|إكسسوارات|umbrella',
  sports:
    'Sports|الرياضة: running|Running|الجري|running-shoe, football|Football|كرة القدم|soccer-ball, tennis|Tennis|التنس|tennis, hiking|Hiking|المشي|hiking-boot, swimming|Swimming|السباحة|goggles',
  bedroom:
    'Bedroom|غرفة النوم: beds|Beds|أسرّة|bed, bedding|Bedding|مفارش|blanket, lamps|Lamps|مصابيح|lamp, mirrors|Mirrors|مرايا|mirror, storage|Storage|تخزين|wardrobe',
  living:
    'Living room|غرفة المعيشة: sofas|Sofas|أرائك|sofa, chairs|Chairs|كراسي|armchair, textiles|Cushions & rugs|وسائد وسجاد|cushion, decor|Decor|ديكور|vase, plants|Plants|نباتات|potted-plant',
  diningandkitchen:
    'Dining & kitchen|الطعام والمطبخ: tableware|Tableware|أدوات المائدة|plates, cookware|Cookware|أواني الطهي|pot, tea|Tea and coffee|الشاي والقهوة|teapot, glasses|Glasses|أكواب|tumbler-glass',
  decorandfurnishing:
    'Decor & furnishing|الديكور والمفروشات: pictures|Pictures|لوحات|framed-picture, candles|Candles|شموع|candle, plants|Plants|نباتات|potted-plant, textiles|Curtains & rugs|ستائر وسجاد|curtain, clocks|Clocks|ساعات|mantelpiece-clock',
  bathroom:
    'Bathroom|الحمّام: bath|Towels|مناشف|towel, soap|Soap|صابون|soap, mirrors|Mirrors|مرايا|mirror, storage|Baskets|سلال|basket',
  furniture:
    'Furniture|الأثاث: sofas|Sofas|أرائك|sofa, beds|Beds|أسرّة|bed, chairs|Chairs|كراسي|chair, storage|Storage|تخزين|wardrobe',
  household:
    'Household|المستلزمات المنزلية: cleaning|Cleaning|التنظيف|broom, kitchen|Kitchen|المطبخ|pan, laundry|Laundry|الغسيل|basket, lighting|Lighting|إضاءة|pendant',
  newarrivals:
    'New arrivals|وصل حديثًا: decor|Decor|ديكور|vase, kitchen|Kitchen|المطبخ|teapot, furniture|Furniture|أثاث|chair, garden|Garden|الحديقة|potted-plant',
  babyandkids:
    'Baby & kids|الرضع والأطفال: furniture|Furniture|أثاث|bed, toys|Toys|ألعاب|teddy-bear, feeding|Feeding|الرضاعة|baby-bottle, bags|Bags|حقائب|backpack',
  homeandliving:
    'Home & living|المنزل والمعيشة: living|Living room|غرفة المعيشة|armchair, bedding|Bedding|مفارش|blanket, kitchen|Kitchen|المطبخ|teapot, decor|Decor|ديكور|framed-picture, candles|Candles|شموع|candle',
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
    const categories = [0, 1].flatMap((row) => all.flatMap((department) => department.categories[row] ?? []));
    return { code, name: { en: 'All', ar: 'الكل' }, categories: categories.slice(0, 8) };
  }
  // Older pages carry the brand's letters in front: "ovbeauty", "dswomen".
  const known = { bath: 'bathroom', dovive: 'kids' }[code] ?? code;
  return departments.get(known) ?? departments.get(known.replace(/^(ov|nb|ds|qlx)/, ''));
}
