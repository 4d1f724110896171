/*
 * Draws one product of the open bundle and lets the shopper change its colour and size. It keeps
 * no state: what it shows comes from row, and presses go to controls, which change the rows in
 * useBundleRows and so bring a new row back. The two fields open sheets that are rendered here
 * too, each visible while controls.openSheet names it. The size sheet also needs row.details,
 * which controls.openSizes loads before it opens that sheet.
 */
import { StyleSheet } from 'react-native';
import { dropdownName } from '#/components/atoms/dropdown/dropdownName';
import { Icon } from '#/components/atoms/Icon';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { BottomSheet } from '#/components/organisms/BottomSheet';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { OutOfStockView } from '#/components/purchase/OutOfStockView';
import { SizeSelectorFooter } from '#/components/purchase/pickers/SizeSelectorFooter';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { StringUtils } from '#/utils/StringUtils';
import { PieceRow } from '../parts/PieceRow';
import type { BundleRow, Destination } from './BundleRules';
import { BundleRules } from './BundleRules';
import { ModalColorVariants } from './ModalColorVariants';
import type { RowControls } from './useBundleRows';

const { colors } = theme;
const { t } = I18nService;
const { testProps } = AutomationUtils;

interface Props {
  row: BundleRow;
  to: Destination;
  /**
   * Already bound to this row and its place in the list, so a press passes no index.
   */
  controls: RowControls;
  /** A colour is on its way. */
  isBusy: boolean;
  /**
   * Turns true when the basket button is first pressed with a size missing in some row, and stays
   * true while the bundle is open.
   */
  isBasketPressed: boolean;
  onOpen: () => void;
}

/**
 * The colour sheet has a spinner of its own besides the one in OpenBundle, so that the swatches
 * show the wait too.
 */
export function BundleItemRow({ row, to, controls, isBusy, isBasketPressed, onOpen }: Props) {
  // The picture and the stock follow the shopper's choices and so come from the row; name, price
  // and the question whether there are sizes stay with the product.
  const { product, colour, size, details, imageUrl, isOutOfStock } = row;
  // Without a size, a product in stock has a grey text until the basket button is pressed, and a
  // red one after; choosing a size in stock clears it. A sold-out row is red at once, with or
  // without a size.
  const isRed = isOutOfStock || (isBasketPressed && !size);
  // For display and labels; which swatch is the chosen one is settled by the colour object, not by
  // this text.
  const colourName = StringUtils.capitalizeFirstLetter(colour.color);
  return (
    <PieceRow
      name={product.name}
      price={product.price}
      wasPrice={product.wasPrice}
      imageUrl={imageUrl}
      testId="bundlePiece"
      onOpen={onOpen}
    >
      <Text type="small" style={styles.grey}>
        {t('myAccount:qty') + row.quantity}
      </Text>
      {row.colours.length > 0 && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={dropdownName(t('common:colour'), colourName)}
          style={styles.field}
          onPress={controls.openColours}
        >
          <Image source={{ uri: imageUrl }} width={32} height={32} resizeMode="cover" />
          <Text type="small" numberOfLines={1} style={styles.value}>
            {colourName}
          </Text>
          <Icon name="chevron-down" size={16} color={colors.gray} />
        </Touchable>
      )}
      {product.size.length > 0 && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={dropdownName(t('common:size'), size?.size ?? t('common:selectSize'))}
          style={[styles.field, isRed && styles.redField]}
          onPress={controls.openSizes}
          {...testProps('btnDrpDownButton')}
        >
          <Text
            type="small"
            numberOfLines={1}
            style={[styles.value, !size && styles.grey, isRed && styles.red]}
            {...testProps('txtDrpDownButton')}
          >
            {size?.size ?? t('common:selectSize')}
          </Text>
          <Icon name="chevron-down" size={16} color={colors.gray} />
        </Touchable>
      )}
      {isOutOfStock && <OutOfStockView text={t('discovery:outOfStock')} />}

      <BottomSheet visible={controls.openSheet === 'colour'} onClose={controls.closeSheet}>
        <ModalColorVariants
          colours={row.colours}
          chosen={colour}
          selectedColor={colourName}
          onVariantPress={controls.chooseColour}
        />
        <SpinnerOverlay visible={isBusy} />
      </BottomSheet>
      {details && (
        <SizeSelectorFooter
          type="none"
          isVisible={controls.openSheet === 'size'}
          sizeVariants={details.variants.map((one) =>
            Object.assign(ObjectMapper.copy(one), { isSelected: one.code === size?.code }),
          )}
          selectedSize={size?.size ?? ''}
          isStockPresent={!isOutOfStock}
          warehouseStockLevel={BundleRules.warehouseLevel(row, to)}
          isKSAVprt={to.isKsaVprt}
          selectedWarehouse={to.selectedWarehouse}
          updateSize={controls.chooseSize}
          onCloseModal={controls.closeSheet}
        />
      )}
    </PieceRow>
  );
}

/**
 * In a style array the later entry wins: redField replaces just the border colour of field, and
 * red must stay behind grey in the list, or a missing size would never turn red.
 */
const styles = StyleSheet.create({
  field: {
    ...theme.form.dropdownContainer,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingEnd: 10,
  },
  redField: { borderColor: colors.tomato },
  value: { flex: 1 },
  grey: { color: colors.gray },
  red: { color: colors.tomato },
});
