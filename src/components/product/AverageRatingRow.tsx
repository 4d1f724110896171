import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Label } from '../atoms/Label';
import { StarRating, spokenStars } from './StarRating';

export interface AverageRating {
  readonly avgProductRating?: number;
  readonly numberOfReview?: number;
}

interface Props {
  avgRating?: AverageRating;
  testId?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
  isNewPLP?: boolean;
}

const countOf = ({ numberOfReview = 0 }: AverageRating) =>
  numberOfReview > 0 && ConfigHelper.isPLPAvgReviewsEnabled() && numberOfReview;

/** The row in words. */
export function spokenRating(rating: AverageRating = {}) {
  const { avgProductRating = 0 } = rating;
  return avgProductRating >= 1 && [spokenStars(avgProductRating), countOf(rating)].filter(Boolean).join(', ');
}

/** A tile's stars and how many gave them. Nothing below one star. */
export const AverageRatingRow = memo(function AverageRatingRow({
  avgRating = {},
  testId = '',
  contentContainerStyle = styles.row,
  isNewPLP,
}: Props) {
  const { avgProductRating = 0 } = avgRating;
  if (!(avgProductRating >= 1)) return null;
  const count = countOf(avgRating);
  return (
    <View style={contentContainerStyle}>
      <StarRating
        // In halves, as it is drawn: most tiles of a list then keep their stars.
        rating={Math.round(avgProductRating * 2) / 2}
        isDisabled
        containerStyles={styles.stars}
        starStyles={styles.star}
        halfStarIconName={isNewPLP ? Images.halfStar : undefined}
      />
      {count && (
        <Label type="regular" style={styles.count} {...AutomationUtils.testProps(`avgRatingsText${testId}`)}>
          {count}
        </Label>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  stars: { marginEnd: 8 },
  star: { marginEnd: 4 },
  count: { color: theme.colors.gray },
});
