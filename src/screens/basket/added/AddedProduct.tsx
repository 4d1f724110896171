/*
 * Draws the confirmation block after an add: picture, success text, subtotal and two buttons. It
 * keeps no state and leaves both ways on to its caller. The details may still be missing, so the
 * block is usable without them, with the caller's picture and an empty subtotal until they come.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import { useCurrency } from '#/i18n/useCurrency';
import type { PreBasket } from '#/models/PreBasket';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { lineLimit } from '#/theme/lineLimit';
import { theme } from '#/theme/theme';

const { colors, layout } = theme;
/**
 * Taken off its object, so `t` must work without `this`.
 */
const { t } = I18nService;
const { testProps } = AutomationUtils;

interface Props {
  details?: PreBasket;
  /**
   * Used when the details are missing and also when their own picture address is empty, because
   * the choice is made with `||`.
   */
  imageUrl?: string;
  /** A promotion below takes the colour. */
  isQuiet: boolean;
  onContinue: () => void;
  onCheckout: () => void;
}

/** Confirms the add, and offers the two ways on. */
export function AddedProduct({ details, imageUrl, isQuiet, onContinue, onCheckout }: Props) {
  const currency = useCurrency();
  // Undefined while the details are missing or the amount is not known. The test below compares
  // with undefined, so an amount of 0 still counts: 2 pieces at 0 give a subtotal line, whereas 0
  // pieces give an empty text.
  const amount = details?.basketSubtotal.known;
  const subtotal =
    details?.basketTotalItems && amount !== undefined
      ? t('checkOut:basketSubTotal', {
          itemCount: details.basketTotalItems,
          price: displayPrice(currency, amount),
        })
      : '';
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Image
          source={{ uri: details?.addedProductToBasket.imageUrl || imageUrl }}
          width={64}
          height={64}
          resizeMode="cover"
          prefix="ProductImage"
        />
        <View style={styles.words}>
          <Text
            type="regular"
            textType={isQuiet ? 'medium' : 'bold'}
            numberOfLines={lineLimit(2)}
            style={!isQuiet && styles.success}
            {...testProps('txtSuccessText')}
          >
            {t('checkOut:successfullyAddedToBasket')}
          </Text>
          <Text type="small" numberOfLines={2} isMuted style={styles.subtotal} {...testProps('txtTotalText')}>
            {subtotal}
          </Text>
        </View>
      </View>
      <Button
        type="ghost"
        textType="bold"
        title={t('checkOut:continueShopping')}
        titleStyle={styles.ghostTitle}
        containerStyle={styles.ghost}
        viewClassName="checkout:ctaGhost"
        textClassName="checkout:ctaText"
        onPress={onContinue}
        testIdButton="btnStartShopping"
        testIdTitle="txtStartShoppingButton"
      />
      <Button
        textType="bold"
        title={t('checkOut:checkoutNow')}
        containerStyle={theme.form.button}
        viewClassName="checkout:ctaButton"
        onPress={onCheckout}
        testIdButton="btnCheckoutNow"
        testIdTitle="txtCheckoutNow"
      />
    </View>
  );
}

/**
 * The subtotal's minimum height of 20 holds its line while the text is empty, so the buttons do
 * not jump when the amount arrives. The row's margin of 4 adds to the gap of 12, leaving 16 above
 * the first button and 12 between the two.
 */
const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: layout.screenPadding, paddingVertical: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  words: { flex: 1 },
  success: { color: colors.darkSeaFoamGreen },
  subtotal: { minHeight: 20 },
  ghost: { borderWidth: 1, borderColor: colors.primaryColor },
  ghostTitle: { color: colors.primaryColor },
});
