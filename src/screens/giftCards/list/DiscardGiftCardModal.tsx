import { StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Text } from '#/components/atoms/Text';
import { BottomSheet } from '#/components/organisms/BottomSheet';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';

interface Props {
  isVisible: boolean;
  onDelete(): void;
  onKeepIt(): void;
}

export function DiscardGiftCardModal({ isVisible, onDelete, onKeepIt }: Props) {
  const { t } = useTranslation('giftCard');
  return (
    <BottomSheet visible={isVisible} onClose={onKeepIt}>
      <View style={styles.sheet}>
        <Text type="large" textType="bold" style={styles.title} accessibilityRole="header">
          {t('giftCardDeleteTitle')}
        </Text>
        <Text isMuted style={styles.message}>
          {t('giftCardDeletePopup')}
        </Text>
        <AccountButton title={t('giftCardKeepItText')} onPress={onKeepIt} testIdButton="btnKeepIt" />
        <AccountButton
          type="ghost"
          title={t('giftCardDeleteText')}
          onPress={onDelete}
          testIdButton="btnDeleteIt"
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12, paddingHorizontal: theme.layout.screenPadding, paddingVertical: 24 },
  title: { textAlign: 'center' },
  message: { marginBottom: 12, textAlign: 'center' },
});
