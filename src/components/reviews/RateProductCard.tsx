import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ReviewProduct } from '#/features/home/models/ProductsToReview';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { I18nService } from '#/i18n/I18nService';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { Icon } from '../atoms/Icon';
import { Image } from '../atoms/Image';
import { Text } from '../atoms/Text';
import { Touchable } from '../atoms/Touchable';
import { StarRating } from '../product/StarRating';
import { ReviewUtils } from './ReviewUtils';

interface Props {
  /** It carries the chosen stars, for the sheet's save and for the review form. */
  product: ReviewProduct;
  navigation: AppNavigation;
  showBottomSheet?: () => void;
  closeBottomSheet?: () => void;
  showWriteAReview?: boolean;
  onRated?: (stars: number) => void;
}

/** The stars keep their size: the picture gives way. */
const pictureSide = theme.viewport.width < 360 ? 72 : 104;

/** A product and five stars to choose from. */
export function RateProductCard({ product, navigation, showBottomSheet, ...props }: Props) {
  const dispatch = useDispatch();
  const [rating, setRating] = useState(product.rating);
  const color = ReviewUtils.buttonTextColor(true);

  const rate = (stars: number) => {
    dispatch(RecommendationActions.sendABTestEvent({ eventName: 'ratings_StarClicked' }));
    product.rating = stars;
    setRating(stars);
    props.onRated?.(stars);
  };
  const write = () => {
    props.closeBottomSheet?.();
    navigation.navigate(RouteNames.addANewReview, { productToReview: product, showBottomSheet });
  };
  return (
    <View style={styles.card}>
      <Image
        source={{ uri: product.imageUrl }}
        width={pictureSide}
        height={pictureSide}
        resizeMode="contain"
      />
      <View style={styles.texts}>
        <Text numberOfLines={2}>{product.name}</Text>
        <Text style={styles.label}>
          {`${I18nService.t('discovery:yourRating').trimEnd()} `}
          <Text textType="bold" style={styles.word}>
            {ReviewUtils.getRatingsWord(rating)}
          </Text>
        </Text>
        <StarRating rating={rating} size={32} starStyles={styles.star} onPress={rate} />
        {rating > 0 && props.showWriteAReview && (
          <Touchable accessibilityRole="link" style={styles.link} onPress={write}>
            <Icon name="empty-reviews" size={20} color={color} />
            <Text style={{ color }}>{I18nService.t('discovery:writeReview')}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16, paddingVertical: 16 },
  texts: { flex: 1, gap: 4 },
  label: { color: theme.colors.coolGray },
  word: { color: theme.colors.jaguar },
  star: { paddingEnd: 6 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
});
