import { StyleSheet, View } from 'react-native';
import { BrandLink } from '#/components/atoms/BrandLink';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';

const { colors } = theme;

const tips = ['spellCheck', 'searchCategory', 'productSearchTerms', 'specificItem'] as const;

interface Props {
  searchItem: string;
  onFindStore: () => void;
  onHelp: () => void;
  onContact: () => void;
}

export function NoResultsBlock({ searchItem, onFindStore, onHelp, onContact }: Props) {
  const { t } = useTranslation('discovery');
  return (
    <View style={styles.block}>
      <View style={styles.advice}>
        <Text type="large" textType="bold" numberOfLines={3} accessibilityRole="header">
          {`${t('noMatches')} "${searchItem}"`}
        </Text>
        <View style={styles.tips}>
          <Text type="regular" textType="bold">
            {t('searchingTips')}
          </Text>
          {tips.map((tip) => (
            <View key={tip} style={styles.tip}>
              <Text aria-hidden>{StringUtils.bullet()}</Text>
              <Text style={styles.tipText}>{t(tip)}</Text>
            </View>
          ))}
        </View>
        <Text type="regular" textType="bold">
          {`${t('notAvailable')}\u00A0`}
          <Text
            type="regular"
            textType="bold"
            accessibilityRole="link"
            style={styles.link}
            onPress={onFindStore}
          >
            {t('findStore')}
          </Text>
        </Text>
      </View>
      <Divider />
      <View style={styles.links}>
        <BrandLink title={t('helpCentre')} onPress={onHelp} />
        <BrandLink title={t('contactUs')} onPress={onContact} />
      </View>
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: colors.white },
  advice: { gap: 16, padding: 20 },
  tips: { gap: 6, padding: 16, borderWidth: 1, borderColor: colors.lightGray, borderRadius: 4 },
  tip: { flexDirection: 'row', gap: 8 },
  tipText: { flex: 1 },
  links: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 4 },
  link: { color: colors.primaryColor },
});
