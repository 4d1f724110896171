import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '#/components/atoms/Button';
import { Divider } from '#/components/atoms/Divider';
import { railTiles } from '#/components/cms/rail/railTiles';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { ProductListItem } from '#/components/product/ProductListItem';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { I18nService } from '#/i18n/I18nService';
import type { CMSProductRail } from '#/models/CMSProductRail';
import type { ProductRecommendations } from '#/models/ProductRecommendations';
import { ImageUtils } from '#/theme/ImageUtils';
import { theme } from '#/theme/theme';
import { SectionHeading } from '../parts/SectionHeading';
import { usePageHeart } from '../summary/usePageHeart';
import { productEvents } from '../tracking/productEvents';
import { useTrack } from '../tracking/useTrack';
import { useGridPaging } from './useGridPaging';

const { colors, layout } = theme;

interface Props {
  rail: ProductRecommendations;
  onOpen: (code: string, name: string) => void;
}

export function YouMayAlsoLikeGridView({ rail, onOpen }: Props) {
  const dispatch = useDispatch();
  const track = useTrack();
  const { products, hasMore, showMore } = useGridPaging(rail);

  const open = useStableCallback(({ productCode, name }: CMSProductRail) => {
    track(productEvents.alsoLikedOpened());
    onOpen(productCode, name);
    track(productEvents.gridTilePressed());
    const slotIndex = rail.products.findIndex(({ code }) => code === productCode);
    const product = rail.products[slotIndex];
    if (product)
      dispatch(
        RecommendationActions.sendEndcapClickEvent({ productRecommendations: rail, product, slotIndex }),
      );
  });

  return (
    <>
      <View style={styles.heading}>
        <SectionHeading>{rail.title}</SectionHeading>
      </View>
      <View style={styles.grid}>
        {products.map((product) => (
          <Tile key={product.code} product={product} onPress={open} />
        ))}
      </View>
      {hasMore && (
        <Button
          type="ghost"
          size="small"
          textType="bold"
          title={I18nService.t('common:loadMoreProducts')}
          touchableStyle={styles.morePlace}
          containerStyle={styles.more}
          titleStyle={styles.moreTitle}
          onPress={() => {
            track(productEvents.gridExtended());
            showMore();
          }}
        />
      )}
      <Divider />
    </>
  );
}

interface TileProps {
  product: CMSProductRail;
  onPress: (product: CMSProductRail) => void;
}

const Tile = memo(function Tile({ product, onPress }: TileProps) {
  const heart = usePageHeart(product.colorVariantCode || product.productCode, product);
  const prices = railTiles.prices(product, false);
  // Two in a row, with a line of white between them.
  const width = (useWindowDimensions().width - 1) / 2;
  const height = ImageUtils.getAlgoliaImageHeight('SQUARE', width);
  return (
    <ProductListItem
      image={{ source: product.basketProductImageUrl, width, height }}
      title={product.name}
      badges={product.badges}
      price={prices?.price}
      wasPrice={prices?.basePrice}
      purchasable={prices !== undefined}
      productBrandName={product.brand.name}
      favouriteOptions={heart}
      favouriteIconColor={colors.mediumGray}
      textAndButtonContainerStyle={styles.texts}
      onPress={() => onPress(product)}
    />
  );
});

const styles = StyleSheet.create({
  heading: { paddingHorizontal: layout.screenPadding, marginBottom: 4 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 24,
    marginBottom: 24,
  },
  texts: { paddingHorizontal: layout.screenPadding },
  morePlace: { alignSelf: 'center', marginBottom: 24 },
  more: { paddingHorizontal: 24, borderColor: colors.primaryColor },
  moreTitle: { color: colors.primaryColor },
});
