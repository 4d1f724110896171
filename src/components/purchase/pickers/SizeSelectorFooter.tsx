import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { isolated } from '#/i18n/isolated';
import type { ProductDetail } from '#/models/ProductDetail';
import type { Variant } from '#/models/Variant';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { AlertText } from '../../atoms/AlertText';
import { Button } from '../../atoms/Button';
import { Text } from '../../atoms/Text';
import { BottomSheet } from '../../organisms/BottomSheet';
import { SpinnerOverlay } from '../../organisms/SpinnerOverlay';
import { PriceTagWithBasePrice } from '../../product/PriceTagWithBasePrice';
import { useSalePress } from '../useSalePress';
import { ExtendedSizeLink } from './ExtendedSizeLink';
import { type SizeGridProps, SizeVariantSelector } from './SizeVariantSelector';

const { t } = I18nService;

interface Props extends SizeGridProps {
  /** What the shopper was about to do; "none" only picks a size. */
  type: 'basket' | 'buyNow' | 'none';
  isVisible: boolean;
  isStockPresent: boolean;
  /** The price of a size is on its way. */
  isBusy?: boolean;
  updateSize: (size: Variant) => void;
  onAddToBasket?: () => void;
  onBuyNow?: () => void;
  onCloseModal: () => void;
  /** With the product come its price and the link to its extended sizes. */
  data?: ProductDetail;
  onExtendedSizeClick?: () => void;
}

/** Asks for the size that the shopper has left out, and then finishes what was begun. */
export function SizeSelectorFooter(props: Props) {
  const { type, selectedSize = '', isStockPresent, isBusy = false, data, onCloseModal } = props;
  const [wasPressedEarly, setPressedEarly] = useState(false);
  const { price, basePrice } = data?.priceWithBasePrice ?? {};
  const isBasket = type === 'basket';
  const title = t(isBasket ? 'discovery:AddToBasket' : 'screenTitle:buyNow');
  const soldOut = selectedSize
    ? t('discovery:sizeOutOfStock', { size: isolated(selectedSize) })
    : t('discovery:outOfStock');
  const error = isStockPresent ? wasPressedEarly && !selectedSize && t('discovery:OopsSelectSize') : soldOut;

  const onButtonPress = useSalePress(isBusy, () => {
    if (!selectedSize) return setPressedEarly(true);
    (isBasket ? props.onAddToBasket : props.onBuyNow)?.();
    onCloseModal();
  });

  return (
    <BottomSheet visible={props.isVisible} onClose={onCloseModal}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text
          type="large"
          textType="bold"
          accessibilityRole="header"
          {...AutomationUtils.testProps('txtPleaseSelectSize')}
        >
          {t('discovery:PleaseSelectSize')}
        </Text>
        {!!error && (
          <AlertText type="small" style={styles.error} {...AutomationUtils.testProps('txtSizeErrorMessage')}>
            {error}
          </AlertText>
        )}
        <SizeVariantSelector {...props} onUpdateSize={props.updateSize} />
        {data && (
          <ExtendedSizeLink
            data={data}
            navigationType="replace"
            onExtendedSizeClick={props.onExtendedSizeClick}
          />
        )}
        <PriceTagWithBasePrice price={price} wasPrice={basePrice} priceTextSize="large" />
        {type !== 'none' && (
          <Button
            title={title}
            textType="bold"
            disabled={!isStockPresent}
            viewClassName={isBasket && isStockPresent ? 'discovery:ctaButton' : undefined}
            onPress={onButtonPress}
            testIdTitle={`txt${title}`}
            testIdButton={`btn${title}`}
          />
        )}
      </ScrollView>
      <SpinnerOverlay visible={isBusy} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 20, paddingHorizontal: theme.layout.screenPadding },
  error: { color: theme.colors.tomato },
});
