import { useDispatch } from 'react-redux';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { GALabel } from '#/events/GALabel';
import { ProductActions } from '#/features/product/ProductActions';
import { useImpression } from '../tracking/useImpression';
import type { SectionProps } from '../useProductPage';
import { EmptyProductReviews } from './EmptyProductReviews';
import { ProductReviews } from './ProductReviews';

export function ReviewsSection({ page: { product, links, experiments } }: SectionProps) {
  const dispatch = useDispatch();
  useImpression(GALabel.reviews);
  const write = useStableCallback(() => links.writeReview(experiments.beTheFirstOneToReview));
  const vote = useStableCallback((id: string, isUseful: boolean) => {
    dispatch(
      isUseful
        ? ProductActions.didFindProductReviewUseful(id)
        : ProductActions.didNotFindProductReviewUseful(id),
    );
  });
  return product.reviews.length === 0 ? (
    <EmptyProductReviews onWriteAReviewPress={write} />
  ) : (
    <ProductReviews
      reviews={product.reviews}
      reviewSummary={product.reviewSummary}
      averageRating={product.averageRating}
      onWriteAReviewPress={write}
      onVote={vote}
    />
  );
}
