import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Label } from '../atoms/Label';
import { StarRating } from './StarRating';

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

/** A tile's stars and how many gave them. Nothing below one star. */
export const AverageRatingRow = memo(function AverageRatingRow({
  avgRating: { avgProductRating = 0, numberOfReview = 0 } = {},
  testId = '',
  contentContainerStyle = styles.row,
  isNewPLP,
}: Props) {
  if (!(avgProductRating >= 1)) return null;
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
      {numberOfReview > 0 && ConfigHelper.isPLPAvgReviewsEnabled() && (
        <Label type="regular" style={styles.count} {...AutomationUtils.testProps(`avgRatingsText${testId}`)}>
          {numberOfReview}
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
