import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { StarRating, spokenStars } from '#/components/product/StarRating';
import { I18nService } from '#/i18n/I18nService';
import type { ReviewSummary } from '#/models/ReviewSummary';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

const { colors } = theme;
const { t } = I18nService;
const { testProps } = AutomationUtils;
const digitWidth = 9;

interface Props {
  reviewSummary: ReviewSummary;
  averageRating: number;
  ratingCount: number;
  reviewCount: number;
}

/** The average, and how many gave each number of stars. */
export function ProductRatingsSummary({
  reviewSummary: summary,
  averageRating,
  ratingCount,
  reviewCount,
}: Props) {
  const rows = [
    [5, summary.fiveStartRatingCount],
    [4, summary.fourStartRatingCount],
    [3, summary.threeStartRatingCount],
    [2, summary.twoStartRatingCount],
    [1, summary.oneStartRatingCount],
  ] as const;
  const minWidth = digitWidth * String(summary.maxRatingCount).length;
  return (
    <View style={reviewCount < 1 && styles.closed}>
      <View style={styles.panel}>
        <View accessible style={styles.average}>
          <Text type="small" isMuted>
            {t('discovery:averageRating')}
          </Text>
          <Text
            type="large"
            textType="bold"
            maxFontSizeMultiplier={1}
            style={styles.figure}
            {...testProps('ttlAverageRating')}
          >
            {averageRating.toFixed(1)}
          </Text>
          <Text type="small" isMuted>
            {t('discovery:outOf5Stars')}
          </Text>
        </View>
        <View>
          {rows.map(([stars, count]) => (
            <View
              key={stars}
              accessible
              accessibilityLabel={`${spokenStars(stars)}, ${count}`}
              style={styles.row}
            >
              <View {...testProps(`IRating${stars}`)}>
                <StarRating maxStars={stars} rating={count > 0 ? stars : 0} size={14} />
              </View>
              <View style={[styles.bar, count > 0 && styles.given]} />
              <View style={[styles.count, { minWidth }]}>
                <Text type="small" {...testProps(`txtRatingCount${stars}`)}>
                  {count}
                </Text>
              </View>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.strip}>
        <Icon name="circular-warning" size={16} color={colors.gray} />
        <Text type="smaller" isMuted style={styles.basis}>
          {t('discovery:customerReviewsAndRatings', { ratings: ratingCount, reviews: reviewCount })}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  closed: { paddingBottom: 16, borderBottomWidth: 1, borderColor: colors.lightGray },
  panel: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, backgroundColor: colors.snow },
  average: { flex: 1, alignItems: 'flex-start' },
  figure: { fontSize: 40, lineHeight: 52 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  bar: { width: 40, height: 2, backgroundColor: colors.lightGray },
  given: { backgroundColor: colors.starRatingActive },
  count: { alignItems: 'flex-end' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.lightGray,
  },
  basis: { flex: 1 },
});
