import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { Button } from '#/components/atoms/Button';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { PointsLabel } from '#/components/product/PointsLabel';
import { ProductListItem } from '#/components/product/ProductListItem';
import { savingText } from '#/components/product/savingText';
import { ColorVariants } from '#/components/purchase/pickers/ColorVariants';
import { SizeVariantSelector } from '#/components/purchase/pickers/SizeVariantSelector';
import { useSalePress } from '#/components/purchase/useSalePress';
import { I18nService } from '#/i18n/I18nService';
import { isolated } from '#/i18n/isolated';
import { useCurrency } from '#/i18n/useCurrency';
import type { PotentialPromotion } from '#/models/PotentialPromotion';
import type { ProductDetail } from '#/models/ProductDetail';
import { ProductVariants } from '#/models/ProductVariants';
import type { Variant } from '#/models/Variant';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { ImageUtils } from '#/theme/ImageUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { CollectionRules, type Reference } from './CollectionRules';
import type { Collection } from './useCollection';

const { colors, layout } = theme;
const { t } = I18nService;
const { testProps } = AutomationUtils;

export interface TileHandlers {
  collection: Collection;
  onBasketProductPress: (code: string, name: string) => void;
  renderSizeChart: (sizeGuideCode: string) => void;
}

interface Props extends TileHandlers {
  reference: Reference;
  isGcc: boolean;
}

const pictureOf = (colour: ProductDetail, width: number) =>
  PlatformUtils.isIOS()
    ? { source: colour.basketProductImageUrl, width, height: width }
    : {
        source: colour.productReferenceImage,
        width,
        height: ImageUtils.getCalculatedImageRatio(345, 500, width),
      };

/**
 * One product of the collection. iOS offers its colours and lets nothing sold out be chosen; Android lets it be
 * chosen, says so, and takes the button away.
 */
export function CompleteCollectionTile({ reference, isGcc, collection, ...props }: Props) {
  const { productDetails: product, selectedVariant: colour, isAddedToBasket } = reference;
  const width = useWindowDimensions().width - 2 * layout.screenPadding;
  const [showSizeSelectedError, setSizeError] = useState(false);
  const isIOS = PlatformUtils.isIOS();
  const lacksSize = CollectionRules.lacksSize(reference);
  const hasStock = CollectionRules.hasStock(reference);
  const hasColours = isIOS && product.variantType === ProductVariants.COLOR && product.variants.length > 0;
  const promotion = colour.potentialPromotions?.[0];
  const { price, basePrice } = colour.priceWithBasePrice;

  const choosing = (choose: (code: string) => void) => (variant: Variant) => {
    if (isAddedToBasket || (isIOS && variant.stock.stockLevel === 0)) return;
    setSizeError(false);
    choose(variant.code);
  };

  const onAddToBasketPress = useSalePress(collection.isChoosing, () => {
    if (lacksSize) {
      setSizeError(true);
      AlertHelper.error({ title: t('discovery:sizeSelectError') });
    } else if (hasStock) collection.onAddToBasket(reference);
    else AlertHelper.error({ title: '', message: t('discovery:outOfStock') });
  });

  return (
    <View style={styles.tile} testID="viwCollectionTile">
      <ProductListItem
        image={pictureOf(colour, width)}
        title={product.name}
        numberOfLineOfTitle={1}
        textFontType="medium"
        badges={colour.badges}
        price={price}
        wasPrice={basePrice}
        testId="bktProduct"
        onPress={() => props.onBasketProductPress(colour.code, colour.name)}
      />
      <View style={styles.gains}>
        {promotion && <Saving promotion={promotion} />}
        {product.loyaltyPoints > 0 && (
          <PointsLabel
            points={product.loyaltyPoints}
            isRegionGCC={isGcc}
            testId="BasketProductLoyaltyPoint"
          />
        )}
      </View>
      {(hasColours || colour.hasSizeVariants) && (
        <View style={styles.pickers}>
          <Divider />
          {hasColours && (
            <ColorVariants
              colorVariants={product.variants}
              selectedColor={product.selectedColor}
              onVariantPress={choosing(collection.onVariantPress)}
            />
          )}
          {colour.hasSizeVariants && (
            <SizeVariantSelector
              sizeVariants={colour.variants}
              selectedSize={colour.selectedSize}
              isCheckSize={!!product.sizeGuideCode}
              renderSizeChart={() => props.renderSizeChart(product.sizeGuideCode)}
              onUpdateSize={choosing((code) => collection.onSizePress(reference, code))}
            />
          )}
        </View>
      )}
      {!isIOS && !isAddedToBasket && !!colour.selectedSize && !colour.hasStock && (
        <Problem
          id="txtOutOfStockError"
          text={t('discovery:sizeOutOfStock', { size: isolated(colour.selectedSize) })}
        />
      )}
      {lacksSize && (showSizeSelectedError || collection.isAddAllToBasketPress) && (
        <Problem id="txtSizeError" text={t('discovery:sizeSelectError')} />
      )}
      {(isIOS || hasStock || isAddedToBasket) && (
        <Button
          type="ghost"
          textType="bold"
          touchableStyle={styles.buttonPlace}
          onPress={onAddToBasketPress}
          testIdButton="btnBktProduct"
          testIdTitle="txtBktProductTitle"
          {...(isAddedToBasket ? addedLook() : addLook())}
        />
      )}
    </View>
  );
}

const addLook = () => ({
  title: t('discovery:AddToBasket'),
  titleStyle: styles.addTitle,
  containerStyle: styles.button,
  viewClassName: 'checkout:ctaGhost',
  textClassName: 'checkout:ctaText',
});

const addedLook = () => ({
  title: t('discovery:addedToBasket'),
  disabled: true,
  icon: 'check' as const,
  iconStyle: styles.addedTitle,
  iconClassname: 'checkout:ctaIconColor',
  containerStyle: [styles.button, styles.added],
  containerDisabledStyle: styles.addedTitle,
});

function Saving({ promotion }: { promotion: PotentialPromotion }) {
  const saving = savingText(useCurrency(), promotion);
  if (!saving) return null;
  return (
    <Text
      type="small"
      style={PlatformUtils.isIOS() ? styles.red : styles.green}
      {...testProps('txtSavedAmount')}
    >
      {saving}
    </Text>
  );
}

const Problem = ({ id, text }: { id: string; text: string }) => (
  <Text type="small" style={[styles.red, styles.problem]} {...testProps(id)}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  tile: { marginVertical: 16 },
  gains: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, marginTop: 8 },
  pickers: { gap: 16, marginTop: 16 },
  red: { color: colors.errorRed },
  green: { color: colors.green },
  problem: { marginTop: 8 },
  buttonPlace: { marginTop: 24 },
  button: {
    minHeight: 55,
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderColor: colors.primaryColor,
  },
  addTitle: { color: colors.primaryColor },
  added: { borderColor: colors.seaweedGreen, backgroundColor: colors.white },
  addedTitle: { color: colors.seaweedGreen },
});
