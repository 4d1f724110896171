import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useHeart } from '#/components/favourites/useHeart';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { ProductListItem } from '#/components/product/ProductListItem';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { ImageUtils } from '#/theme/ImageUtils';
import { columns } from './gridRows';
import { tilePrices } from './tilePrices';

/** What all tiles of a listing share. */
export interface TileSettings {
  readonly imageFormat: string;
  readonly isEmployee: boolean;
  readonly isNewPLP: boolean;
  readonly ratingsOnPLP: boolean;
  readonly onPress: (product: SearchProduct, position: number, hasRatings: boolean) => void;
  readonly onAddToBasket: (product: SearchProduct) => void;
}

interface Props {
  product: SearchProduct;
  position: number;
  settings: TileSettings;
}

export const tileGap = 1;

export const ListingTile = memo(function ListingTile({ product, position, settings }: Props) {
  // A phone may be unfolded, and a tablet turned.
  const width = (useWindowDimensions().width - tileGap) / columns;
  const { imageFormat } = settings;
  const heart = useHeart(product.id, product);
  const press = useStableCallback((hasRatings: boolean) => settings.onPress(product, position, hasRatings));
  return (
    <ProductListItem
      {...tilePrices(product, settings.isEmployee)}
      title={product.name}
      image={{
        source: product.getImageByFormat(imageFormat),
        width,
        height: ImageUtils.getAlgoliaImageHeight(imageFormat, width),
      }}
      productDetails={product}
      productBrandName={product.manufacturer}
      badges={product.badges}
      colorVariants={product.siblings}
      avgRating={product.reviewAvgRating}
      referencesAvailable={product.referencesAvailable}
      itemType={product.itemType}
      isGiftCardProduct={product.isGiftCardProduct}
      showFavIcon={!product.isGiftCardProduct}
      favouriteOptions={heart}
      ratingsOnPLP={settings.ratingsOnPLP}
      isNewPLP={settings.isNewPLP}
      isShowAddToBasketButton
      onItemAddToBasketClick={settings.onAddToBasket}
      onPress={press}
      textAndButtonContainerStyle={styles.texts}
    />
  );
});

const styles = StyleSheet.create({ texts: { paddingHorizontal: 8 } });
