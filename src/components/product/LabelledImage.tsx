import { memo, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TransformedBadge } from '#/features/search/BadgeUtils';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Image } from '../atoms/Image';
import { useStableCallback } from '../hooks/useStableCallback';
import { Badge } from './Badge';
import type { FavouriteOptions } from './FavouriteOptions';
import { haveSameInputs } from './haveSameInputs';
import { TileHeart } from './TileHeart';

interface Props {
  height: number;
  width: number;
  /** The picture's address; without one the brand's sign stands in its place. */
  source?: string;
  /** What the picture shows, for those who cannot see it. */
  description?: string;
  testId?: string;
  showFavIcon?: boolean;
  favouriteOptions?: FavouriteOptions;
  favouriteIconColor?: string;
  favouriteIconPosition?: 'left' | 'right';
  favIconSize?: number;
  favIconStyle?: StyleProp<ViewStyle>;
  /** Draws the new listing's heart. */
  isNewPlpFavoriteSelected?: boolean;
  badges?: readonly TransformedBadge[];
  bottomLeftBadgeStyle?: StyleProp<ViewStyle>;
  bottomRightBadgeStyle?: StyleProp<ViewStyle>;
}

/** A tile's picture with its badges and its heart. */
export const LabelledImage = memo(function LabelledImage({
  height,
  width,
  source,
  description,
  testId = '',
  showFavIcon = true,
  favouriteOptions,
  favouriteIconColor,
  favouriteIconPosition = 'left',
  favIconSize = 23,
  favIconStyle = styles.heart,
  isNewPlpFavoriteSelected,
  badges = [],
  bottomLeftBadgeStyle = styles.bottomLeft,
  bottomRightBadgeStyle = styles.bottomRight,
}: Props) {
  const corners = {
    topLeft: styles.topLeft,
    topRight: styles.topRight,
    bottomLeft: bottomLeftBadgeStyle,
    bottomRight: bottomRightBadgeStyle,
  };
  const side = favouriteOptions?.favIconPosition ?? favouriteIconPosition;
  const isCornerTaken = badges.some(
    ({ position }) => position === (side === 'left' ? 'topLeft' : 'topRight'),
  );
  const heartStyle = useMemo(
    () => [favIconStyle, side === 'left' ? styles.atStart : styles.atEnd, isCornerTaken && styles.belowBadge],
    [favIconStyle, side, isCornerTaken],
  );
  const toggleLike = useStableCallback(() => {
    if (!favouriteOptions) return;
    const { isFavourite, productId, product } = favouriteOptions;
    favouriteOptions.toggleLike({ isFavourite: !isFavourite, productId, product });
  });
  return (
    <View
      style={{ height, width }}
      {...AutomationUtils.testProps(`viwProductImage${testId}`)}
      accessible={false}
    >
      <View {...AutomationUtils.testProps('imgLogo')} accessible={false}>
        <Image
          source={{ uri: source }}
          height={height}
          width={width}
          resizeMode="cover"
          prefix={`ProductImage${testId}`}
          description={description}
        />
      </View>
      {badges.map(({ position, title, color, textColor }, place) =>
        position ? (
          <Badge
            // biome-ignore lint/suspicious/noArrayIndexKey: a list uses a tile's views again for other products
            key={place}
            title={title.toUpperCase()}
            textType="bold"
            badgeColor={color}
            textColor={textColor}
            badgeStyle={[styles.badge, corners[position]]}
          />
        ) : null,
      )}
      {showFavIcon && favouriteOptions && (
        <TileHeart
          isFavourite={favouriteOptions.isFavourite ?? false}
          onPress={toggleLike}
          color={favouriteIconColor}
          size={favIconSize}
          isOnDisc={isNewPlpFavoriteSelected}
          style={heartStyle}
        />
      )}
    </View>
  );
}, haveSameInputs);

const styles = StyleSheet.create({
  heart: { position: 'absolute', top: 8 },
  belowBadge: { marginTop: 28 },
  atStart: { start: 7 },
  atEnd: { end: 7 },
  badge: { maxWidth: '100%' },
  topLeft: { top: 0, start: 0 },
  topRight: { top: 0, end: 0 },
  bottomLeft: { bottom: 0, start: 0 },
  bottomRight: { bottom: 0, end: 0 },
});
