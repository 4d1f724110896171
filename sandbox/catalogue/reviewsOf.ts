import type { Text } from '../data/countries';
import type { Language } from '../storefront';
import type { Product } from './Product';
import { random } from './random';

const day = 24 * 60 * 60 * 1000;
const review = (stars: number, name: Text, headline: Text, comment: Text) => ({
  stars,
  name,
  headline,
  comment,
});

const written = [
  review(
    5,
    { en: 'Mariam', ar: 'مريم' },
    { en: 'Exactly as pictured', ar: 'مطابق للصورة تمامًا' },
    { en: 'Lovely quality and it arrived the next day.', ar: 'جودة رائعة ووصل في اليوم التالي.' },
  ),
  review(
    4,
    { en: 'Yousef', ar: 'يوسف' },
    { en: 'Good value', ar: 'قيمة جيدة مقابل السعر' },
    { en: 'Good for the price, I would buy it again.', ar: 'مناسب لسعره، وسأشتريه مرة أخرى.' },
  ),
  review(
    5,
    { en: 'Noura', ar: 'نورة' },
    { en: 'My new favourite', ar: 'المفضل لدي الآن' },
    { en: 'I ordered a second one in another colour.', ar: 'طلبت واحدًا آخر بلون مختلف.' },
  ),
  review(
    3,
    { en: 'Rahul', ar: 'راهول' },
    { en: 'Nice, but a little different', ar: 'جميل ولكنه مختلف قليلًا' },
    { en: 'The colour is a bit lighter than I expected.', ar: 'اللون أفتح قليلًا مما توقعت.' },
  ),
  review(
    4,
    { en: 'Hessa', ar: 'حصة' },
    { en: 'Happy with it', ar: 'راضية عنه' },
    { en: 'Well made and nicely wrapped.', ar: 'مصنوع بإتقان ومغلف بعناية.' },
  ),
  review(
    5,
    { en: 'Omar', ar: 'عمر' },
    { en: 'A good present', ar: 'هدية موفقة' },
    { en: 'I bought it for my sister, who uses it every day.', ar: 'اشتريته لأختي، وهي تستخدمه كل يوم.' },
  ),
  review(
    4,
    { en: 'Leila', ar: 'ليلى' },
    { en: 'Still like new', ar: 'ما زال كالجديد' },
    {
      en: 'Three months on, it looks as it did on the first day.',
      ar: 'بعد ثلاثة أشهر يبدو كما في اليوم الأول.',
    },
  ),
];

/** The ratings of a product: how many shoppers gave one to five stars, and the newest reviews. */
export function reviewsOf({ code, reviews, rating }: Product, language: Language) {
  const near = (stars: number) => Math.max(0, 1.6 - Math.abs(stars - rating)) ** 2;
  const total = [1, 2, 3, 4, 5].reduce((sum, stars) => sum + near(stars), 0);
  const counts = [1, 2, 3, 4].map((stars) => (reviews ? Math.floor((reviews * near(stars)) / total) : 0));
  const [one, two, three, four] = counts;
  return {
    reviewSummary: {
      oneStartRatingCount: one,
      twoStartRatingCount: two,
      threeStartRatingCount: three,
      fourStartRatingCount: four,
      fiveStartRatingCount: reviews - one - two - three - four,
      totalReview: reviews,
    },
    reviews: random(code)
      .shuffled(written)
      .slice(0, reviews)
      .map(({ stars, name, headline, comment }, index) => ({
        id: `${code}-${index + 1}`,
        rating: stars,
        date: new Date(Date.now() - (index * 11 + 3) * day).toISOString(),
        headline: headline[language],
        comment: comment[language],
        alias: name[language],
        principal: { name: name[language], uid: `${name.en.toLowerCase()}@example.com` },
        reviewUsefulCount: index * 2,
        reviewNonUsefulCount: index % 2,
      })),
  };
}
