import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Cart } from '#/features/cart/models/Cart';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { AlertText } from '../atoms/AlertText';
import { buttonCase } from '../atoms/buttonCase';
import { Divider } from '../atoms/Divider';
import { Icon } from '../atoms/Icon';
import { Text } from '../atoms/Text';
import { PromoCodeForm } from './PromoCodeForm';
import { TextLink } from './TextLink';
import { usePromoCodes } from './usePromoCodes';

const { colors } = theme;
const { testProps } = AutomationUtils;

interface Props {
  cart: Cart | undefined;
  /** The codes that are applied. */
  voucherCode: readonly string[] | undefined;
  /** Whether another one may be entered. */
  isVisible: boolean;
  fromPage?: 'basket' | 'payment';
  /** For a screen's own tracking. */
  onUseItHere?: () => void;
}

/** Promo codes: the way to enter one, and those that are applied. The screen shows the spinner for its requests. */
export function PromoCode({ cart, voucherCode, isVisible, fromPage = 'basket', onUseItHere }: Props) {
  const { t } = useTranslation('checkOut');
  const { area, ...codes } = usePromoCodes(cart, fromPage, onUseItHere);
  if (!voucherCode) return null;
  const hasCodes = voucherCode.length > 0;
  const isClosed = area.shows === 'line';
  // A removal that failed is told also where no further code may be entered.
  const hasArea = isVisible || area.shows === 'error';
  const isAndroid = PlatformUtils.isAndroid();
  return (
    <View>
      {hasArea && (
        <View style={styles.line}>
          <Text style={styles.fill} {...testProps('txtGotPromoCode')}>
            {t(isClosed && hasCodes ? 'anotherPromoCode' : 'gotPromoCode')}
          </Text>
          {isClosed ? (
            <TextLink
              title={buttonCase(t('useItHere'))}
              onPress={codes.open}
              testIdButton="btnApply"
              testIdTitle={isAndroid ? 'ttlApply' : 'ttlUseItHere'}
            />
          ) : (
            <TextLink
              title={t('common:cancel')}
              onPress={codes.close}
              testIdButton="btnRemove"
              testIdTitle="ttlRemove"
            />
          )}
        </View>
      )}
      {isVisible && area.shows === 'form' && (
        <PromoCodeForm isSubmitting={codes.isSubmitting} onApply={codes.apply} />
      )}
      {area.shows === 'error' && (
        <View style={styles.error}>
          <Icon name="cancel" size={20} color={colors.tomato} {...testProps('icoCancel')} />
          <AlertText style={[styles.fill, styles.red]} {...testProps('txtErrorMsg')}>
            {area.message}
            {'\u00a0'}
            <Text
              textType="bold"
              role="button"
              style={styles.link}
              onPress={codes.retry}
              {...testProps('txtRetry')}
            >
              {t('common:retryBasket')}
            </Text>
          </AlertText>
        </View>
      )}
      {hasArea && hasCodes && <Divider />}
      {voucherCode.map((code, place) => (
        <Fragment key={code}>
          {place > 0 && <View style={styles.separator} {...testProps('viwSeparator')} />}
          <View style={[styles.line, styles.applied]}>
            <Icon name="tick" size={18} color={colors.jade} {...testProps('icoTick')} />
            <View style={styles.fill}>
              <Text textType="bold" {...testProps('txtCode')}>
                {code}
              </Text>
              <Text type="smaller" isMuted {...testProps('txtAppliedMsg')}>
                {t('promoCodeApplied')}
              </Text>
            </View>
            <TextLink
              title={t('common:remove')}
              onPress={() => codes.remove(code)}
              testIdButton="btnRemove"
              testIdTitle="ttlRemove"
            />
          </View>
        </Fragment>
      ))}
      {hasCodes && <Divider />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  applied: { paddingVertical: 8 },
  fill: { flex: 1 },
  error: { flexDirection: 'row', gap: 8, marginBottom: 12 },
  red: { color: colors.tomato },
  link: { color: colors.primaryColor },
  separator: { height: 1, backgroundColor: colors.lightGray },
});
