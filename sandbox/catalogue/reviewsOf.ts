import type { Language } from '../storefront';
import { daysAgo } from '../time';
import type { Product } from './Product';
import { type Random, random } from './random';
import { reviewTexts } from './reviewTexts';

const mostShown = 7;

/** Everybody's stars, which add up to the rating: most take off one or two, a few are very cross. */
function starsOf({ reviews, rating }: Product, chance: Random): number[] {
  let missing = Math.round((5 - rating) * reviews);
  const stars = Array.from({ length: reviews }, (_, place) => {
    const share = Math.ceil(missing / (reviews - place));
    const lost = Math.min(missing, Math.max(share, chance.pick([1, 1, 1, 1, 1, 2, 2, 3, 4])));
    missing -= lost;
    return 5 - lost;
  });
  return chance.shuffled(stars);
}

/** The ratings of a product: how many shoppers gave one to five stars, and each of them. */
export function reviewsOf(product: Product, language: Language) {
  const chance = random(product.code);
  const given = starsOf(product, chance);
  const count = (stars: number) => given.filter((other) => other === stars).length;
  const unused = chance.shuffled(reviewTexts(product.kind));
  // The newest have written something; the others only gave stars.
  const silent: number[] = [];
  const written: typeof unused = [];
  for (const stars of given) {
    const place = unused.findIndex((text) => text.stars === stars);
    if (place < 0 || written.length === mostShown) silent.push(stars);
    else written.push(...unused.splice(place, 1));
  }
  const nothing = { en: '', ar: '' };
  const unwritten = silent.map((stars) => ({
    stars,
    name: { en: 'Shopper', ar: 'متسوق' },
    headline: nothing,
    comment: nothing,
  }));
  return {
    reviewSummary: {
      oneStartRatingCount: count(1),
      twoStartRatingCount: count(2),
      threeStartRatingCount: count(3),
      fourStartRatingCount: count(4),
      fiveStartRatingCount: count(5),
      totalReview: product.reviews,
    },
    reviews: [...written, ...unwritten].map(({ stars, name, headline, comment }, index) => ({
      id: `${product.code}-${index + 1}`,
      rating: stars,
      date: daysAgo(index * 11 + 3).toISOString(),
      headline: headline[language],
      comment: comment[language],
      alias: name[language],
      principal: { name: name[language], uid: `${name.en.toLowerCase().replace(' ', '.')}@example.com` },
      reviewUsefulCount: index * 2,
      reviewNonUsefulCount: index % 2,
    })),
  };
}
