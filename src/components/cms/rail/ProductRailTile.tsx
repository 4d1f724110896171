import isEqual from 'fast-deep-equal';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { UserSelector } from '#/features/user/UserSelector';
import type { CMSProductRail } from '#/models/CMSProductRail';
import { useTheme } from '#/theme/useTheme';
import { BrandLink } from '../../atoms/BrandLink';
import type { FavouriteOptions } from '../../product/FavouriteOptions';
import { ProductListItem } from '../../product/ProductListItem';
import { railTiles } from './railTiles';

export type ToggleLike = FavouriteOptions['toggleLike'];

interface Props {
  product: CMSProductRail;
  position: number;
  shape: ReturnType<typeof railTiles.shape>;
  isBuyAgain?: boolean;
  /** The engines recommend only what is on sale, and do not say so. */
  isRecommended?: boolean;
  /** Without it the tile has no button below. */
  addToBasketTitle?: string;
  onPress: (product: CMSProductRail, position: number) => void;
  onAddToBasket: (product: CMSProductRail) => void;
  toggleLike?: ToggleLike;
}

function RailTile({ product, position, shape, addToBasketTitle, toggleLike, ...props }: Props) {
  const { isPortrait, width, height } = shape;
  const prices = railTiles.prices(product, useSelector(UserSelector.isEmployee));
  const isEdgeToEdge = useTheme().layout.getComponentLayout({ name: 'isFullWidthProductCarousalRails' });
  const inset = isEdgeToEdge ? styles.inset : undefined;
  return (
    <View style={[styles.tile, { width }]}>
      <ProductListItem
        title={product.name}
        image={{
          source: isPortrait ? product.productImageUrl : product.basketProductImageUrl,
          width,
          height,
        }}
        badges={product.badges}
        price={prices?.price}
        wasPrice={prices?.basePrice}
        purchasable={(product.purchasable || !!props.isRecommended) && prices !== undefined}
        productBrandName={product.brand.name}
        favouriteOptions={
          toggleLike && { isFavourite: product.wishListProduct, toggleLike, productId: product.productCode }
        }
        textAndButtonContainerStyle={inset}
        onPress={() => props.onPress(product, position)}
      />
      {addToBasketTitle !== undefined && (
        <BrandLink
          textType="bold"
          title={addToBasketTitle}
          containerStyle={[styles.button, props.isBuyAgain && styles.tight, inset]}
          testIdTitle="txtReviewLinkButton"
          testIdButton="btnReviewLinkButton"
          onPress={() => props.onAddToBasket(product)}
        />
      )}
    </View>
  );
}

/** One product of a rail. The same product in a new record is not drawn again. */
export const ProductRailTile = memo(RailTile, isEqual);

const styles = StyleSheet.create({
  // The buttons stand in one line, however long the names above them are.
  tile: { flexGrow: 1, justifyContent: 'space-between' },
  inset: { marginStart: 8 },
  button: { justifyContent: 'flex-start', paddingHorizontal: 0, paddingVertical: 4 },
  tight: { paddingVertical: 0 },
});
