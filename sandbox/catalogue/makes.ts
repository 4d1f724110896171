import { type Text, textOf } from '../data/countries';

/** What goods are made of, smell of or come with: "English|Arabic, …". The English word stands in front of a name, the Arabic one behind it. */
const lines: Readonly<Record<string, string>> = {
  cloth:
    'Cotton|من القطن, Linen-Blend|من مزيج الكتان, Viscose|من الفسكوز, Poplin|من البوبلين, Satin|من الساتان',
  flowing: 'Crêpe|من الكريب, Chiffon|من الشيفون, Satin|من الساتان, Viscose|من الفسكوز',
  jersey: 'Cotton|من القطن, Organic Cotton|من القطن العضوي, Jersey|من الجيرسيه, Soft-Touch|بملمس ناعم',
  knit: 'Wool-Blend|من مزيج الصوف, Cotton-Knit|من القطن المحبوك, Cashmere-Blend|من مزيج الكشمير',
  outer: 'Wool-Blend|من مزيج الصوف, Cotton Twill|من قطن التويل, Linen-Blend|من مزيج الكتان',
  denim: 'Stretch|بقماش مطاطي, Rinsed|بغسلة خفيفة, Washed|بغسلة كلاسيكية, Rigid|بقماش متين',
  swim: 'Quick-Dry|بقماش سريع الجفاف, Recycled|من خامات معاد تدويرها',
  sport: 'Lightweight|بوزن خفيف, Breathable|بخامة تسمح بالتهوية, Flexible|بخامة مرنة',
  leather: 'Leather|من الجلد, Faux-Leather|من الجلد الصناعي, Suede|من الشامواه, Textured|بملمس محبب',
  rubber: 'Soft|بنعل ناعم, Cushioned|بنعل مبطن',
  canvas: 'Canvas|من الكانفاس, Recycled|من خامات معاد تدويرها, Water-Repellent|بخامة طاردة للماء',
  shell: 'Polycarbonate|من البولي كربونات, Scratch-Resistant|بسطح مقاوم للخدش',
  silk: 'Silk|من الحرير, Textured|بنسيج بارز',
  straw: 'Straw|من القش, Cotton|من القطن',
  frame: 'Matte|بلمسة مطفية, Polished|بلمسة لامعة, Lightweight|بهيكل خفيف',
  lens: 'UV-Protect|بحماية من الأشعة فوق البنفسجية, Wide-View|بمجال رؤية واسع',
  strap: 'Leather-Strap|بسوار جلدي, Silicone-Strap|بسوار سيليكون, Mesh-Strap|بسوار شبكي',
  plated: 'Gold-Plated|بطلاء ذهبي, Hammered|بسطح مطروق, Delicate|بتصميم ناعم',
  metal: 'Metal|من المعدن, Brushed-Metal|من المعدن المصقول, Modern|بتصميم عصري',
  finish: 'Matte|بلمسة مات, Satin|بلمسة ساتان, Velvet|بلمسة مخملية, Glossy|بلمسة لامعة',
  care: 'Aloe Vera|بالصبار, Shea Butter|بزبدة الشيا, Rose Water|بماء الورد, Argan Oil|بزيت الأرغان, Vitamin C|بفيتامين سي, Honey|بالعسل',
  scent:
    'Vanilla|بالفانيليا, Oud|بالعود, Jasmine|بالياسمين, Amber|بالعنبر, Rose|بالورد, Sandalwood|بخشب الصندل, Bergamot|بالبرغموت',
  bristle: 'Soft-Bristle|بشعيرات ناعمة, Vegan|بشعيرات نباتية',
  wood: 'Oak|من خشب البلوط, Acacia|من خشب الأكاسيا, Pine|من خشب الصنوبر, Mango-Wood|من خشب المانجو',
  upholstery: 'Velvet|من المخمل, Linen-Blend|من مزيج الكتان, Bouclé|من البوكليه, Woven|بنسيج محبوك',
  woven: 'Jute|من الجوت, Cotton|من القطن, Handwoven|بنسج يدوي',
  wicker: 'Seagrass|من الأعشاب البحرية, Rattan|من الروطان, Handwoven|بنسج يدوي',
  towelling: 'Cotton|من القطن, Quick-Dry|بنسيج سريع الجفاف, Waffle|بنسيج الوافل',
  ceramic: 'Stoneware|من الخزف, Porcelain|من البورسلين, Glazed|بطلاء مزجج',
  printed: 'Canvas|على قماش, Framed|بإطار, Textured|بطباعة بارزة',
  potted: 'Indoor|للأماكن الداخلية, Low-Care|بعناية بسيطة, Lifelike|بمظهر طبيعي',
  cookware:
    'Cast-Iron|من الحديد الزهر, Granite-Coated|بطلاء الغرانيت, Stainless-Steel|من الفولاذ المقاوم للصدأ',
  crystal: 'Clear|من الزجاج الشفاف, Ribbed|بسطح مضلع',
  household: 'Sturdy|بخامة متينة, Compact|بحجم صغير',
  flask: 'Steel|من الفولاذ, Leak-Free|بغطاء محكم, Lightweight|بوزن خفيف',
  baby: 'Soft-Grip|بمقبض ناعم, Gentle|بخامة لطيفة',
  buggy: 'Lightweight|بهيكل خفيف, Foldable|بتصميم قابل للطي, Reclining|بمقعد قابل للإمالة',
  plush: 'Plush|من القطيفة, Extra-Soft|بملمس ناعم جدًا',
  playwood: 'Wooden|من الخشب, Colourful|بألوان زاهية, Classic|بتصميم كلاسيكي',
  battery: 'Light-Up|بأضواء, Remote-Control|بجهاز تحكم',
  outdoor: 'Durable|بخامة متينة, Junior|للصغار, Lightweight|بوزن خفيف',
  alloy: 'Lightweight|بهيكل خفيف, Junior|للصغار, Foldable|بتصميم قابل للطي',
  stationery: 'School|للمدرسة, Creative|للإبداع',
  paper: 'A5|مقاس A5, A4|مقاس A4, Recycled|من ورق معاد تدويره',
};

export const makes: Readonly<Record<string, readonly Text[]>> = Object.fromEntries(
  Object.entries(lines).map(([name, line]) => [name, line.split(', ').map(textOf)]),
);
