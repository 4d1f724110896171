import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertText } from '#/components/atoms/AlertText';
import { Divider } from '#/components/atoms/Divider';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { TextLink } from '#/components/checkout/TextLink';
import type { GiftCard } from '#/features/cart/models/AppliedGiftCard';
import { displayPrice } from '#/i18n/displayPrice';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { GiftCardForm } from './GiftCardForm';
import type { GiftCards } from './useGiftCards';

const { colors } = theme;

interface Props {
  /** Whether another one may be entered. */
  isVisible: boolean;
  applied?: readonly GiftCard[];
  locale: Locale;
  flow: GiftCards;
}

/** The way to enter a gift card, and those that pay for the order already. */
export function GiftCardApplyView({ isVisible, applied = [], locale, flow }: Props) {
  const { t } = useTranslation('checkOut');
  const { area } = flow;
  const isClosed = area.shows === 'line';
  const amountOf = ({ amount }: GiftCard) =>
    amount ? displayPrice(locale.getCurrencySymbol(), amount.value) : '';
  return (
    <View>
      {isVisible && (
        <>
          <View style={styles.row}>
            <Text style={styles.grows}>
              {t(isClosed && applied.length > 0 ? 'haveAnotherGiftCard' : 'haveGiftCard')}
            </Text>
            {isClosed ? (
              <TextLink
                title={t(PlatformUtils.isIOS() ? 'useGiftCardHere' : 'apply')}
                onPress={flow.open}
                testIdButton="btnUseGiftCard"
              />
            ) : (
              <TextLink title={t('common:cancel')} textType="bold" onPress={flow.close} />
            )}
          </View>
          {area.shows === 'form' && <GiftCardForm isGCC={locale.isRegionGCC} onApply={flow.apply} />}
          {area.shows === 'error' && (
            <View style={styles.row}>
              <Icon name="cancel" size={20} color={colors.tomato} />
              <AlertText
                style={[styles.grows, styles.refusal]}
                {...AutomationUtils.testProps('txtGiftCardError')}
              >
                {area.message}
              </AlertText>
              <TextLink
                title={t('common:retry')}
                textType="bold"
                onPress={flow.retry}
                testIdButton="btnRetryGiftCard"
              />
            </View>
          )}
          <Divider />
        </>
      )}
      {applied.map((card) => (
        <Fragment key={card.id}>
          <View style={styles.row}>
            <Icon name="tick" size={18} color={colors.jade} />
            <View style={[styles.grows, styles.card]}>
              <Text textType="bold">{card.cardNumber}</Text>
              <Text type="smaller" isMuted>
                {`${t('giftCardApplied')}\n${t('appliedGiftCardAmountMessage', { amount: amountOf(card) })}`}
              </Text>
            </View>
            <TextLink
              title={t('common:remove')}
              textType="bold"
              onPress={() => flow.remove(card.id)}
              testIdButton="btnRemoveGiftCard"
            />
          </View>
          <Divider />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10 },
  grows: { flex: 1 },
  card: { paddingVertical: 8 },
  refusal: { color: colors.tomato },
});
