import type { ImageSourcePropType } from 'react-native';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { StarRating } from '#/components/product/StarRating';
import { I18nService } from '#/i18n/I18nService';
import { isolated } from '#/i18n/isolated';
import type { Review } from '#/models/Review';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

const { t } = I18nService;
const { testProps } = AutomationUtils;

/** One review. What has a comment can be voted on, once. */
export const ReviewEntry = ({ review, onVote }: { review: Review; onVote: (isUseful: boolean) => void }) => (
  <View style={styles.entry}>
    <Text type="regular" textType="medium" {...testProps('productReviewTitle')}>
      {review.headline}
    </Text>
    <View style={styles.stars}>
      <StarRating rating={review.rating} />
    </View>
    <Text type="smaller" style={styles.grey}>
      {t('discovery:reviewSubtitle', { name: isolated(review.principalName), date: review.displayDate })}
    </Text>
    {review.comment !== '' && (
      <>
        <Text type="small">{review.comment}</Text>
        <View style={styles.votes}>
          <Text type="smaller" numberOfLines={2} style={[styles.grey, styles.count]}>
            {t('discovery:reviewVisitors', {
              useful: review.reviewUsefulCount,
              total: review.reviewTotalCount,
            })}
          </Text>
          <Thumb
            testId="btnReviewDislike"
            name={t('discovery:notHelpful')}
            picture={review.didNotFindUseful ? Images.thumbsDownActive : Images.thumbsDown}
            disabled={review.didRespond}
            onPress={() => onVote(false)}
          />
          <Thumb
            testId="btnReviewLike"
            name={t('discovery:helpful')}
            picture={review.didFindUseful ? Images.thumbsUpActive : Images.thumbsUp}
            disabled={review.didRespond}
            onPress={() => onVote(true)}
          />
        </View>
      </>
    )}
  </View>
);

interface ThumbProps {
  testId: string;
  name: string;
  picture: ImageSourcePropType;
  disabled: boolean;
  onPress: () => void;
}

const Thumb = ({ testId, name, picture, ...press }: ThumbProps) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={name}
    style={styles.thumb}
    {...press}
    {...testProps(testId)}
  >
    <Image source={picture} resizeMode="contain" style={styles.picture} />
  </Touchable>
);

const styles = StyleSheet.create({
  entry: { gap: 4, paddingVertical: 12 },
  stars: { alignItems: 'flex-start' },
  grey: { color: theme.colors.gray },
  votes: { flexDirection: 'row', alignItems: 'center' },
  count: { flex: 1 },
  thumb: { padding: 10 },
  picture: { width: 24, height: 24 },
});
