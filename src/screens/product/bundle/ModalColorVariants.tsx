/*
 * Offers the colours of one bundle product in the picker that works with Variant objects. Each
 * search result is turned into a swatch, and a press hands that swatch to onVariantPress, whose
 * receiver finds the colour again by its code.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ColorVariants } from '#/components/purchase/pickers/ColorVariants';
import { SheetHeader } from '#/components/purchase/SheetHeader';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { I18nService } from '#/i18n/I18nService';
import { StockModel } from '#/models/StockModel';
import { Variant } from '#/models/Variant';
import { theme } from '#/theme/theme';

interface Props {
  colours: readonly SearchProduct[];
  chosen: SearchProduct;
  selectedColor: string;
  onVariantPress: (swatch: Variant) => void;
}

/**
 * The code must be the productCode, as chooseColour in useBundleRows looks for that. A missing
 * inStock counts as 0 and so as out of stock.
 */
const swatchOf = ({ productCode, color, imageSquare, inStock = 0 }: SearchProduct, isSelected: boolean) =>
  new Variant({
    code: productCode,
    color,
    colorImageUrl: imageSquare,
    stock: new StockModel(inStock, inStock > 0 ? 'inStock' : 'outOfStock'),
    isSelected,
  });

/** The sheet with the colours of a bundle's product. */
export const ModalColorVariants = ({ colours, chosen, ...picker }: Props) => (
  <ScrollView contentContainerStyle={styles.content}>
    <SheetHeader title={I18nService.t('common:PleaseSelectColor')} />
    <ColorVariants
      {...picker}
      disableClickWhenOOS
      colorVariants={colours.map((colour) => swatchOf(colour, colour === chosen))}
    />
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: theme.layout.screenPadding, paddingBottom: 24 },
});
