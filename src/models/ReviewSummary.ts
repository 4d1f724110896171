import { model, number, required } from '#/utils/model';

/** How many reviews gave one to five stars; the backend spells it "Start". */
export class ReviewSummary extends model('ReviewSummary', {
  oneStartRatingCount: required(number('oneStartRatingCount')),
  twoStartRatingCount: required(number('twoStartRatingCount')),
  threeStartRatingCount: required(number('threeStartRatingCount')),
  fourStartRatingCount: required(number('fourStartRatingCount')),
  fiveStartRatingCount: required(number('fiveStartRatingCount')),
  totalReview: required(number('totalReview')),
}) {
  get maxRatingCount(): number {
    return Math.max(
      this.oneStartRatingCount,
      this.twoStartRatingCount,
      this.threeStartRatingCount,
      this.fourStartRatingCount,
      this.fiveStartRatingCount,
    );
  }
}
