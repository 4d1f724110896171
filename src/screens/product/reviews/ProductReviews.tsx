import isEqual from 'fast-deep-equal/react';
import { Fragment, memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import type { Review } from '#/models/Review';
import type { ReviewSummary } from '#/models/ReviewSummary';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { SectionHeading } from '../parts/SectionHeading';
import { ProductRatingsSummary } from './ProductRatingsSummary';
import { ReviewEntry } from './ReviewEntry';

const { t } = I18nService;
const { testProps } = AutomationUtils;
const reviewsPerPress = 5;

interface Props {
  reviews: readonly Review[];
  reviewSummary: ReviewSummary;
  averageRating: number;
  onWriteAReviewPress: () => void;
  onVote: (id: string, isUseful: boolean) => void;
}

/** The summary, then the written reviews: one at first, five more at each press. */
export const ProductReviews = memo(function ProductReviews({
  reviews,
  onWriteAReviewPress,
  onVote,
  ...summary
}: Props) {
  const [shownCount, setShownCount] = useState(1);
  const written = reviews.filter(({ comment, headline }) => comment || headline);
  const areAllShown = shownCount >= written.length;
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <SectionHeading testId="txtReviewsHeading">{t('discovery:ProductReviews')}</SectionHeading>
        <Touchable
          accessibilityRole="button"
          hitSlop={12}
          style={styles.write}
          onPress={onWriteAReviewPress}
          {...testProps('btnReviewLinkButton')}
        >
          <Text type="small" style={styles.link} {...testProps('txtReviewLinkButton')}>
            {t('discovery:writeReview')}
          </Text>
        </Touchable>
      </View>
      <ProductRatingsSummary
        {...summary}
        ratingCount={reviews.filter(({ rating }) => rating > 0).length}
        reviewCount={written.length}
      />
      {written.slice(0, shownCount).map((review, place) => (
        <Fragment key={review.id}>
          {place > 0 && <Divider />}
          <ReviewEntry review={review} onVote={(isUseful) => onVote(review.id, isUseful)} />
        </Fragment>
      ))}
      {written.length > 1 && (
        <Button
          type="ghost"
          size="small"
          textType="bold"
          title={t(areAllShown ? 'discovery:hideReviews' : 'discovery:showMoreReviews')}
          icon={areAllShown ? 'chevron-up' : 'chevron-down'}
          iconRight
          containerStyle={styles.toggle}
          onPress={() => setShownCount(areAllShown ? 1 : shownCount + reviewsPerPress)}
          testIdButton="btnToggleReviews"
          testIdTitle="txtToggleReviews"
        />
      )}
    </View>
  );
}, isEqual);

const styles = StyleSheet.create({
  block: { paddingHorizontal: theme.layout.screenPadding, paddingBottom: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  write: { marginTop: 8 },
  link: { color: theme.colors.blue },
  toggle: { minHeight: 44, justifyContent: 'center', gap: 8 },
});
