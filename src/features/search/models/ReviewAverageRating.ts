/*
 * Stores a product's average rating with the number of reviews.
 */
import { model, number } from '#/utils/model';

export class ReviewAverageRating extends model('ReviewAverageRating', {
  numberOfReview: number('numberOfReview'),
  avgProductRating: number('avgProductRating'),
}) {}
