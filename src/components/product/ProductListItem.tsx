import { memo, useMemo } from 'react';
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { BadgeUtils } from '#/features/search/BadgeUtils';
import { I18nService } from '#/i18n/I18nService';
import { useCurrency } from '#/i18n/useCurrency';
import type { ProductBadgeRecord } from '#/models/AlgoliaProductBadge';
import { platformOS } from '#/platform/device/platformOS';
import { rowPress } from '#/platform/look/rowPress';
import { tapOnly } from '#/platform/look/tapOnly';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';
import { StringUtils } from '#/utils/StringUtils';
import { Button } from '../atoms/Button';
import { Text, type TextSize } from '../atoms/Text';
import { useDebouncedPress } from '../atoms/useDebouncedPress';
import type { TextWeight } from '../atoms/useTextAtom';
import { useStableCallback } from '../hooks/useStableCallback';
import { type AverageRating, AverageRatingRow, spokenRating } from './AverageRatingRow';
import type { FavouriteOptions } from './FavouriteOptions';
import { haveSameInputs } from './haveSameInputs';
import type { PriceValue } from './isWasPriceShown';
import { LabelledImage } from './LabelledImage';
import { newListingBadgeStyles } from './newListingBadgeStyles';
import { PriceTagWithBasePrice } from './PriceTagWithBasePrice';
import { PriceTagWithSmallCurrency } from './PriceTagWithSmallCurrency';
import { type ColorVariant, ProductVariants } from './ProductVariants';
import { spokenPrices } from './spokenPrices';
import { TileHeart } from './TileHeart';

