import type { reviewsOf } from './reviewsOf';

type Ratings = ReturnType<typeof reviewsOf>;
type Review = Ratings['reviews'][number];

/** The reviews that shoppers have written since the start, and their votes on any review. */
export class ReviewBook {
  private written: Review[] = [];
  private count = 0;
  private readonly votes: { readonly id: string; readonly isUseful: boolean }[] = [];

  add(productCode: string, review: Pick<Review, 'rating' | 'headline' | 'comment' | 'alias' | 'principal'>) {
    const id = `${productCode}-new${++this.count}`;
    const entry = {
      ...review,
      id,
      date: new Date().toISOString(),
      reviewUsefulCount: 0,
      reviewNonUsefulCount: 0,
    };
    this.written.unshift(entry);
    return entry;
  }

  remove(id: string): void {
    this.written = this.written.filter((review) => review.id !== id);
  }

  vote(id: string, isUseful: boolean): void {
    this.votes.push({ id, isUseful });
  }

  /** The newest first. The stars' summary is only made overnight. */
  reviewsOf(productCode: string, known: readonly Review[]): Review[] {
    const count = (id: string, isUseful: boolean) =>
      this.votes.filter((vote) => vote.id === id && vote.isUseful === isUseful).length;
    return [...this.written.filter(({ id }) => id.startsWith(productCode)), ...known].map((review) => ({
      ...review,
      reviewUsefulCount: review.reviewUsefulCount + count(review.id, true),
      reviewNonUsefulCount: review.reviewNonUsefulCount + count(review.id, false),
    }));
  }
}

export const reviewBook = () => new ReviewBook();
