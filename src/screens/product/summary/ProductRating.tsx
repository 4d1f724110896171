import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { StarRating } from '#/components/product/StarRating';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { InlineLink } from '../parts/InlineLink';

const { testProps } = AutomationUtils;

export interface RatingProps {
  rating: number;
  reviews: number;
  beTheFirstToReview: boolean;
  onProductRatingPress: () => void;
  onBeTheFirstToReviewPress: () => void;
}

/** The stars and how many gave them, or the invitation to be the first. */
export function ProductRating({ rating, reviews, beTheFirstToReview, ...on }: RatingProps) {
  if (reviews <= 0)
    return (
      beTheFirstToReview && (
        <InlineLink testId="lblReviews" onPress={on.onBeTheFirstToReviewPress}>
          {I18nService.t('discovery:beTheFirstToReview')}
        </InlineLink>
      )
    );
  return (
    <Touchable accessibilityRole="button" hitSlop={12} style={styles.row} onPress={on.onProductRatingPress}>
      <View {...testProps('IRating')}>
        <StarRating rating={rating} />
      </View>
      <Text type="small" style={styles.count} {...testProps('lblReviews')}>
        {reviews}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  count: { color: theme.colors.gray },
});
