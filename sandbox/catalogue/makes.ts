import { type Text, textOf } from '../data/countries';

/**
 * What goods are made of, smell of or come with: "English|Arabic, …". The English word stands in front of a name, the
 * Arabic one behind it. What stands behind a semicolon is less usual.
 */
const lines: Readonly<Record<string, string>> = {
  cloth:
    'Cotton|من القطن, Linen-Blend|من مزيج الكتان, Viscose|من الفسكوز, Poplin|من البوبلين, Satin|من الساتان',
  shirting: 'Cotton|من القطن, Linen-Blend|من مزيج الكتان, Poplin|من البوبلين, Oxford|من قماش أكسفورد',
  twill:
    'Cotton|من القطن, Linen-Blend|من مزيج الكتان, Twill|من قماش التويل; Stretch|بقماش مطاطي, Washed|بغسلة كلاسيكية, Brushed-Cotton|من القطن المصقول',
  linen: 'Cotton|من القطن, Linen-Blend|من مزيج الكتان, Sateen|من الساتان القطني',
  flowing: 'Crêpe|من الكريب, Chiffon|من الشيفون, Satin|من الساتان, Viscose|من الفسكوز',
  jersey: 'Cotton|من القطن, Organic Cotton|من القطن العضوي, Jersey|من الجيرسيه, Soft-Touch|بملمس ناعم',
  knit: 'Wool-Blend|من مزيج الصوف, Cotton-Knit|من القطن المحبوك, Cashmere-Blend|من مزيج الكشمير',
  outer: 'Wool-Blend|من مزيج الصوف, Cotton Twill|من قطن التويل, Linen-Blend|من مزيج الكتان',
  denim: 'Stretch|بقماش مطاطي, Rinsed|بغسلة خفيفة, Washed|بغسلة كلاسيكية, Rigid|بقماش متين',
  swim: 'Quick-Dry|بقماش سريع الجفاف, Recycled|من خامات معاد تدويرها',
  sport:
    'Lightweight|بوزن خفيف, Breathable|بخامة تسمح بالتهوية, Flexible|بخامة مرنة; Ventilated|بفتحات للتهوية, Seamless|بتصميم بلا خياطة, Stretch-Knit|بنسيج مطاطي',
  leather:
    'Leather|من الجلد, Faux-Leather|من الجلد الصناعي, Suede|من الشامواه, Textured|بملمس محبب; Nubuck|من جلد النوبوك, Patent|من الجلد اللامع',
  rubber: 'Soft|بنعل ناعم, Cushioned|بنعل مبطن',
  canvas:
    'Canvas|من الكانفاس, Recycled|من خامات معاد تدويرها, Water-Repellent|بخامة طاردة للماء; Nylon|من النايلون, Ripstop|بقماش مقاوم للتمزق, Waxed-Cotton|من القطن المشمع, Lightweight|بوزن خفيف, Quick-Dry|بقماش سريع الجفاف, Reflective|بتفاصيل عاكسة للضوء',
  shell:
    'Lightweight|بوزن خفيف, Scratch-Resistant|بسطح مقاوم للخدش; Polycarbonate|من البولي كربونات, Aluminium|من الألمنيوم, Expandable|بسعة قابلة للزيادة, Recycled|من خامات معاد تدويرها',
  silk: 'Silk|من الحرير, Jacquard|من الجاكار',
  straw: 'Woven|بنسج يدوي, Cotton|من القطن; Raffia|من الرافيا, Linen|من الكتان, Packable|بتصميم قابل للطي',
  frame: 'Matte|بلمسة مطفية, Polished|بلمسة لامعة, Lightweight|بهيكل خفيف',
  lens: 'UV-Protect|بحماية من الأشعة فوق البنفسجية, Wide-View|بمجال رؤية واسع',
  strap:
    'Leather-Strap|بسوار جلدي, Silicone-Strap|بسوار سيليكون, Suede-Strap|بسوار من الشامواه; Mesh-Strap|بسوار شبكي, Nylon-Strap|بسوار من النايلون',
  plated: 'Gold-Plated|بطلاء ذهبي, Hammered|بسطح مطروق, Delicate|بتصميم ناعم',
  metal:
    'Metal|من المعدن, Brushed-Metal|من المعدن المصقول, Modern|بتصميم عصري; Hammered|بسطح مطروق, Slim|بتصميم رفيع, Vintage|بطراز عتيق, Classic|بتصميم كلاسيكي, Art-Deco|بطراز آرت ديكو, Minimalist|بتصميم بسيط',
  finish:
    'Matte|بلمسة مات, Satin|بلمسة ساتان, Velvet|بلمسة مخملية, Glossy|بلمسة لامعة; Shimmer|بلمسة براقة, Cream|بلمسة كريمية',
  lashes: 'Waterproof|بتركيبة مقاومة للماء, Long-Wear|بثبات طويل',
  care: 'Aloe Vera|بالصبار, Shea Butter|بزبدة الشيا, Rose Water|بماء الورد, Argan Oil|بزيت الأرغان, Vitamin C|بفيتامين سي, Honey|بالعسل; Lavender|باللافندر, Oat Milk|بحليب الشوفان',
  scent:
    'Vanilla|بالفانيليا, Oud|بالعود, Jasmine|بالياسمين, Amber|بالعنبر, Rose|بالورد, Sandalwood|بخشب الصندل, Bergamot|بالبرغموت; Fig|بالتين, Musk|بالمسك, Saffron|بالزعفران, Cedarwood|بخشب الأرز',
  bristle: 'Soft-Bristle|بشعيرات ناعمة, Vegan|بشعيرات نباتية; Travel|للسفر, Professional|للمحترفين',
  wood: 'Oak|من خشب البلوط, Acacia|من خشب الأكاسيا, Pine|من خشب الصنوبر, Mango-Wood|من خشب المانجو; Walnut|من خشب الجوز, Beech|من خشب الزان, Ash|من خشب الدردار',
  upholstery:
    'Velvet|من المخمل, Linen-Blend|من مزيج الكتان, Bouclé|من البوكليه, Woven|بنسيج محبوك; Chenille|من الشانيل, Corduroy|من الكوردروي',
  woven:
    'Jute|من الجوت, Cotton|من القطن, Handwoven|بنسج يدوي; Wool|من الصوف, Flatweave|بنسيج مسطح, Braided|بنسيج مجدول, Tufted|بوبر كثيف, Recycled|من خامات معاد تدويرها',
  wicker:
    'Seagrass|من الأعشاب البحرية, Rattan|من الروطان, Handwoven|بنسج يدوي; Bamboo|من الخيزران, Willow|من الصفصاف, Cotton-Rope|من حبال القطن, Jute|من الجوت, Lined|ببطانة قماشية',
  towelling:
    'Cotton|من القطن, Quick-Dry|بنسيج سريع الجفاف, Waffle|بنسيج الوافل; Bamboo|من ألياف الخيزران, Ribbed|بنسيج مضلع',
  ceramic:
    'Stoneware|من الخزف, Porcelain|من البورسلين, Glazed|بطلاء مزجج; Earthenware|من الفخار, Bone-China|من الخزف العظمي, Hand-Thrown|بتشكيل يدوي, Matte-Glazed|بطلاء مطفي',
  printed: 'Canvas|على قماش, Framed|بإطار, Textured|بطباعة بارزة',
  potted:
    'Indoor|للأماكن الداخلية, Low-Care|بعناية بسيطة, Lifelike|بمظهر طبيعي; Desktop|للمكتب, Balcony|للشرفة, Air-Purifying|لتنقية الهواء, Gift-Wrapped|بتغليف هدية, Young|بحجم صغير, Mature|بحجم كبير',
  cookware: 'Cast-Iron|من الحديد الزهر, Granite-Coated|بطلاء الغرانيت, Enamelled|بطلاء المينا',
  crystal:
    'Tinted|من الزجاج الملون, Hand-Blown|من الزجاج المنفوخ يدويًا; Heat-Resistant|من الزجاج المقاوم للحرارة, Recycled-Glass|من الزجاج المعاد تدويره, Lead-Free|من الكريستال الخالي من الرصاص',
  household:
    'Sturdy|بخامة متينة, Compact|بحجم صغير; Everyday|للاستخدام اليومي, Recycled|من خامات معاد تدويرها, Professional|للمحترفين, Long-Life|بعمر طويل',
  flask: 'Steel|من الفولاذ, Leak-Free|بغطاء محكم, Lightweight|بوزن خفيف',
  baby: 'Soft-Grip|بمقبض ناعم, Gentle|بخامة لطيفة; Silicone|من السيليكون, Easy-Clean|بسطح سهل التنظيف, Non-Slip|بسطح مانع للانزلاق, Travel|للسفر, BPA-Free|بخامة خالية من BPA',
  buggy:
    'Lightweight|بهيكل خفيف, Foldable|بتصميم قابل للطي, Reclining|بمقعد قابل للإمالة; Compact|بحجم مدمج, City|للمدينة, All-Season|لكل الفصول',
  plush:
    'Plush|من القطيفة, Extra-Soft|بملمس ناعم جدًا; Velour|من الفيلور, Organic Cotton|من القطن العضوي, Corduroy|من الكوردروي, Knitted|من الصوف المحبوك, Fleece|من الفليس, Musical|بموسيقى هادئة, Pocket-Size|بحجم صغير, Giant|بحجم كبير',
  playwood:
    'Wooden|من الخشب, Beech|من خشب الزان; Bamboo|من الخيزران, Maple|من خشب القيقب, Chunky|بقطع كبيرة, Magnetic|بقطع مغناطيسية, Travel|للسفر, Musical|بأصوات مرحة, Alphabet|بالحروف, Counting|بالأرقام, First|للمبتدئين',
  toy: 'Classic|بتصميم كلاسيكي, Hand-Painted|بتلوين يدوي, Pocket-Size|بحجم صغير; Retro|بطراز قديم, Gift-Box|بعلبة هدية, Giant|بحجم كبير, Storybook|بطابع الحكايات, Deluxe|بنسخة فاخرة, Collectible|لهواة الجمع',
  battery:
    'Light-Up|بأضواء, Remote-Control|بجهاز تحكم; Musical|بأصوات مرحة, Rechargeable|ببطارية قابلة للشحن, Solar|بالطاقة الشمسية',
  outdoor: 'Durable|بخامة متينة, Junior|للصغار, Lightweight|بوزن خفيف',
  alloy:
    'Lightweight|بهيكل خفيف, Junior|للصغار, Foldable|بتصميم قابل للطي; City|للمدينة, Starter|للمبتدئين, Steel|من الفولاذ, Sports|بتصميم رياضي',
  graphite: 'Lightweight|بهيكل خفيف, Junior|للصغار, Carbon|من الكربون',
  stationery:
    'School|للمدرسة, Creative|للإبداع; Junior|للصغار, Everyday|للاستخدام اليومي, Travel|للسفر, Classroom|للفصل, Artist|للفنانين, Pocket-Size|بحجم صغير, Starter|للمبتدئين, Deluxe|بعلبة فاخرة, Eco-Friendly|بخامات صديقة للبيئة, Gift-Box|بعلبة هدية',
  paper:
    'A5|مقاس A5, A4|مقاس A4, Recycled|من ورق معاد تدويره; Lined|بصفحات مسطرة, Squared|بصفحات مربعة, A6|مقاس A6',
};

export const makes: Readonly<Record<string, readonly Text[]>> = Object.fromEntries(
  Object.entries(lines).map(([name, line]) => [name, line.split(/[,;] /).map(textOf)]),
);
export const usualMakes: typeof makes = Object.fromEntries(
  Object.entries(lines).map(([name, line]) => [
    name,
    makes[name].slice(0, line.split('; ')[0].split(', ').length),
  ]),
);
