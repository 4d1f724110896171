import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { useTranslation } from '#/i18n/useTranslation';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { addressed } from '../addressed';
import { confirmationLook as look } from '../confirmationLook';
import { GreenTick } from '../GreenTick';
import { RatingChip } from './RatingChip';
import type { Rating } from './useRating';

const scores = Array.from({ length: 11 }, (_, score) => score);

/** The question, and the scale from 0 to 10. */
export function Scores({ rating, name }: { rating: Rating; name: string }) {
  const { t } = useTranslation('checkOut');
  return (
    <View style={styles.block}>
      <View style={styles.question} collapsable={false} accessibilityLiveRegion="polite">
        {rating.isScoreTaken ? (
          <GreenTick size={40} />
        ) : (
          <Text isMuted style={look.centered}>
            {addressed.opening('npsPleaseHelpUs_ToServeUsBetter', name)}
          </Text>
        )}
        <Text type="regular" textType="bold" style={look.centered}>
          {rating.isScoreTaken ? addressed.opening('npsThankYouForRating', name) : t('npsHowSatisfied')}
        </Text>
      </View>
      <View style={styles.scores} role="radiogroup">
        {scores.map((score) => (
          <RatingChip
            key={score}
            title={String(score)}
            isChosen={score === rating.score}
            onPress={() => rating.getRating(score)}
            style={styles.score}
            testId={`btnNpsRating_${score}`}
          />
        ))}
      </View>
      <View style={styles.ends}>
        <View style={styles.end}>
          <Image source={Images.sadEmoji} style={styles.face} />
          <Text type="smaller" style={styles.low}>
            {t('npsNotLikely')}
          </Text>
        </View>
        <View style={styles.end}>
          <Text type="smaller" style={styles.high}>
            {t('npsExtremelyLikely')}
          </Text>
          <Image source={Images.happyEmoji} style={styles.face} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: 12, borderRadius: 8, backgroundColor: theme.colors.snow },
  // As high for the thanks as for the question, so the scale stays under the finger.
  question: { minHeight: 72, alignItems: 'center', justifyContent: 'center', gap: 4 },
  scores: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  score: { width: 44, paddingHorizontal: 0 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  face: { width: 18, height: 18 },
  low: { color: theme.colors.errorRed, flexShrink: 1 },
  high: { color: theme.colors.jade, flexShrink: 1 },
});
