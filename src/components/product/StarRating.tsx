import { memo } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { platformOS } from '#/platform/device/platformOS';
import { choiceProps } from '#/platform/views/choiceProps';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';
import { Icon } from '../atoms/Icon';

interface Props {
  rating?: number;
  isDisabled?: boolean;
  size?: number;
  maxStars?: number;
  containerStyles?: StyleProp<ViewStyle>;
  starStyles?: StyleProp<ViewStyle>;
  /** A glyph, or a picture of the whole star. */
  halfStarIconName?: GlyphName | ImageSourcePropType;
  onPress?: (rating: number) => void;
}

const { starRatingActive, lightGray } = theme.colors;

interface StarProps {
  /** 0, 0.5 or 1. */
  fill: number;
  size: number;
  half: GlyphName | ImageSourcePropType;
  style: StyleProp<ViewStyle>;
}

/** From one tile's rating to the next, most stars stay as they are. */
const Star = memo(function Star({ fill, size, half, style }: StarProps) {
  const isHalf = fill === 0.5;
  return (
    <View style={[styles.star, style]}>
      {isHalf && typeof half !== 'string' ? (
        <Image source={half} style={{ width: size, height: size }} />
      ) : (
        <Icon name="ios-star" size={size} color={fill === 1 ? starRatingActive : lightGray} />
      )}
      {isHalf && typeof half === 'string' && (
        <Icon name={half} size={size} color={starRatingActive} style={styles.over} />
      )}
    </View>
  );
});

const toHalves = (rating: number) => Math.round(rating * 2) / 2;

/** What stars tell those who cannot see them. */
export const spokenStars = (rating: number, maxStars = 5) => `${toHalves(rating)}/${maxStars}`;

/** Stars, filled to the nearest half. */
export const StarRating = memo(function StarRating({
  rating = 0,
  isDisabled = false,
  size = 16,
  maxStars = 5,
  containerStyles,
  starStyles,
  halfStarIconName = 'ios-star-half',
  onPress,
}: Props) {
  const filled = toHalves(rating);
  const starAt = (value: number) => (
    <Star
      key={value}
      fill={Math.min(1, Math.max(0, filled - value + 1))}
      size={size}
      half={halfStarIconName}
      style={starStyles}
    />
  );
  const values = Array.from({ length: maxStars }, (_, index) => index + 1);

  if (isDisabled || !onPress)
    return (
      <View
        // On Android it would be an element of its own also within a button.
        accessible={platformOS() === 'ios'}
        // There React Native would leave out the view, and its name with it.
        collapsable={false}
        role="img"
        aria-label={spokenStars(rating, maxStars)}
        style={[styles.row, containerStyles]}
      >
        {values.map(starAt)}
      </View>
    );
  return (
    <View role="radiogroup" style={[styles.row, containerStyles]}>
      {values.map((value) => (
        <Pressable
          key={value}
          {...choiceProps('radio', value === filled)}
          aria-label={spokenStars(value, maxStars)}
          onPress={() => onPress(value)}
        >
          {starAt(value)}
        </Pressable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // The filled half of a star faces the start of the line.
  star: I18nService.isRTL ? { transform: [{ scaleX: -1 }] } : {},
  over: { position: 'absolute' },
});
