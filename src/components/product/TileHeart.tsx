/*
 * Draws the favourite toggle in an upper corner of a tile, as a checkbox that is checked while
 * `isFavourite` is true. It keeps no state: a press only calls `onPress`, and the heart changes
 * once the caller passes another `isFavourite`. A favourite on a disc is a picture on solid white;
 * the other cases are an icon, with or without a half-transparent disc.
 */
import { memo } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { rowPress } from '#/platform/look/rowPress';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { choiceProps } from '#/platform/views/choiceProps';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Icon } from '../atoms/Icon';
import { belowBadge } from './belowBadge';

interface Props {
  isFavourite: boolean;
  /**
   * Gets no argument, so the caller's handler must itself know the product and the direction of
   * the change.
   */
  onPress: () => void;
  /** Of the empty heart. */
  color?: string;
  /** The new listing's heart lies on a white disc. */
  isOnDisc?: boolean;
  /** "left" is where the line starts. */
  side: 'left' | 'right';
  /**
   * Adds a margin of 28 to the top offset of 8, which puts the heart 36 below the edge.
   */
  isBelowBadge: boolean;
}

const { frenchRose, lightGrayTwo, black, white } = theme.colors;

/** It knows no product: a list that uses a tile again for another one leaves the heart as it is. */
export const TileHeart = memo(function TileHeart({
  isFavourite,
  onPress,
  color,
  isOnDisc,
  side,
  isBelowBadge,
}: Props) {
  // Goes to the pressable and to the icon, but not to the picture that a favourite on a disc
  // shows.
  const identifier = AutomationUtils.testProps('icoFavourite');
  return (
    <Pressable
      {...choiceProps('checkbox', isFavourite)}
      accessibilityLabel={I18nService.t('screenTitle:favourites')}
      hitSlop={10}
      pressRetentionOffset={rowPress}
      onPress={onPress}
      style={[
        styles.heart,
        styles[side],
        isBelowBadge && styles.belowBadge,
        isOnDisc && styles.disc,
        isOnDisc && isFavourite && styles.solid,
      ]}
      {...identifier}
    >
      {isOnDisc && isFavourite ? (
        <Image source={Images.blackHeart} style={styles.picture} />
      ) : (
        <Icon
          name={isFavourite ? 'favourite-filled' : 'favourite-outline'}
          size={isOnDisc ? 20 : 23}
          color={isFavourite ? frenchRose : (color ?? (isOnDisc ? black : lightGrayTwo))}
          {...identifier}
        />
      )}
    </Pressable>
  );
});

/**
 * `solid` must come after `disc` in the style list above, or the half-transparent background would
 * win over the white.
 */
const styles = StyleSheet.create({
  heart: { position: 'absolute', top: 8 },
  belowBadge,
  left: { start: 7 },
  right: { end: 7 },
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  solid: { backgroundColor: white },
  picture: { width: 20, height: 20 },
});