export interface ProductListItemProps<Product> {
  title?: string;
  image: { readonly source?: string; readonly height: number; readonly width: number };
  price?: PriceValue;
  wasPrice?: PriceValue;
  badges?: readonly ProductBadgeRecord[];
  favouriteOptions?: FavouriteOptions<Product>;
  showFavIcon?: boolean;
  /** Of the empty heart. */
  favouriteIconColor?: string;
  productBrandName?: string;
  /** Handed back by the basket button. */
  productDetails?: Product;
  onPress?: (hasRatings: boolean) => void;
  onItemAddToBasketClick?: (productDetails: Product) => void;
  isShowAddToBasketButton?: boolean;
  isGiftCardProduct?: boolean;
  /** The price shows unless this says no. */
  purchasable?: boolean | null;
  avgRating?: AverageRating;
  ratingsOnPLP?: boolean;
  colorVariants?: readonly ColorVariant[];
  referencesAvailable?: boolean;
  itemType?: string;
  isNewPLP?: boolean;
  testId?: string;
  textType?: TextSize;
  textFontType?: TextWeight;
  numberOfLineOfTitle?: number;
  numberOfLineOfBrandName?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textAndButtonContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The same on every tile: a list that uses a tile again for another product leaves it as it is. */
const BasketButton = memo(function BasketButton({ onPress }: { onPress: () => void }) {
  const { componentStyle } = useTheme().style.getAllStyle;
  return (
    <Button
      title={I18nService.t('discovery:AddToBasket')}
      size="small"
      textType="bold"
      touchableStyle={styles.buttonPlace}
      containerStyle={[styles.button, componentStyle('addToBasketOnListingPage')]}
      titleStyle={[styles.buttonTitle, componentStyle('addToBasketOnListingPageTextStyle')]}
      onPress={onPress}
      testIdButton="btnAddToBasketButton"
      testIdTitle="ttlAddToBasketButton"
    />
  );
});

function Tile<Product>({
  title,
  image: { source, height, width },
  price,
  wasPrice,
  badges,
  favouriteOptions,
  showFavIcon = true,
  favouriteIconColor,
  productBrandName,
  productDetails,
  onPress,
  onItemAddToBasketClick,
  isShowAddToBasketButton,
  isGiftCardProduct = false,
  purchasable = true,
  avgRating,
  ratingsOnPLP,
  colorVariants,
  referencesAvailable,
  itemType,
  isNewPLP,
  testId,
  textType = 'small',
  textFontType = 'normal',
  numberOfLineOfTitle = 2,
  numberOfLineOfBrandName = 1,
  containerStyle,
  textAndButtonContainerStyle,
  titleStyle,
}: ProductListItemProps<Product>) {
  const { componentStyle } = useTheme().style.getAllStyle;
  const press = useDebouncedPress(() => onPress?.((avgRating?.avgProductRating ?? 0) > 0));
  const addToBasket = useStableCallback(() => productDetails && onItemAddToBasketClick?.(productDetails));
  const labels = useMemo(() => BadgeUtils.getTransformedBadge(badges), [badges]);
  const toggleLike = useStableCallback(() => {
    if (!favouriteOptions) return;
    const { isFavourite, productId, product } = favouriteOptions;
    favouriteOptions.toggleLike({ isFavourite: !isFavourite, productId, product });
  });
  const currency = useCurrency();

  const brand = productBrandName && ConfigHelper.displayBrandNameAndLogo() ? productBrandName : undefined;
  const hasPriceTag = purchasable && !isGiftCardProduct;
  const PriceTag = isNewPLP ? PriceTagWithSmallCurrency : PriceTagWithBasePrice;
  const heartSide = favouriteOptions?.favIconPosition ?? (isNewPLP ? 'right' : 'left');
  const isModular =
    referencesAvailable && itemType === 'modular' && ConfigHelper.isModularDisclaimerEnabled();
  const hasButton =
    isShowAddToBasketButton && !isGiftCardProduct && ConfigHelper.shouldShowAddTobasketOnListingPage();

  const spoken = [
    brand,
    title,
    ...(hasPriceTag ? spokenPrices(currency, price, wasPrice) : []),
    ...labels.map((label) => label.position && label.title),
    ratingsOnPLP && spokenRating(avgRating),
    isModular && I18nService.t('discovery:modular'),
  ]
    .filter(Boolean)
    .join(', ');

  return (
    // A screen reader tells the view within: of one element it would not reach the heart and the button inside.
    <Pressable
      accessible={false}
      pressRetentionOffset={rowPress}
      onPress={tapOnly(press)}
      style={[{ width }, containerStyle]}
    >
      <View
        // Android knows a button by its role, and would stop a keyboard here, too.
        accessible={platformOS() === 'ios'}
        // There React Native would leave out the view, and its words with it.
        collapsable={false}
        accessibilityRole={onPress && 'button'}
        accessibilityLabel={spoken}
        style={styles.product}
      >
        <LabelledImage
          source={source}
          height={height}
          width={width}
          testId={testId}
          badges={labels}
          {...(isNewPLP && newListingBadgeStyles(labels))}
        />
        <View
          style={[
            styles.texts,
            isNewPLP && componentStyle('contentContainerNewPLP'),
            textAndButtonContainerStyle,
          ]}
        >
          {brand && !isNewPLP && (
            <Text type={textType} numberOfLines={numberOfLineOfBrandName} style={styles.brand}>
              {brand.toUpperCase()}
            </Text>
          )}
          {hasPriceTag && <PriceTag price={price} wasPrice={wasPrice} containerStyle={styles.price} />}
          {brand && isNewPLP && (
            <Text numberOfLines={1} style={styles.newBrand}>
              {StringUtils.withNameCapitals(brand)}
            </Text>
          )}
          <Text
            type={textType}
            textType={textFontType}
            numberOfLines={isNewPLP ? 1 : numberOfLineOfTitle}
            style={
              isNewPLP ? styles.newTitle : ConfigHelper.isConceptDastrel() ? styles.spacedTitle : titleStyle
            }
          >
            {title}
          </Text>
          {ratingsOnPLP && (
            <AverageRatingRow
              avgRating={avgRating}
              isNewPLP={isNewPLP}
              testId={testId}
              contentContainerStyle={isNewPLP ? componentStyle('starRatingStyleNewPLP') : undefined}
            />
          )}
          {colorVariants && (
            <ProductVariants
              colorVariants={colorVariants}
              variantItemStyle={isNewPLP ? componentStyle('variantItemNewPLP') : undefined}
            />
          )}
          {isModular && (
            <View style={styles.modular}>
              <Image source={Images.modular} style={styles.modularIcon} />
              <Text style={styles.modularText}>{I18nService.t('discovery:modular')}</Text>
            </View>
          )}
        </View>
      </View>
      {showFavIcon && favouriteOptions && (
        <TileHeart
          isFavourite={favouriteOptions.isFavourite ?? false}
          onPress={toggleLike}
          color={favouriteIconColor}
          isOnDisc={isNewPLP}
          side={heartSide}
          isBelowBadge={labels.some(
            ({ position }) => position === (heartSide === 'left' ? 'topLeft' : 'topRight'),
          )}
        />
      )}
      {hasButton && (
        <View style={textAndButtonContainerStyle}>
          <BasketButton onPress={addToBasket} />
        </View>
      )}
    </Pressable>
  );
}

/** One product in a grid or a rail. It is drawn again only when an input changes: keep callbacks, lists and styles. */
export const ProductListItem = memo(Tile, haveSameInputs) as typeof Tile;

const { black, white, mediumGray, ickyGreen } = theme.colors;

const styles = StyleSheet.create({
  product: { flexGrow: 1 },
  texts: { flexGrow: 1, paddingTop: 4 },
  brand: { minHeight: 28, paddingVertical: 4 },
  // A former price that does not fit beside the price goes below it.
  price: { minHeight: 28, marginTop: 0, flexWrap: 'wrap' },
  newBrand: { fontSize: 12, lineHeight: 18, fontFamily: theme.font.fontFamilies.english.bold },
  newTitle: { fontSize: 12, lineHeight: 18, color: mediumGray },
  spacedTitle: { marginTop: 2, marginBottom: 4 },
  modular: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4 },
  modularIcon: { width: 8, height: 8 },
  modularText: { fontSize: 12, color: ickyGreen },
  buttonPlace: { paddingTop: 12 },
  button: { minHeight: 36, paddingVertical: 0, borderWidth: 1, borderColor: black, backgroundColor: white },
  buttonTitle: { color: black },
});
