import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { ThemeService } from '#/theme/ThemeService';
import { theme } from '#/theme/theme';
import { AlertText } from '../../atoms/AlertText';
import { Button } from '../../atoms/Button';
import { Divider } from '../../atoms/Divider';
import { Text } from '../../atoms/Text';
import { PriceTagWithBasePrice } from '../../product/PriceTagWithBasePrice';
import { ChoiceRules } from '../ChoiceRules';
import { NotifyMeForm } from '../notify/NotifyMeForm';
import { ProductPromotionView } from '../ProductPromotionView';
import { CityPicker } from '../pickers/CityPicker';
import { ColorVariants } from '../pickers/ColorVariants';
import { DropdownView } from '../pickers/DropdownView';
import { ExtendedSizeLink } from '../pickers/ExtendedSizeLink';
import { PickerField } from '../pickers/PickerField';
import { SizeVariantSelector } from '../pickers/SizeVariantSelector';
import { SheetHeader } from '../SheetHeader';
import { StockRules } from '../StockRules';
import type { LoadedSheetProps } from './SheetProps';
import type { SheetPurchase } from './useSheetPurchase';

const { t } = I18nService;

interface Props extends LoadedSheetProps {
  purchase: SheetPurchase;
}

/** What stands in the add-to-basket sheet. */
export function SheetContent(props: Props) {
  // One that comes back in a colour that is sold out goes on offering the others.
  const isSoldOut =
    !props.codesOnShow &&
    ChoiceRules.isSoldOut(props.product, props.variant) &&
    props.variant.variants.length <= 1;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.panel}>
      {isSoldOut ? <SoldOut {...props} /> : <Choices {...props} />}
    </ScrollView>
  );
}

function SoldOut({ variant, onCloseModal, isShowNotifyMeSuccessModal }: Props) {
  const [wasSent, setSent] = useState(false);
  return (
    <>
      <SheetHeader title={wasSent ? '' : t('discovery:productOutOfStock')} onClose={onCloseModal} />
      <NotifyMeForm
        productID={ChoiceRules.codeToSend(variant)}
        isShowNotifyMessage={false}
        onNotifySubmit={() => setSent(true)}
        isShowSuccessToast={isShowNotifyMeSuccessModal}
      />
    </>
  );
}

function Choices({ product, variant, purchase, onCloseModal, ...props }: Props) {
  const { city, errorMessage } = purchase;
  const colours = ChoiceRules.coloursOf(product);
  const hasColours = colours.length > 1;
  const hasCities = city.regions.length > 0;
  const isGrouped = ConfigHelper.isGroupingSizeAndColorVariantsEnabled() && ChoiceRules.isGrouped(variant);
  const titleKey = ChoiceRules.titleKey(product, variant, hasCities);
  const { price, basePrice } = product.priceWithBasePrice;
  return (
    <>
      {product.potentialPromotions && (
        <ProductPromotionView data={product.potentialPromotions} isShowAddToBasketModalUI />
      )}
      <SheetHeader title={titleKey && t(titleKey)} onClose={onCloseModal} />
      <View style={styles.choices}>
        {hasColours && (
          <ColorVariants
            colorVariants={colours}
            selectedColor={product.selectedColor}
            onVariantPress={purchase.chooseColour}
          />
        )}
        {hasColours && variant.variants.length > 0 && (
          <Text type="large" textType="bold" accessibilityRole="header">
            {t('checkOut:selectYourSizeTitle')}
          </Text>
        )}
        <SizeVariantSelector
          {...city.delivery}
          sizeVariants={variant.variants}
          selectedSize={variant.selectedSize}
          stock={variant.currentStock}
          onUpdateSize={purchase.chooseSize}
          isCheckSize={!!product.sizeGuideCode}
          renderSizeChart={purchase.openSizeGuide}
          isSimplifiedPdpPage
          isShowStock
        />
        {isGrouped && (
          <PickerField heading={hasColours ? t('common:selectSize') : undefined}>
            <DropdownView
              placeHolder={ChoiceRules.selectedSizeName(variant)}
              iconSize={16}
              iconColor={theme.colors.black}
              onDropdownPress={purchase.openGroupedSizes}
            />
          </PickerField>
        )}
        {isGrouped && hasCities && <Divider />}
        {hasCities && <CityPicker {...city} />}
        {!!errorMessage && (
          <AlertText type="small" style={styles.error}>
            {errorMessage}
          </AlertText>
        )}
        <ExtendedSizeLink data={product} navigationType="push" onExtendedSizeClick={onCloseModal} />
        <PriceTagWithBasePrice price={price} wasPrice={basePrice} priceTextSize="large" />
        {StockRules.available(variant.currentStockLevel, city.delivery) > 0 ? (
          <Button
            title={t('discovery:AddToBasket')}
            textType="bold"
            containerStyle={ThemeService.componentStyle('addToBasketButton')}
            onPress={purchase.add}
            testIdTitle="ttlAddToBasketButton"
            testIdButton="btnAddToBasketButton"
          />
        ) : (
          <NotifyMeForm
            productID={ChoiceRules.codeToSend(variant)}
            isShowSuccessToast={props.isShowNotifyMeSuccessModal}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: theme.layout.screenPadding, paddingBottom: 20 },
  choices: { gap: 16 },
  error: { color: theme.colors.tomato },
});
