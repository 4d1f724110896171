import { StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Text } from '#/components/atoms/Text';
import { displayPrice } from '#/i18n/displayPrice';
import { useCurrency } from '#/i18n/useCurrency';
import { useTranslation } from '#/i18n/useTranslation';
import type { GiftCardEntry } from '#/models/GiftCardEntry';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

const { testProps } = AutomationUtils;
const { lightGray } = theme.colors;

interface Props {
  entry: GiftCardEntry;
  onEdit(entry: GiftCardEntry): void;
  onDelete(entry: GiftCardEntry): void;
}

export function GiftCardRowView({ entry, onEdit, onDelete }: Props) {
  const { t } = useTranslation('giftCard');
  const currency = useCurrency();
  return (
    <View style={styles.box} {...testProps('viewOuterBorder')} accessible={false}>
      <View style={styles.words}>
        <Text type="regular" textType="bold" {...testProps('txtGiftCardHolderName')}>
          {entry.recipientName}
        </Text>
        <Text isMuted {...testProps('txtGiftCardHolderEmailID')}>
          {t('to', { userEmailID: entry.recipientEmail })}
        </Text>
        <Text isMuted {...testProps('txtAmount')}>
          {t('amount')}
          <Text textType="bold" {...testProps('txtAmountValue')}>
            {displayPrice(currency, entry.basePrice.value)}
          </Text>
        </Text>
      </View>
      <View style={styles.links}>
        <View style={styles.half}>
          <AccountButton
            type="link"
            title={t('common:edit')}
            containerStyle={styles.link}
            onPress={() => onEdit(entry)}
            testIdButton="btnEditGiftCard"
          />
        </View>
        <View style={styles.between} />
        <View style={styles.half}>
          <AccountButton
            type="link"
            title={t('common:delete')}
            containerStyle={styles.link}
            onPress={() => onDelete(entry)}
            testIdButton="btnDeleteGiftCard"
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: lightGray, borderRadius: 4 },
  words: { gap: 6, padding: 16 },
  links: { flexDirection: 'row', borderTopWidth: 1, borderColor: lightGray },
  half: { flex: 1 },
  link: { minHeight: 44, justifyContent: 'center' },
  between: { width: 1, backgroundColor: lightGray },
});
