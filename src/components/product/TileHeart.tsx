import { memo } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { rowPress } from '#/platform/look/rowPress';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { choiceProps } from '#/platform/views/choiceProps';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Icon } from '../atoms/Icon';

interface Props {
  isFavourite: boolean;
  onPress: () => void;
  /** Of the empty heart. */
  color?: string;
  size: number;
  /** The new listing's heart lies on a white disc. */
  isOnDisc?: boolean;
  style: StyleProp<ViewStyle>;
}

const { frenchRose, lightGrayTwo, black, white } = theme.colors;

/** It knows no product: a list that uses a tile again for another one leaves the heart as it is. */
export const TileHeart = memo(function TileHeart({
  isFavourite,
  onPress,
  color,
  size,
  isOnDisc,
  style,
}: Props) {
  const identifier = AutomationUtils.testProps('icoFavourite');
  return (
    <Pressable
      {...choiceProps('checkbox', isFavourite)}
      accessibilityLabel={I18nService.t('screenTitle:favourites')}
      hitSlop={10}
      pressRetentionOffset={rowPress}
      onPress={onPress}
      style={[style, isOnDisc && styles.disc, isOnDisc && isFavourite && styles.solid]}
      {...identifier}
    >
      {isOnDisc && isFavourite ? (
        <Image source={Images.blackHeart} style={styles.picture} />
      ) : (
        <Icon
          name={isFavourite ? 'favourite-filled' : 'favourite-outline'}
          size={isOnDisc ? 20 : size}
          color={isFavourite ? frenchRose : (color ?? (isOnDisc ? black : lightGrayTwo))}
          {...identifier}
        />
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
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
