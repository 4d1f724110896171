/*
 * Presents the bundle on the product page: a heading with the saving, the pictures, the price and
 * a button. It holds no state, and a press on the button or on the grid's counter goes to the same
 * onBundlePress.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { buttonCase } from '#/components/atoms/buttonCase';
import { Divider } from '#/components/atoms/Divider';
import { displayAmount } from '#/i18n/displayAmount';
import { I18nService } from '#/i18n/I18nService';
import { useCurrency } from '#/i18n/useCurrency';
import { BuyButton } from '../parts/BuyButton';
import { SectionHeading } from '../parts/SectionHeading';
import type { Bundle } from './bundleOf';
import { DiscountedBundlePrice } from './DiscountedBundlePrice';
import { ImageBundleGrid } from './ImageBundleGrid';

const { t } = I18nService;

/**
 * memo compares the two props by identity, so the block is spared a render of the page only if
 * both are unchanged. useBundle memoizes the bundle for its part; a change of currency still gets
 * through by the hook inside.
 */
export const DiscountedBundleBlock = memo(function DiscountedBundleBlock({
  bundle,
  onBundlePress,
}: {
  bundle: Bundle;
  onBundlePress: () => void;
}) {
  const currency = useCurrency();
  return (
    <View style={styles.block}>
      <View>
        <SectionHeading>
          {t('common:discountedBundleTitle', {
            currency,
            value: displayAmount(currency, bundle.savePrice),
          }).toUpperCase()}
        </SectionHeading>
        <ImageBundleGrid
          data={bundle.products.map(({ product }) => product)}
          onTitlePressed={onBundlePress}
        />
      </View>
      <Divider />
      <DiscountedBundlePrice bundle={bundle} />
      <BuyButton title={buttonCase(t('checkOut:seeDetailsAndPurchase'))} onPress={onBundlePress} />
      <Divider />
    </View>
  );
});

const styles = StyleSheet.create({ block: { gap: 12 } });
