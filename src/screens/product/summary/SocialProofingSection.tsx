import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/atoms/Text';
import { useLastKnown } from '#/components/hooks/useLastKnown';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

function textOf(proofType: string) {
  if (proofType === 'view') return 'discovery:socialProofingView';
  return proofType === 'cart' ? 'discovery:socialProofingCart' : 'discovery:socialProofingPurchased';
}

/** How many others have looked at the product, or bought it, lately. */
export function SocialProofingSection() {
  const proof = useLastKnown(useSelector(RecommendationSelector.getSocialProofingDataDone) ?? undefined);
  if (!proof || !(proof.count >= 1)) return null;
  return (
    <View style={styles.line}>
      <Image source={Images.social} style={styles.icon} />
      <Text type="small" textType="bold" style={styles.text}>
        {I18nService.t(textOf(proof.proofType), { count: proof.count, hours: proof.lookbackMinutes / 60 })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    padding: 8,
    borderRadius: 4,
    backgroundColor: theme.colors.backgroundOrange,
  },
  icon: { width: 20, height: 20 },
  text: { flex: 1, color: theme.colors.orange },
});
