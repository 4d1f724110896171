import { StyleSheet, View } from 'react-native';
import { Spinner } from '#/components/atoms/Spinner';
import { Text } from '#/components/atoms/Text';
import { TextLink } from '#/components/checkout/TextLink';
import { useIsOpen } from '#/components/hooks/useIsOpen';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { I18nService } from '#/i18n/I18nService';
import { isolated } from '#/i18n/isolated';
import { isolatedRanges } from '#/i18n/isolatedRanges';
import { useTranslation } from '#/i18n/useTranslation';
import type { StoreModel } from '#/models/StoreModel';
import { theme } from '#/theme/theme';
import { displayPhone } from './displayPhone';
import { openDirections } from './openDirections';

const { colors, layout } = theme;

export function StoreCard({ store }: { store: StoreModel }) {
  const { t } = useTranslation('discovery');
  const isOpen = useIsOpen();
  const shownStore = useStableCallback(() => (isOpen() ? store : undefined));
  const directions = useSingleRun(() => openDirections(shownStore));
  const { address, workingHours } = store;
  return (
    <View style={styles.card} collapsable={false} accessibilityLiveRegion="polite">
      <Text type="regular" textType="bold" role="heading">
        {t('myAccount:address')}
      </Text>
      <Text>{address.formattedAddress}</Text>
      {!!address.phone && (
        <Text isMuted>{t('phone', { phone: displayPhone(address.phone, I18nService.isRTL) })}</Text>
      )}
      {!!workingHours && (
        <Text isMuted>{t('timing', { timing: isolated(isolatedRanges(workingHours)) })}</Text>
      )}
      <View style={styles.row}>
        <TextLink title={t('getDirection')} textType="bold" onPress={directions.run} />
        {directions.isBusy && <Spinner size="small" color={colors.primaryColor} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 4,
    paddingHorizontal: layout.screenPadding,
    paddingTop: 16,
    paddingBottom: 8,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.12)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
