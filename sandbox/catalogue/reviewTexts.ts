import { textOf } from '../data/countries';
import type { Kind } from './kinds';

/** "stars; name; headline; comment", each in "English|Arabic". */
const anything = [
  '5; Mariam|مريم; Exactly as pictured|مطابق للصورة تمامًا; Lovely quality and it arrived the next day.|جودة رائعة ووصل في اليوم التالي.',
  '5; Noura|نورة; My new favourite|المفضل لدي الآن; I liked it so much that I ordered a second one.|أعجبني كثيرًا فطلبت واحدًا آخر.',
  '5; Omar|عمر; A good present|هدية موفقة; I bought it as a gift and it went down very well.|اشتريته هدية ونال الإعجاب.',
  '5; Priya|بريا; Better than I hoped|أفضل مما توقعت; At this price I expected less. It feels far more expensive than it was.|توقعت أقل من ذلك بهذا السعر. يبدو أغلى بكثير من ثمنه.',
  '5; Khalid|خالد; No complaints|لا ملاحظات; Ordered in the morning, collected in the evening.|طلبته صباحًا واستلمته مساءً.',
  '5; Dana|دانة; Recommended|أنصح به; Two friends have already asked where it is from.|سألتني صديقتان من أين اشتريته.',
  '4; Yousef|يوسف; Good value|قيمة جيدة مقابل السعر; Good for the price, I would buy it again.|مناسب لسعره، وسأشتريه مرة أخرى.',
  '4; Hessa|حصة; Happy with it|راضية عنه; Well made and nicely wrapped. I wish there were more colours.|مصنوع بإتقان ومغلف بعناية. ليته متوفر بألوان أكثر.',
  '4; Leila|ليلى; Worth the wait|يستحق الانتظار; One star off because it came two days late.|أنقصت نجمة لأنه تأخر يومين.',
  '3; Rahul|راهول; Nice, but a little different|جميل ولكنه مختلف قليلًا; The colour is a bit lighter than I expected.|اللون أفتح قليلًا مما توقعت.',
  '3; Salma|سلمى; Wait for the sale|انتظروا التخفيضات; Nothing wrong with it, but not worth the full price.|لا عيب فيه، لكنه لا يستحق سعره الكامل.',
  '2; Faisal|فيصل; Not for me|لم يناسبني; It looks better in the pictures. At least the return was easy.|يبدو أجمل في الصور. على الأقل كان الإرجاع سهلًا.',
  '1; Reem|ريم; Arrived damaged|وصل تالفًا; The box was crushed and I waited a week for my refund.|وصلت العلبة مهشمة وانتظرت أسبوعًا لاسترداد المبلغ.',
];

const clothes = [
  '5; Aisha|عائشة; Perfect fit|المقاس مضبوط; The usual size fits, and the fabric stays cool even at noon.|المقاس المعتاد مناسب، والقماش بارد حتى وقت الظهيرة.',
  '5; Hamad|حمد; Washes well|يتحمل الغسيل; Ten washes on, neither the colour nor the shape has changed.|بعد عشر غسلات لم يتغير اللون ولا الشكل.',
  '4; Farah|فرح; Runs a little large|المقاس كبير قليلًا; Soft and well sewn. Between two sizes, take the smaller.|ناعم وخياطته متقنة. اختاروا الأصغر إن احترتم بين مقاسين.',
  '3; Anjali|أنجلي; Creases quickly|يتجعد بسرعة; A good cut, but it needs ironing every time.|القصة جميلة لكنه يحتاج إلى الكي في كل مرة.',
  '2; Tariq|طارق; Shrank|انكمش; I followed the label and it still came out a size smaller.|اتبعت تعليمات الغسيل ومع ذلك صغر مقاسًا كاملًا.',
];
const shoes = [
  '5; Maha|مها; Comfortable at once|مريح من أول يوم; A whole day out in them and not one blister.|يوم كامل خارج البيت دون أي ألم.',
  '4; Adel|عادل; A little narrow|ضيق قليلًا; Tight for the first week, just right since.|كان ضيقًا في الأسبوع الأول ثم أصبح مناسبًا تمامًا.',
  '3; Sara|سارة; Order a size up|اطلبوا مقاسًا أكبر; They look good, but I had to exchange them.|شكله جميل لكنني اضطررت إلى استبداله.',
  '2; Imran|عمران; The sole wore down|النعل تآكل; Two months of light use and it already shows.|ظهر عليه التآكل بعد شهرين من استخدام خفيف.',
];
const scents = [
  '5; Latifa|لطيفة; Beautiful scent|رائحة جميلة; Warm and not too sweet. Every guest asks about it.|دافئة وغير حلوة أكثر من اللازم. يسألني عنها كل ضيف.',
  '4; Majid|ماجد; Subtle|هادئة; Softer than I expected, which I have come to like.|أخف مما توقعت، وقد أحببت ذلك مع الوقت.',
  '2; Huda|هدى; Fades quickly|لا تدوم; Lovely at first, gone within the hour.|جميلة في البداية ثم تختفي خلال ساعة.',
];
const cosmetics = [
  '5; Shaikha|شيخة; On my third|هذه عبوتي الثالثة; Feels light and does not irritate my sensitive skin.|خفيف ولا يهيج بشرتي الحساسة.',
  '4; Meera|ميرا; Does what it says|يفي بوعده; A very good result, though it runs out quickly.|النتيجة ممتازة لكنه ينفد بسرعة.',
  '2; Rana|رنا; Not in this humidity|لا يناسب الرطوبة; Fine indoors, but sticky as soon as I step outside.|جيد داخل البيت لكنه يصبح لزجًا بمجرد الخروج.',
];
const furnishings = [
  '5; Amal|أمل; Changed the room|غيّر شكل الغرفة; The colour is just as on the screen, and it goes with everything we have.|اللون كما في الشاشة تمامًا ويتناسق مع كل ما لدينا.',
  '4; Sami|سامي; Solid|متين; Well made. Measure first: it is bigger than it looks.|صناعة جيدة. قيسوا المكان أولًا فهو أكبر مما يبدو.',
  '3; Nadia|نادية; Needed airing|احتاج إلى تهوية; It smelled of its packaging for several days.|بقيت فيه رائحة التغليف عدة أيام.',
];
const toys = [
  '5; Umm Zayed|أم زايد; A big hit|نجاح كبير; My son has not let go of it since his birthday.|لم يتركه ابني منذ يوم ميلاده.',
  '4; Joseph|جوزيف; Survives two children|يتحمل طفلين; Dropped daily and still in one piece.|يسقط كل يوم وما زال سليمًا.',
  '3; Lina|لينا; Smaller than I thought|أصغر مما ظننت; Sweet, but my daughter lost interest after a week.|لطيف، لكن ابنتي ملّت منه بعد أسبوع.',
];

function linesAbout({ sizes, make }: Kind): readonly string[] {
  if (sizes === 'clothes') return clothes;
  if (sizes === 'shoes') return shoes;
  if (make === 'scent') return scents;
  if (/^(finish|lashes|care)$/.test(make)) return cosmetics;
  if (/^(upholstery|woven|wicker|linen)$/.test(make)) return furnishings;
  return /^(plush|playwood|toy|battery)$/.test(make) ? toys : [];
}

/** All that shoppers have written which could be about goods of this kind. */
export const reviewTexts = (kind: Kind) =>
  [...linesAbout(kind), ...anything].map((line) => {
    const [stars, ...texts] = line.split('; ');
    const [name, headline, comment] = texts.map(textOf);
    return { stars: Number(stars), name, headline, comment };
  });
