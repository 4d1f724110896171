import { type Text, textOf } from '../data/countries';

/** One kind of goods: what it looks like, what it costs and what it is called. */
export interface Kind {
  readonly code: string;
  readonly pictures: readonly string[];
  /** Dirhams, from and to. */
  readonly prices: readonly [number, number];
  /** A row of sizes.ts; empty for goods of one size. */
  readonly sizes: string;
  /** A row of makes.ts: what it is made of or smells of. */
  readonly make: string;
  /** A palette of colors.ts. */
  readonly palette: string;
  readonly models: readonly Text[];
}

/** "pictures; prices; sizes; make; palette; English|Arabic, …" */
const lines: Readonly<Record<string, string>> = {
  // Clothes
  dress:
    'dress; 89-349; clothes; cloth; bright; Midi Dress|فستان متوسط الطول, Maxi Dress|فستان طويل, Wrap Dress|فستان ملفوف, Tiered Dress|فستان بطبقات, Strappy Dress|فستان بحمالات, A-Line Dress|فستان بقصة واسعة',
  abaya:
    'abaya; 199-649; clothes; flowing; modest; Open Abaya|عباية مفتوحة, Embroidered Abaya|عباية مطرزة, Everyday Abaya|عباية يومية, Kimono Abaya|عباية كيمونو, Belted Abaya|عباية بحزام',
  skirt:
    'skirt; 69-229; clothes; cloth; bright; Midi Skirt|تنورة متوسطة الطول, Pleated Skirt|تنورة بثنيات, A-Line Skirt|تنورة بقصة واسعة, Maxi Skirt|تنورة طويلة',
  blouse:
    'womans-clothes; 49-179; clothes; cloth; bright; V-Neck Blouse|بلوزة بياقة على شكل V, Short-Sleeve Blouse|بلوزة بأكمام قصيرة, Puff-Sleeve Blouse|بلوزة بأكمام منفوخة, Relaxed Top|توب بقصة مريحة',
  shirt:
    'shirt; 79-229; clothes; cloth; calm; Slim-Fit Shirt|قميص بقصة ضيقة, Regular-Fit Shirt|قميص بقصة عادية, Oversized Shirt|قميص واسع, Long-Sleeve Shirt|قميص بأكمام طويلة',
  tshirt:
    't-shirt; 29-119; clothes; jersey; bright; Crew-Neck T-Shirt|تيشيرت بياقة دائرية, Oversized T-Shirt|تيشيرت واسع, Everyday T-Shirt|تيشيرت يومي, Boxy T-Shirt|تيشيرت بقصة مربعة',
  polo: 'polo; 69-189; clothes; jersey; calm; Polo Shirt|قميص بولو, Slim-Fit Polo Shirt|قميص بولو بقصة ضيقة, Tipped Polo Shirt|قميص بولو بحواف ملونة',
  sweater:
    'sweater; 89-279; clothes; knit; calm; Crew-Neck Jumper|كنزة بياقة دائرية, Ribbed Jumper|كنزة مضلعة, Lightweight Jumper|كنزة خفيفة',
  hoodie:
    'hoodie; 79-249; clothes; jersey; calm; Pullover Hoodie|هودي, Oversized Hoodie|هودي واسع, Fleece-Lined Hoodie|هودي ببطانة دافئة',
  jacket:
    'coat; 179-599; clothes; outer; calm; Tailored Jacket|جاكيت بقصة أنيقة, Short Jacket|جاكيت قصير, Car Coat|معطف قصير, Utility Jacket|جاكيت عملي',
  blazer:
    'blazer; 199-549; clothes; outer; calm; Single-Breasted Blazer|بليزر بصف أزرار واحد, Relaxed Blazer|بليزر بقصة مريحة, Slim-Fit Blazer|بليزر بقصة ضيقة',
  jeans:
    'jeans; 99-299; clothes; denim; denim; Straight Jeans|جينز مستقيم, Wide-Leg Jeans|جينز واسع, Slim Jeans|جينز ضيق, Tapered Jeans|جينز يضيق عند الكاحل, High-Rise Jeans|جينز بخصر عالٍ',
  trousers:
    'trousers; 89-259; clothes; cloth; calm; Chino Trousers|بنطلون تشينو, Tailored Trousers|بنطلون بقصة أنيقة, Wide-Leg Trousers|بنطلون واسع, Drawstring Trousers|بنطلون برباط خصر',
  shorts:
    'shorts; 49-149; clothes; cloth; bright; Drawstring Shorts|شورت برباط خصر, Chino Shorts|شورت تشينو, Jersey Shorts|شورت مريح',
  robe: 'kimono; 99-249; clothes; flowing; soft; Dressing Gown|روب منزلي, Nursing Robe|روب للرضاعة, Kimono Robe|روب كيمونو',
  pyjamas:
    'shirt; 89-199; clothes; jersey; soft; Pyjama Set|طقم بيجاما, Nursing Pyjama Set|طقم بيجاما للرضاعة, Button-Through Nightshirt|قميص نوم بأزرار',
  swimsuit:
    'one-piece-swimsuit; 89-229; clothes; swim; bright; Swimsuit|لباس سباحة, Racerback Swimsuit|لباس سباحة بظهر رياضي, Belted Swimsuit|لباس سباحة بحزام',
  vest: 'running-shirt; 59-149; clothes; sport; bright; Running Vest|قميص جري بدون أكمام, Training Vest|قميص تدريب بدون أكمام, Breathable Vest|قميص رياضي يسمح بالتهوية',
  bodysuit:
    'bodysuit; 25-89; clothes; jersey; soft; Short-Sleeve Bodysuit|بودي بأكمام قصيرة, Wrap Bodysuit|بودي ملفوف, Ribbed Bodysuit|بودي مضلع, Envelope-Neck Bodysuit|بودي بياقة سهلة اللبس',
  sleepsuit:
    'sleepsuit; 39-119; clothes; jersey; soft; Sleepsuit|بدلة نوم, Footed Sleepsuit|بدلة نوم تغطي القدمين, Snap-Front Romper|رومبر بأزرار كبس',
  socks:
    'socks; 19-59; ; jersey; bright; Ankle Socks, 3 Pairs|جوارب قصيرة، 3 أزواج, Crew Socks, 5 Pairs|جوارب متوسطة، 5 أزواج, Sports Socks, 3 Pairs|جوارب رياضية، 3 أزواج',

  // Shoes
  heels:
    'high-heeled-shoe; 129-399; shoes; leather; bright; Court Shoes|حذاء بكعب كلاسيكي, Stiletto Heels|حذاء بكعب رفيع, Pointed Heels|حذاء مدبب بكعب',
  sandals:
    'womans-sandal; 89-299; shoes; leather; calm; Block-Heel Sandals|صندل بكعب عريض, Slip-On Sandals|صندل سهل اللبس, Mule Sandals|صندل ميول',
  boots:
    'womans-boot; 179-499; shoes; leather; calm; Ankle Boots|بوت قصير, Chelsea Boots|بوت تشيلسي, Zip Boots|بوت بسحاب',
  flats:
    'flat-shoe; 79-249; shoes; leather; bright; Ballerinas|حذاء باليرينا, Pointed Flats|حذاء مسطح مدبب, Everyday Flats|حذاء مسطح يومي',
  ballet:
    'ballet-shoes; 59-149; shoes; leather; soft; Ballet Pumps|حذاء باليه, Cross-Strap Ballerinas|باليرينا بأشرطة متقاطعة',
  formal:
    'mans-shoe; 149-449; shoes; leather; leather; Derby Shoes|حذاء ديربي, Oxford Shoes|حذاء أكسفورد, Lace-Up Shoes|حذاء برباط, Loafers|حذاء لوفر',
  trainers:
    'running-shoe; 89-349; shoes; sport; calm; Lace-Up Trainers|حذاء رياضي برباط, Running Shoes|حذاء للجري, Retro Trainers|حذاء رياضي كلاسيكي, Chunky Trainers|حذاء رياضي بنعل سميك',
  hikingboots:
    'hiking-boot; 199-499; shoes; leather; leather; Hiking Boots|حذاء للمشي الطويل, Waterproof Boots|بوت مقاوم للماء, Trail Boots|حذاء للمسارات الوعرة',
  slippers:
    'thong-sandal; 25-89; shoes; rubber; bright; Flip-Flops|شبشب, Beach Slippers|شبشب للشاطئ, Pool Slippers|شبشب للمسبح',

  // Bags and accessories
  handbag:
    'handbag; 119-449; ; leather; leather; Tote Bag|حقيبة توت, Structured Handbag|حقيبة يد, Shoulder Bag|حقيبة كتف, Satchel Bag|حقيبة ساتشل',
  purse:
    'purse; 49-149; ; leather; bright; Clasp Purse|محفظة بمشبك, Coin Purse|محفظة نقود, Evening Purse|حقيبة سهرة صغيرة',
  clutch:
    'clutch-bag; 69-229; ; leather; soft; Zip Clutch|كلاتش بسحاب, Make-Up Pouch|حقيبة مكياج, Quilted Pouch|حقيبة صغيرة مبطنة, Wash Bag|حقيبة لأدوات العناية',
  backpack:
    'backpack; 69-279; ; canvas; bright; Everyday Backpack|حقيبة ظهر يومية, Two-Pocket Backpack|حقيبة ظهر بجيبين, Laptop Backpack|حقيبة ظهر للحاسوب, Padded Backpack|حقيبة ظهر مبطنة',
  luggage:
    'luggage; 199-799; luggage; shell; calm; Hard-Shell Trolley|حقيبة سفر صلبة, Four-Wheel Trolley|حقيبة سفر بأربع عجلات, Expandable Trolley|حقيبة سفر قابلة للتوسيع',
  briefcase:
    'briefcase; 199-599; ; leather; leather; Work Briefcase|حقيبة عمل, Slim Briefcase|حقيبة عمل رفيعة, Document Case|حقيبة مستندات',
  wallet:
    'wallet; 59-199; ; leather; leather; Bifold Wallet|محفظة قابلة للطي, Card Holder|حافظة بطاقات, Zip Wallet|محفظة بسحاب',
  belt: 'belt; 49-179; ; leather; leather; Buckle Belt|حزام بإبزيم, Reversible Belt|حزام بوجهين, Casual Belt|حزام يومي',
  tie: 'necktie; 49-159; ; silk; calm; Slim Tie and Shirt Set|طقم قميص وربطة عنق رفيعة, Classic Tie and Shirt Set|طقم قميص وربطة عنق كلاسيكية',
  scarf:
    'scarf; 39-159; ; flowing; bright; Soft Scarf|وشاح ناعم, Fringed Scarf|وشاح بأهداب, Oversized Scarf|وشاح كبير',
  hat: 'womans-hat; 49-159; ; straw; calm; Wide-Brim Hat|قبعة بحافة عريضة, Ribbon Hat|قبعة بشريط, Sun Hat|قبعة للشمس',
  cap: 'billed-cap; 29-99; ; canvas; bright; Baseball Cap|قبعة بيسبول, Adjustable Cap|قبعة قابلة للتعديل, Curved-Peak Cap|قبعة بحافة منحنية',
  sunglasses:
    'sunglasses; 79-299; ; frame; frame; Round Sunglasses|نظارة شمسية دائرية, Cat-Eye Sunglasses|نظارة شمسية بشكل عين القطة, Square Sunglasses|نظارة شمسية مربعة, Everyday Sunglasses|نظارة شمسية يومية',
  watch:
    'watch; 149-599; ; strap; calm; Analogue Watch|ساعة يد, Minimal Watch|ساعة يد بتصميم بسيط, Sports Watch|ساعة رياضية, Chronograph Watch|ساعة كرونوغراف',
  necklace:
    'necklace; 39-199; ; plated; jewel; Pendant Necklace|قلادة بحجر, Fine Necklace|قلادة ناعمة, Statement Necklace|قلادة لافتة',
  earrings: 'earrings; 29-149; ; plated; jewel; Drop Earrings|أقراط متدلية, Stone Earrings|أقراط بأحجار',
  bracelet: 'bracelet; 29-159; ; plated; jewel; Charm Bracelet|سوار بتعليقات, Bead Bracelet|سوار بخرز',
  ring: 'ring; 29-179; ; plated; jewel; Solitaire Ring|خاتم بحجر واحد, Stone Ring|خاتم بحجر',
  umbrella:
    'umbrella, closed-umbrella; 39-129; ; canvas; bright; Folding Umbrella|مظلة قابلة للطي, Windproof Umbrella|مظلة مقاومة للرياح',

  // Beauty
  lipstick:
    'lipstick; 29-129; ; finish; lips; Lipstick|أحمر شفاه, Long-Wear Lipstick|أحمر شفاه يدوم طويلًا, Lip Colour|لون شفاه',
  palette:
    'makeup; 59-199; ; finish; powder; Eyeshadow Palette|باليت ظلال عيون, Blush Palette|باليت أحمر خدود, Contour Palette|باليت كونتور',
  mascara:
    'mascara; 35-119; ; finish; frame; Volume Mascara|ماسكارا لرموش كثيفة, Lengthening Mascara|ماسكارا لتطويل الرموش, Waterproof Mascara|ماسكارا مقاومة للماء',
  nailpolish:
    'nailpolish; 15-59; ; finish; lips; Nail Colour|طلاء أظافر, Gel-Effect Nail Colour|طلاء أظافر بتأثير الجل, Quick-Dry Nail Colour|طلاء أظافر سريع الجفاف',
  lotion:
    'lotion-bottle; 29-129; ; care; soft; Body Lotion|لوشن للجسم, Hand Wash|غسول لليدين, Hydrating Lotion|لوشن مرطب, Bath Milk|حليب للاستحمام',
  cream:
    'tube, jar; 35-169; ; care; soft; Hand Cream|كريم لليدين, Day Cream|كريم نهاري, Face Mask|قناع للوجه, Body Butter|زبدة للجسم',
  soap: 'soap; 15-59; ; care; soft; Bar Soap|صابون, Handmade Soap|صابون يدوي الصنع, Gentle Soap|صابون لطيف',
  perfume:
    'perfume; 99-449; volume; scent; glass; Eau de Parfum|عطر, Body Mist|معطر للجسم, Eau de Toilette|ماء عطر',
  brushes:
    'brushes; 49-179; ; bristle; powder; Make-Up Brush Set|طقم فرش مكياج, Eye Brush Set|طقم فرش للعيون, Travel Brush Set|طقم فرش للسفر',
  handmirror: 'mirror; 39-149; ; metal; metal; Vanity Mirror|مرآة للزينة, Table Mirror|مرآة للطاولة',
  comb: 'hair-pick; 15-59; ; wood; wood; Detangling Comb|مشط لفك التشابك, Wide-Tooth Comb|مشط بأسنان واسعة',

  // Home
  sofa: 'sofa; 1299-3999; ; upholstery; natural; Two-Seater Sofa|أريكة بمقعدين, Three-Seater Sofa|أريكة بثلاثة مقاعد, Sofa Bed|أريكة سرير',
  armchair:
    'armchair; 599-1799; ; upholstery; natural; Armchair|كرسي بذراعين, Wing Chair|كرسي بظهر عالٍ, Reading Chair|كرسي للقراءة',
  chair:
    'chair; 149-599; ; wood; wood; Dining Chair|كرسي طعام, Accent Chair|كرسي جانبي, Desk Chair|كرسي مكتب',
  table:
    'table, sidetable; 249-1499; ; wood; wood; Dining Table|طاولة طعام, Side Table|طاولة جانبية, Console Table|طاولة كونسول, Coffee Table|طاولة قهوة',
  bed: 'bed; 899-2999; bed; upholstery; natural; Upholstered Bed|سرير منجد, Storage Bed|سرير بصندوق تخزين, Platform Bed|سرير منخفض',
  wardrobe:
    'wardrobe, file-cabinet; 699-2499; ; wood; wood; Two-Door Wardrobe|خزانة ملابس ببابين, Storage Cabinet|خزانة تخزين, Linen Cupboard|خزانة للمفارش',
  shelf:
    'shelf; 199-899; ; wood; wood; Bookcase|مكتبة, Open Shelf Unit|وحدة رفوف مفتوحة, Display Shelf|رف للعرض',
  basket:
    'basket; 39-149; ; wicker; natural; Storage Basket|سلة تخزين, Laundry Basket|سلة غسيل, Picnic Basket|سلة نزهات',
  cushion:
    'cushion; 29-129; ; upholstery; natural; Cushion|وسادة, Filled Cushion|وسادة محشوة, Floor Cushion|وسادة أرضية',
  rug: 'rug; 149-899; rug; woven; natural; Area Rug|سجادة, Washable Rug|سجادة قابلة للغسل, Hallway Runner|سجادة ممر',
  curtain:
    'curtain; 99-349; ; cloth; natural; Curtain Pair|زوج ستائر, Blackout Curtain Pair|زوج ستائر معتمة, Sheer Curtain Pair|زوج ستائر شفافة',
  bedding:
    'blanket; 99-449; bed; cloth; natural; Duvet Cover Set|طقم غطاء لحاف, Bed Sheet Set|طقم ملاءات, Quilt Set|طقم لحاف, Soft Throw|بطانية ناعمة',
  towel:
    'towel, blanket; 25-149; ; towelling; natural; Bath Towel|منشفة حمّام, Towel Set|طقم مناشف, Hand Towel|منشفة يد, Guest Towel Set|طقم مناشف للضيوف',
  lamp: 'lamp, floorlamp, pendant; 79-599; ; metal; natural; Table Lamp|مصباح طاولة, Floor Lamp|مصباح أرضي, Pendant Light|مصباح معلق',
  vase: 'vase, amphora; 39-249; ; ceramic; natural; Vase|مزهرية, Tall Vase|مزهرية طويلة, Decorative Vase|مزهرية للزينة',
  picture:
    'framed.sunset, framed.sunrise-over-mountains, framed.mount-fuji, framed.bridge-at-night, framed.cityscape-at-dusk, framed.national-park, framed.desert, framed.beach-with-umbrella; 59-299; poster; printed; frames; Golden Sunset Picture|لوحة الغروب الذهبي, Mountain Morning Picture|لوحة صباح الجبال, Snowy Peak Picture|لوحة القمة الثلجية, Bridge at Night Picture|لوحة الجسر ليلًا, City at Dusk Picture|لوحة المدينة عند الغسق, Forest Lake Picture|لوحة بحيرة الغابة, Desert Dunes Picture|لوحة كثبان الصحراء, Quiet Beach Picture|لوحة الشاطئ الهادئ',
  mirror:
    'mirror; 149-599; ; metal; metal; Wall Mirror|مرآة جدارية, Scalloped Mirror|مرآة بحافة متموجة, Entrance Mirror|مرآة للمدخل',
  clock:
    'mantelpiece-clock, alarm-clock, wallclock; 49-249; ; metal; natural; Mantel Clock|ساعة رف, Bedside Clock|ساعة منبه, Wall Clock|ساعة حائط',
  plant:
    'potted-plant, cactus, bouquet, sunflower, tulip, rose, palm-tree, hyacinth; 29-199; ; potted; own; Potted Ficus|نبتة فيكس في أصيص, Green Cactus|صبار أخضر, Flower Bouquet|باقة زهور, Sunflower Stem|غصن دوار الشمس, Tulip Stem|غصن توليب, Rose Stem|غصن ورد, Palm Tree|شجرة نخيل, Hyacinth Stem|غصن ياقوتية',
  candle:
    'candle; 29-149; ; scent; natural; Scented Candle|شمعة معطرة, Three-Wick Candle|شمعة بثلاث فتائل, Candle in a Jar|شمعة في وعاء',
  diffuser:
    'diffuser; 49-229; volume; scent; glass; Reed Diffuser|فواحة بأعواد, Home Fragrance|معطر للمنزل, Room Diffuser|فواحة للغرفة',
  oil: 'perfume; 25-119; volume; scent; glass; Fragrance Oil|زيت عطري, Perfumed Blend|خلطة عطرية, Essential Oil|زيت أساسي',
  pot: 'pot; 89-449; ; cookware; calm; Casserole|قدر, Stock Pot|قدر كبير, Sauce Pot|قدر صلصة',
  pan: 'pan; 69-299; ; cookware; calm; Frying Pan|مقلاة, Sauté Pan|مقلاة عميقة, Non-Stick Pan|مقلاة مانعة للالتصاق',
  plates:
    'plates; 49-299; ; ceramic; natural; Dinner Set, 12 Pieces|طقم عشاء، 12 قطعة, Plate Set, 4 Pieces|طقم أطباق، 4 قطع, Serving Plates|أطباق تقديم',
  bowls:
    'bowls; 25-149; ; ceramic; natural; Serving Bowl|وعاء تقديم, Salad Bowl|وعاء سلطة, Soup Bowl|وعاء شوربة',
  mug: 'mug; 15-69; ; ceramic; bright; Mug|كوب, Large Mug|كوب كبير, Coffee Mug|كوب قهوة',
  teapot: 'teapot; 69-249; ; ceramic; natural; Teapot|إبريق شاي, Tea Set|طقم شاي, Karak Teapot|إبريق شاي كرك',
  glass:
    'tumblers; 29-149; ; crystal; glass; Tumbler Set, 4 Pieces|طقم أكواب، 4 قطع, Water Glass Pair|زوج أكواب ماء, Juice Glass Set, 6 Pieces|طقم أكواب عصير، 6 قطع',
  cleaning:
    'broom, bucket, sponge; 15-89; ; household; bright; Soft Broom|مكنسة ناعمة, Cleaning Bucket|دلو تنظيف, Kitchen Sponges|إسفنج للمطبخ',
  bottle:
    'bottle; 29-129; ; flask; bright; Water Bottle|زجاجة ماء, Insulated Bottle|زجاجة حافظة للحرارة, Leak-Proof Bottle|زجاجة مانعة للتسرب',

  // Children
  babybottle:
    'baby-bottle; 29-119; ; baby; soft; Feeding Bottle|رضّاعة, Anti-Colic Bottle|رضّاعة مضادة للمغص, Bottle Pair|زوج رضّاعات',
  bib: 'bib; 15-59; ; jersey; soft; Feeding Bib|مريلة طعام, Wipe-Clean Bib|مريلة سهلة التنظيف, Bandana Bib|مريلة',
  cot: 'cot; 599-1499; ; wood; soft; Baby Cot|سرير أطفال, Convertible Cot|سرير أطفال قابل للتحويل',
  stroller:
    'stroller; 699-2499; ; buggy; calm; Pushchair|عربة أطفال, Travel Stroller|عربة أطفال للسفر, All-Terrain Stroller|عربة أطفال لكل الطرق',
  babyblanket:
    'blanket; 49-149; ; jersey; soft; Baby Blanket|بطانية أطفال, Swaddle Set|طقم لفافات, Knitted Blanket|بطانية محبوكة',
  teddy:
    'teddy-bear; 39-179; ; plush; soft; Teddy Bear|دبدوب, Cuddly Bear|دبدوب للعناق, Sleepy Bear|دبدوب النوم',
  softtoy:
    'unicorn, elephant, rabbit, penguin, sauropod, whale, octopus, duck; 29-149; ; plush; soft; Cuddly Unicorn|يونيكورن للعناق, Baby Elephant|فيل صغير, Sleepy Rabbit|أرنب النوم, Little Penguin|بطريق صغير, Friendly Dinosaur|ديناصور لطيف, Happy Whale|حوت سعيد, Curious Octopus|أخطبوط فضولي, Quacking Duck|بطة مرحة',
  doll: 'nesting-dolls; 39-159; ; playwood; bright; Nesting Dolls|دمى متداخلة, Doll Set|طقم دمى',
  blocks: 'blocks; 39-199; ; playwood; bright; Building Blocks|مكعبات بناء, Shape Blocks|مكعبات الأشكال',
  puzzle:
    'puzzle-piece, game-die; 25-129; ; playwood; bright; Puzzle, 48 Pieces|أحجية، 48 قطعة, Family Board Game|لعبة لوحية للعائلة',
  car: 'automobile, racing-car, locomotive; 29-199; ; playwood; bright; Family Car|سيارة عائلية, Racing Car|سيارة سباق, Steam Train|قطار بخاري',
  robot: 'robot, rocket; 59-249; ; battery; bright; Talking Robot|روبوت ناطق, Space Rocket|صاروخ فضائي',
  outdoor:
    'kite, soccer-ball, basketball; 25-119; ; outdoor; bright; Flying Kite|طائرة ورقية, Football|كرة قدم, Basketball|كرة سلة',
  ride: 'kick-scooter, bicycle, skateboard; 149-699; ; alloy; bright; Kick Scooter|سكوتر, Bicycle|دراجة هوائية, Skateboard|لوح تزلج',
  bathtoy: 'duck, bathtub; 25-199; ; baby; soft; Bath Duck|بطة للاستحمام, Baby Bathtub|حوض استحمام للأطفال',

  // School and sport
  pencils:
    'pencil, crayon; 9-49; ; stationery; bright; Colouring Pencils|أقلام تلوين, Wax Crayons|أقلام شمعية',
  notebook:
    'notebook; 12-59; ; paper; bright; Lined Notebook|دفتر مسطر, Hardcover Notebook|دفتر بغلاف صلب, Daily Planner|مفكرة يومية',
  lunchbox:
    'lunchbox; 35-119; ; flask; bright; Lunch Box|علبة طعام, Insulated Lunch Box|علبة طعام حافظة للحرارة, Bento Lunch Box|علبة طعام مقسمة',
  art: 'artist-palette, scissors; 19-99; ; stationery; own; Paint Set|طقم ألوان, Safety Scissors|مقص آمن',
  football:
    'soccer-ball; 49-199; ; outdoor; calm; Match Football|كرة قدم للمباريات, Training Football|كرة قدم للتدريب',
  racket:
    'tennis, badminton, ping-pong; 59-399; ; alloy; bright; Tennis Racket|مضرب تنس, Badminton Racket|مضرب ريشة, Table Tennis Bat|مضرب تنس طاولة',
  tent: 'tent; 199-799; ; canvas; calm; Two-Person Tent|خيمة لشخصين, Family Tent|خيمة عائلية',
  goggles:
    'goggles; 39-149; ; lens; bright; Swimming Goggles|نظارات سباحة, Anti-Fog Goggles|نظارات سباحة مضادة للضباب',
};

export const kinds: ReadonlyMap<string, Kind> = new Map(
  Object.entries(lines).map(([code, line]): [string, Kind] => {
    const [pictures, prices, sizes, make, palette, models] = line.split('; ');
    const [low, high] = prices.split('-').map(Number);
    return [
      code,
      {
        code,
        pictures: pictures.split(', '),
        prices: [low, high],
        sizes,
        make,
        palette,
        // A comma inside a name stands before a number.
        models: models.split(/, (?!\d)/).map(textOf),
      },
    ];
  }),
);
