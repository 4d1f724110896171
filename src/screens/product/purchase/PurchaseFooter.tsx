import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '#/components/atoms/Button';
import { buttonCase } from '#/components/atoms/buttonCase';
import { GAActions } from '#/events/GAActions';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { themeAllows } from '../parts/themeAllows';
import { useImpression } from '../tracking/useImpression';
import type { SectionProps } from '../useProductPage';
import { FooterPrice } from './FooterPrice';

const { colors, layout } = theme;
const { t } = I18nService;
const addIds = { testIdButton: 'btnAddToBasketButton', testIdTitle: 'ttlAddToBasketButton' };

/** The bar under the page. Without stock only the price stays in it, and only on the page that has no other. */
export function PurchaseFooter({ page }: SectionProps) {
  const { isInStock } = page.purchase;
  useImpression(isInStock && GAActions.addToCart);
  if (page.isSimplified || (isInStock && PlatformUtils.isIOS())) return <PriceBar page={page} />;
  return isInStock && page.product.purchasable && <ButtonBar page={page} />;
}

function PriceBar({ page }: SectionProps) {
  const { product, variant, purchase } = page;
  const isForSale = purchase.isInStock && variant.purchasable;
  const hasPrice = !page.hidesOffer && !!product.priceWithBasePrice.price;
  if (!isForSale && !hasPrice) return null;
  const hasLongSaving = String(product.potentialPromotions?.[0]?.savedAmount ?? '').length >= 4;
  return (
    <SafeAreaView edges={['bottom']} style={styles.priceBar}>
      <View style={styles.price}>{hasPrice && <FooterPrice page={page} />}</View>
      {isForSale && (
        <Button
          title={t('discovery:AddToBasket')}
          size={hasLongSaving ? 'small' : 'regular'}
          textType="bold"
          viewClassName="discovery:ctaButton"
          maxFontSizeMultiplier={theme.viewport.barLetterScale}
          containerStyle={styles.add}
          onPress={purchase.onPressBasket}
          {...addIds}
        />
      )}
    </SafeAreaView>
  );
}

const ButtonBar = ({ page: { purchase } }: SectionProps) => (
  <SafeAreaView edges={['bottom']} style={styles.buttonBar}>
    {themeAllows('isBuyNowEnabled') && (
      <Button
        title={buttonCase(t('common:buyNow'))}
        textType="bold"
        maxFontSizeMultiplier={theme.viewport.barLetterScale}
        touchableStyle={styles.share}
        containerStyle={styles.flush}
        onPress={purchase.onBuyNowPress}
        testIdButton="btnBuyNow"
        testIdTitle="txtBuyNow"
      />
    )}
    <Button
      title={buttonCase(t('discovery:AddToBasket'))}
      textType="bold"
      maxFontSizeMultiplier={theme.viewport.barLetterScale}
      touchableStyle={styles.share}
      containerStyle={[styles.flush, styles.aqua]}
      onPress={purchase.onPressBasket}
      {...addIds}
    />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  priceBar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
    boxShadow: `0 -2px 8px ${colors.black8}`,
  },
  buttonBar: { flexDirection: 'row' },
  // As high as the button, which comes and goes with the stock.
  price: { flex: 1, justifyContent: 'center', minHeight: 48 },
  // Where room is short, the longer title gets more of it.
  share: theme.viewport.isTight ? { flexGrow: 1, flexShrink: 1 } : { flex: 1 },
  add: { minHeight: 48, minWidth: 140, paddingVertical: 0, backgroundColor: colors.primaryColor },
  flush: { flexGrow: 1, minHeight: 52, paddingHorizontal: 8, borderRadius: 0 },
  aqua: { backgroundColor: colors.aqua },
});
