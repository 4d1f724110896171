import isEqual from 'fast-deep-equal';
import { memo, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import type { ProductRecommendations } from '#/models/ProductRecommendations';
import { theme } from '#/theme/theme';
import { Divider } from '../atoms/Divider';
import { ProductCarouselRail, type RailButton } from '../cms/rail/ProductCarouselRail';
import { useStableCallback } from '../hooks/useStableCallback';

interface Props {
  recommendations?: ProductRecommendations | null;
  containerStyle?: StyleProp<ViewStyle>;
  listStyle?: StyleProp<ViewStyle>;
  isDividerPresent?: boolean;
  /** Stands in front of the rail's name in reports. */
  recommendationsScreenID?: string;
  /** A button under each product, which loads it and then calls `onRailClicked`. */
  isRecommendationCartEnabled?: boolean;
  recAddToBasketTitle?: string;
  onRailClicked?: () => void;
  showCarousalHeader?: boolean;
  showFooterDivider?: boolean;
  buttonRight?: RailButton;
  onCmsRailPress?: (code: string, name: string) => void;
}

/** A rail of recommended products, which tells the engine that it was seen and what was pressed in it. */
export function ProductRecommendationsComponent({ recommendations, buttonRight, ...props }: Props) {
  const dispatch = useDispatch();

  const isRecommendationImpressionFired = useRef(false);
  useEffect(() => {
    if (!recommendations || isRecommendationImpressionFired.current) return;
    isRecommendationImpressionFired.current = true;
    dispatch(
      RecommendationActions.sendEndcapImpressionEvent({
        productRecommendations: recommendations,
        products: recommendations.products,
        startRange: 0,
        endRange: 100,
      }),
    );
  }, [dispatch, recommendations]);

  // The rail is not drawn again for a new callback, and must still reach the newest.
  const onRailClicked = useStableCallback(() => props.onRailClicked?.());
  const onButtonPress = useStableCallback(() => buttonRight?.onPress());
  const onPress = useStableCallback((code: string, name: string) => {
    if (!recommendations) return;
    const { products, template } = recommendations;
    const slotIndex = products.findIndex((product) => product.code === code);
    const product = products[slotIndex];
    if (product) dispatch(AnalyticsActions.trackProductRecommendationClick({ product, template }));
    props.onCmsRailPress?.(code, name);
    if (product)
      dispatch(
        RecommendationActions.sendEndcapClickEvent({
          productRecommendations: recommendations,
          product,
          slotIndex,
        }),
      );
  });

  if (!recommendations?.products.length) return null;
  return (
    <Rail
      {...props}
      recommendations={recommendations}
      buttonRight={buttonRight && { ...buttonRight, onPress: onButtonPress }}
      onRailClicked={onRailClicked}
      onCmsRailPress={onPress}
    />
  );
}

const Rail = memo(
  ({
    recommendations: { title, products, template },
    containerStyle,
    listStyle,
    isDividerPresent = true,
    onCmsRailPress,
    ...carousel
  }: Props & { recommendations: ProductRecommendations }) => (
    <>
      <ProductCarouselRail
        {...carousel}
        isRecommendationRail
        productListData={{ title, products, listStyle, isBuyAgain: template === 'buyagain' }}
        containerStyle={[styles.rail, containerStyle]}
        onPress={onCmsRailPress}
      />
      {isDividerPresent && <Divider containerStyles={styles.divider} />}
    </>
  ),
  (before, after) => isEqual(before.recommendations, after.recommendations),
);

const styles = StyleSheet.create({
  rail: { marginBottom: theme.layout.homeLayoutVerticalMargin },
  divider: { marginHorizontal: theme.layout.screenPadding },
});
