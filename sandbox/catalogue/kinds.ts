import { type Text, textOf } from '../data/countries';

/** One kind of goods: what it costs and what it is called. */
export interface Kind {
  readonly code: string;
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

/** "prices; sizes; make; palette; English|Arabic, …" */
const lines: Readonly<Record<string, string>> = {
  // Clothes
  dress:
    '89-349; clothes; cloth; bright; Midi Dress|فستان متوسط الطول, Maxi Dress|فستان طويل, Wrap Dress|فستان ملفوف, Tiered Dress|فستان بطبقات, Strappy Dress|فستان بحمالات, A-Line Dress|فستان بقصة واسعة, Shirt Dress|فستان بقصة قميص, Puff-Sleeve Dress|فستان بأكمام منفوخة',
  abaya:
    '199-649; clothes; flowing; modest; Open Abaya|عباية مفتوحة, Embroidered Abaya|عباية مطرزة, Everyday Abaya|عباية يومية, Kimono Abaya|عباية كيمونو, Belted Abaya|عباية بحزام',
  skirt:
    '69-229; clothes; cloth; bright; Pencil Skirt|تنورة ضيقة, Pleated Skirt|تنورة بثنيات, A-Line Skirt|تنورة بقصة واسعة, Maxi Skirt|تنورة طويلة, Wrap Skirt|تنورة ملفوفة',
  blouse:
    '49-179; clothes; cloth; bright; V-Neck Blouse|بلوزة بياقة مثلثة, Peplum Blouse|بلوزة بيبلوم, Puff-Sleeve Blouse|بلوزة بأكمام منفوخة, Sleeveless Top|بلوزة بلا أكمام',
  shirt:
    '79-229; clothes; shirting; calm; Slim-Fit Shirt|قميص بقصة ضيقة, Short-Sleeve Shirt|قميص بأكمام قصيرة, Two-Pocket Shirt|قميص بجيبين, Grandad Shirt|قميص بياقة صينية',
  tshirt:
    '29-119; clothes; jersey; bright; Crew-Neck T-Shirt|تيشيرت بياقة دائرية, V-Neck T-Shirt|تيشيرت بياقة مثلثة, Oversized T-Shirt|تيشيرت واسع, Long-Sleeve T-Shirt|تيشيرت بأكمام طويلة',
  polo: '69-189; clothes; jersey; calm; Polo Shirt|قميص بولو, Long-Sleeve Polo Shirt|قميص بولو بأكمام طويلة, Tipped Polo Shirt|قميص بولو بحواف ملونة',
  sweater:
    '89-279; clothes; knit; calm; Crew-Neck Jumper|كنزة بياقة دائرية, Roll-Neck Jumper|كنزة بياقة عالية, Cardigan|كارديغان',
  hoodie: '79-249; clothes; jersey; calm; Pullover Hoodie|هودي, Zip Hoodie|هودي بسحاب',
  jacket:
    '179-599; clothes; outer; calm; Bomber Jacket|جاكيت بومبر, Belted Coat|معطف بحزام, Utility Jacket|جاكيت عملي',
  blazer:
    '199-549; clothes; outer; calm; Single-Breasted Blazer|بليزر بصف أزرار واحد, Double-Breasted Blazer|بليزر بصفّي أزرار',
  jeans:
    '99-299; clothes; denim; denim; Straight Jeans|جينز مستقيم, Wide-Leg Jeans|جينز واسع, Slim Jeans|جينز ضيق, Turn-Up Jeans|جينز بأطراف مطوية',
  trousers:
    '89-259; clothes; twill; calm; Chino Trousers|بنطلون تشينو, Cargo Trousers|بنطلون كارغو, Drawstring Trousers|بنطلون برباط خصر',
  shorts:
    '49-149; clothes; twill; bright; Drawstring Shorts|شورت برباط خصر, Chino Shorts|شورت تشينو, Cargo Shorts|شورت كارغو',
  robe: '99-249; clothes; flowing; soft; Dressing Gown|روب منزلي, Kimono Robe|روب كيمونو',
  pyjamas: '89-199; clothes; jersey; soft; Pyjama Set|طقم بيجاما, Button-Through Nightshirt|قميص نوم بأزرار',
  swimsuit: '89-229; clothes; swim; bright; Swimsuit|لباس سباحة, Belted Swimsuit|لباس سباحة بحزام',
  vest: '59-149; clothes; sport; bright; Running Vest|قميص جري بدون أكمام, Training Top|قميص تدريب',
  bodysuit:
    '25-89; clothes; jersey; soft; Short-Sleeve Bodysuit|بودي بأكمام قصيرة, Wrap Bodysuit|بودي ملفوف, Sleeveless Bodysuit|بودي بلا أكمام',
  sleepsuit:
    '39-119; clothes; jersey; soft; Footed Sleepsuit|بدلة نوم تغطي القدمين, Snap-Front Romper|رومبر بأزرار كبس',
  socks:
    '19-59; ; jersey; bright; Ankle Socks, 3 Pairs|جوارب قصيرة، 3 أزواج, Crew Socks, 5 Pairs|جوارب متوسطة، 5 أزواج, Sports Socks, 3 Pairs|جوارب رياضية، 3 أزواج',

  // Shoes
  heels: '129-399; shoes; leather; bright; Court Shoes|حذاء بكعب كلاسيكي, Stiletto Heels|حذاء بكعب رفيع',
  sandals: '89-299; shoes; leather; calm; Block-Heel Sandals|صندل بكعب عريض, Slip-On Sandals|صندل سهل اللبس',
  boots: '179-499; shoes; leather; calm; Knee Boots|بوت طويل, Chelsea Boots|بوت تشيلسي',
  flats: '79-249; shoes; leather; bright; Ballerinas|حذاء باليرينا, Pointed Flats|حذاء مسطح مدبب',
  ballet: '59-149; shoes; leather; soft; Ballet Pumps|حذاء باليه, Mary Janes|حذاء بحزام وإبزيم',
  formal:
    '149-449; shoes; leather; leather; Derby Shoes|حذاء ديربي, Monk Shoes|حذاء بإبزيم, Loafers|حذاء لوفر',
  trainers:
    '89-349; shoes; sport; calm; Lace-Up Trainers|حذاء رياضي برباط, Running Shoes|حذاء للجري, High-Top Trainers|حذاء رياضي برقبة عالية, Slip-On Trainers|حذاء رياضي سهل اللبس',
  hikingboots: '199-499; shoes; leather; leather; Hiking Boots|حذاء للمشي الطويل, Desert Boots|بوت صحراوي',
  slippers: '25-89; shoes; rubber; bright; Flip-Flops|شبشب, Pool Slippers|شبشب للمسبح',

  // Bags and accessories
  handbag:
    '119-449; ; leather; leather; Tote Bag|حقيبة توت, Structured Handbag|حقيبة يد, Shoulder Bag|حقيبة كتف, Satchel Bag|حقيبة ساتشل',
  purse: '49-149; ; leather; bright; Clasp Purse|محفظة بمشبك, Round Bag|حقيبة دائرية',
  clutch: '69-229; ; leather; soft; Envelope Clutch|كلاتش بشكل ظرف, Quilted Pouch|حقيبة صغيرة مبطنة',
  backpack:
    '69-279; ; canvas; bright; Everyday Backpack|حقيبة ظهر يومية, Two-Pocket Backpack|حقيبة ظهر بجيبين, Laptop Backpack|حقيبة ظهر للحاسوب, Drawstring Backpack|حقيبة ظهر برباط',
  luggage:
    '199-799; luggage; shell; bright; Hard-Shell Trolley|حقيبة سفر صلبة, Front-Pocket Trolley|حقيبة سفر بجيب أمامي, Wheeled Holdall|حقيبة سفر أسطوانية بعجلات',
  briefcase:
    '199-599; ; leather; leather; Work Briefcase|حقيبة عمل, Slim Briefcase|حقيبة عمل رفيعة, Document Case|حقيبة مستندات',
  wallet: '59-199; ; leather; leather; Bifold Wallet|محفظة قابلة للطي, Card Holder|حافظة بطاقات',
  belt: '49-179; ; leather; leather; Buckle Belt|حزام بإبزيم, Ring Belt|حزام بحلقة',
  tie: '49-159; ; silk; jewel; Classic Tie|ربطة عنق, Slim Tie|ربطة عنق رفيعة, Bow Tie|ربطة فراشة, Pocket Square|منديل جيب',
  scarf:
    '39-159; ; flowing; bright; Square Scarf|وشاح مربع, Fringed Scarf|وشاح بأهداب, Loop Scarf|وشاح دائري',
  hat: '49-159; ; straw; calm; Wide-Brim Hat|قبعة بحافة عريضة, Bucket Hat|قبعة باكيت, Fedora|قبعة فيدورا',
  cap: '29-99; ; canvas; bright; Baseball Cap|قبعة بيسبول, Trucker Cap|قبعة بظهر شبكي, Sun Visor|قبعة بحافة أمامية',
  sunglasses:
    '79-299; ; frame; frame; Round Sunglasses|نظارة شمسية دائرية, Cat-Eye Sunglasses|نظارة شمسية بشكل عين القطة, Square Sunglasses|نظارة شمسية مربعة, Pilot Sunglasses|نظارة شمسية بتصميم الطيارين',
  watch:
    '149-599; ; strap; leather; Analogue Watch|ساعة يد, Square Watch|ساعة يد مربعة, Digital Watch|ساعة رقمية, Chronograph Watch|ساعة كرونوغراف',
  necklace: '39-199; ; plated; jewel; Pendant Necklace|قلادة بحجر, Statement Necklace|قلادة لافتة',
  earrings: '29-149; ; plated; jewel; Drop Earrings|أقراط متدلية, Hoop Earrings|أقراط دائرية',
  bracelet: '29-159; ; plated; jewel; Charm Bracelet|سوار بتعليقات, Bead Bracelet|سوار بخرز',
  ring: '29-179; ; plated; jewel; Solitaire Ring|خاتم بحجر واحد, Three-Stone Ring|خاتم بثلاثة أحجار',
  umbrella:
    '39-129; ; canvas; bright; Folding Umbrella|مظلة قابلة للطي, Windproof Umbrella|مظلة مقاومة للرياح',

  // Beauty
  lipstick:
    '29-129; ; finish; lips; Lipstick|أحمر شفاه, Liquid Lip Colour|أحمر شفاه سائل, Lip Pencil|قلم تحديد الشفاه',
  palette: '59-199; ; finish; powder; Eyeshadow Palette|باليت ظلال عيون, Blush Compact|أحمر خدود',
  mascara: '35-119; ; lashes; frame; Volume Mascara|ماسكارا لرموش كثيفة, Eyeliner|محدد عيون',
  nailpolish:
    '15-59; ; finish; nails; Nail Colour|طلاء أظافر, Gel-Effect Nail Colour|طلاء أظافر بتأثير الجل, Quick-Dry Nail Colour|طلاء أظافر سريع الجفاف',
  lotion: '29-129; ; care; soft; Body Lotion|لوشن للجسم, Hand Wash|غسول لليدين, Bath Milk|حليب للاستحمام',
  cream: '35-169; ; care; soft; Hand Cream|كريم لليدين, Day Cream|كريم نهاري, Face Serum|سيروم للوجه',
  soap: '15-59; ; care; soft; Bar Soap|صابون, Soap Trio|طقم ثلاث قطع صابون',
  perfume: '99-449; volume; scent; glass; Eau de Parfum|عطر, Body Mist|معطر للجسم, Eau de Toilette|ماء عطر',
  brushes: '49-179; ; bristle; powder; Make-Up Brush Set|طقم فرش مكياج, Kabuki Brush|فرشاة كابوكي',
  handmirror: '39-149; ; metal; mirror; Vanity Mirror|مرآة للزينة, Hand Mirror|مرآة يد',
  comb: '15-59; ; wood; wood; Paddle Brush|فرشاة شعر عريضة, Wide-Tooth Comb|مشط بأسنان واسعة',

  // Home
  sofa: '1299-3999; ; upholstery; natural; Two-Seater Sofa|أريكة بمقعدين, Three-Seater Sofa|أريكة بثلاثة مقاعد, Corner Sofa|أريكة زاوية, Buttoned Sofa|أريكة بظهر مزرر',
  armchair:
    '599-1799; ; upholstery; natural; Armchair|كرسي بذراعين, Wing Chair|كرسي بظهر عالٍ, Tub Chair|كرسي بظهر دائري',
  chair: '149-599; ; wood; wood; Dining Chair|كرسي طعام, Spindle Chair|كرسي بظهر مضلع, Bar Stool|كرسي مرتفع',
  table:
    '249-1499; ; wood; wood; Dining Table|طاولة طعام, Side Table|طاولة جانبية, Console Table|طاولة كونسول, Coffee Table|طاولة قهوة',
  bed: '899-2999; bed; upholstery; natural; Upholstered Bed|سرير منجد, Storage Bed|سرير بصندوق تخزين, Platform Bed|سرير منخفض',
  wardrobe:
    '699-2499; ; wood; wood; Two-Door Wardrobe|خزانة ملابس ببابين, Chest of Drawers|خزانة أدراج, Sideboard|خزانة جانبية',
  shelf: '199-899; ; wood; wood; Bookcase|مكتبة, Ladder Shelf|رفوف بشكل سلّم',
  basket:
    '39-149; ; wicker; wicker; Storage Basket|سلة تخزين, Laundry Basket|سلة غسيل, Picnic Basket|سلة نزهات',
  cushion:
    '29-129; ; upholstery; natural; Cushion|وسادة, Tasselled Cushion|وسادة بشراشيب, Round Cushion|وسادة دائرية',
  rug: '149-899; rug; woven; natural; Area Rug|سجادة, Round Rug|سجادة دائرية, Hallway Runner|سجادة ممر',
  curtain:
    '99-349; ; linen; natural; Tie-Back Curtain Pair|زوج ستائر بأربطة, Blackout Curtain Pair|زوج ستائر معتمة',
  bedding:
    '99-449; bed; linen; natural; Duvet Cover Set|طقم غطاء لحاف, Bed Sheet Set|طقم ملاءات, Pillowcase Pair|زوج أغطية وسائد, Soft Throw|بطانية ناعمة',
  towel:
    '25-149; ; towelling; natural; Bath Towel|منشفة حمّام, Towel Set|طقم مناشف, Guest Towel Set|طقم مناشف للضيوف',
  lamp: '79-599; ; metal; natural; Table Lamp|مصباح طاولة, Floor Lamp|مصباح أرضي, Pendant Light|مصباح معلق',
  vase: '39-249; ; ceramic; natural; Round Vase|مزهرية كروية, Tall Vase|مزهرية طويلة, Two-Handled Vase|مزهرية بمقبضين',
  picture:
    '59-299; poster; printed; frames; Golden Sunset Picture|لوحة الغروب الذهبي, Mountain Morning Picture|لوحة صباح الجبال, Snowy Peak Picture|لوحة القمة الثلجية, Bridge at Night Picture|لوحة الجسر ليلًا, City at Dusk Picture|لوحة المدينة عند الغسق, Forest Lake Picture|لوحة بحيرة الغابة, Desert Dunes Picture|لوحة كثبان الصحراء, Quiet Beach Picture|لوحة الشاطئ الهادئ',
  mirror:
    '149-599; ; metal; mirror; Round Mirror|مرآة دائرية, Scalloped Mirror|مرآة بحافة متموجة, Arched Mirror|مرآة مقوسة, Standing Mirror|مرآة أرضية',
  clock: '49-249; ; metal; natural; Mantel Clock|ساعة رف, Bedside Clock|ساعة منبه, Wall Clock|ساعة حائط',
  plant:
    '29-199; ; potted; natural; Potted Ficus|نبتة فيكس في أصيص, Green Cactus|صبار أخضر, Snake Plant|نبتة جلد النمر, Potted Tulips|توليب في أصيص, Parlour Palm|نخلة زينة',
  candle:
    '29-149; ; scent; natural; Pillar Candles|شموع أسطوانية, Three-Wick Candle|شمعة بثلاث فتائل, Candle in a Jar|شمعة في وعاء, Taper Candles|شموع طويلة',
  diffuser:
    '49-229; volume; scent; glass; Reed Diffuser|فواحة بأعواد, Room Spray|بخاخ معطر للغرفة, Incense Burner|مبخرة',
  oil: '25-119; volume; scent; glass; Fragrance Oil|زيت عطري, Roll-On Oil|زيت عطري برأس دوار, Attar|دهن عطري',
  pot: '89-449; ; cookware; natural; Casserole|قدر, Stock Pot|قدر كبير, Sauce Pot|قدر صلصة',
  pan: '69-299; ; cookware; natural; Frying Pan|مقلاة, Wok|مقلاة ووك',
  plates:
    '49-299; ; ceramic; natural; Dinner Set, 12 Pieces|طقم عشاء، 12 قطعة, Plate Set, 4 Pieces|طقم أطباق، 4 قطع',
  bowls: '25-149; ; ceramic; natural; Serving Bowl|وعاء تقديم, Bowl Set, 3 Pieces|طقم أوعية، 3 قطع',
  mug: '15-69; ; ceramic; bright; Mug|كوب, Cup and Saucer|فنجان مع صحن',
  teapot: '69-249; ; ceramic; natural; Teapot|إبريق شاي, Dallah Coffee Pot|دلّة قهوة',
  glass: '29-149; ; crystal; glass; Tumbler Pair|زوج أكواب قصيرة, Goblet Pair|زوج كؤوس, Water Jug|إبريق ماء',
  cleaning:
    '15-89; ; household; bright; Soft Broom|مكنسة ناعمة, Cleaning Bucket|دلو تنظيف, Kitchen Sponges|إسفنج للمطبخ',
  bottle:
    '29-129; ; flask; bright; Water Bottle|زجاجة ماء, Insulated Bottle|زجاجة حافظة للحرارة, Straw Cup|كوب بماصة',

  // Children
  babybottle: '29-119; ; baby; soft; Feeding Bottle|رضّاعة, Training Cup|كوب تدريب',
  bib: '15-59; ; jersey; soft; Feeding Bib|مريلة طعام, Bandana Bib|مريلة مثلثة',
  cot: '599-1499; ; wood; wood; Baby Cot|سرير أطفال, Rocking Cradle|مهد هزاز',
  stroller:
    '699-2499; ; buggy; natural; Pram|عربة لحديثي الولادة, Travel Stroller|عربة أطفال للسفر, All-Terrain Stroller|عربة أطفال لكل الطرق',
  babyblanket: '49-149; ; jersey; soft; Baby Blanket|بطانية أطفال, Swaddle Set|طقم لفافات',
  teddy: '39-179; ; plush; plush; Teddy Bear|دبدوب, Bow-Tie Bear|دبدوب بربطة عنق',
  softtoy:
    '29-149; ; plush; own; Cuddly Unicorn|يونيكورن للعناق, Baby Elephant|فيل صغير, Sleepy Rabbit|أرنب النوم, Little Penguin|بطريق صغير, Friendly Dinosaur|ديناصور لطيف, Happy Whale|حوت سعيد, Curious Octopus|أخطبوط فضولي, Quacking Duck|بطة مرحة',
  doll: '39-159; ; toy; bright; Nesting Dolls|دمى متداخلة, Rag Doll|دمية قماشية, Doll House|بيت الدمى',
  blocks: '39-199; ; playwood; soft; Building Blocks|مكعبات بناء, Stacking Rings|حلقات التكديس',
  puzzle: '25-129; ; toy; bright; Puzzle, 48 Pieces|أحجية، 48 قطعة, Family Board Game|لعبة لوحية للعائلة',
  car: '29-199; ; toy; bright; Family Car|سيارة عائلية, Racing Car|سيارة سباق, Steam Train|قطار بخاري',
  robot:
    '59-249; ; battery; bright; Talking Robot|روبوت ناطق, Space Rocket|صاروخ فضائي, Flying Saucer|طبق طائر, Rescue Helicopter|مروحية إنقاذ',
  outdoor: '25-119; ; outdoor; bright; Flying Kite|طائرة ورقية, Football|كرة قدم, Basketball|كرة سلة',
  ride: '149-699; ; alloy; bright; Kick Scooter|سكوتر, Bicycle|دراجة هوائية, Skateboard|لوح تزلج',
  bathtoy: '25-199; ; baby; soft; Bath Duck|بطة للاستحمام, Baby Bathtub|حوض استحمام للأطفال',

  // School and sport
  pencils: '9-49; ; stationery; bright; Colouring Pencils|أقلام تلوين, Wax Crayons|أقلام شمعية',
  notebook:
    '12-59; ; paper; bright; Spiral Notebook|دفتر بسلك, Hardcover Notebook|دفتر بغلاف صلب, Daily Planner|مفكرة يومية',
  lunchbox: '35-119; ; flask; bright; Lunch Box|علبة طعام, Bento Lunch Box|علبة طعام مقسمة',
  art: '19-99; ; stationery; own; Paint Set|طقم ألوان, Safety Scissors|مقص آمن',
  football: '49-199; ; outdoor; bright; Match Football|كرة قدم للمباريات, Training Cones|أقماع تدريب',
  racket:
    '59-399; ; graphite; bright; Tennis Racket|مضرب تنس, Badminton Racket|مضرب ريشة, Table Tennis Bat|مضرب تنس طاولة',
  tent: '199-799; ; canvas; natural; Two-Person Tent|خيمة لشخصين, Dome Tent|خيمة بشكل قبة',
  goggles: '39-149; ; lens; bright; Swimming Goggles|نظارات سباحة, Snorkel Mask|قناع غطس',
};

export const kinds: ReadonlyMap<string, Kind> = new Map(
  Object.entries(lines).map(([code, line]): [string, Kind] => {
    const [prices, sizes, make, palette, models] = line.split('; ');
    const [low, high] = prices.split('-').map(Number);
    return [
      code,
      {
        code,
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
