/*
 * Draws a row of at most four square pictures, with a count behind them for the colours that did
 * not fit. A `containerStyle` or `variantItemStyle` from the caller replaces the default style and
 * is not merged with it, so the caller must then set the row direction or the gaps too.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';
import { Image } from '../atoms/Image';
import { Text } from '../atoms/Text';

export interface ColorVariant {
  readonly code: string;
  readonly thumbnail: string;
}

interface Props {
  colorVariants?: readonly ColorVariant[];
  containerStyle?: StyleProp<ViewStyle>;
  variantItemStyle?: StyleProp<ViewStyle>;
}

/**
 * With six colours four pictures are drawn and the count reads "+2"; with exactly four there is no
 * count.
 */
const shown = 4;
/**
 * Shared by the pictures and the box around the count, so that the count fills a place as large as
 * a picture.
 */
const size = 28;

/** The first of a product's colours as small pictures, and how many more there are. */
export const ProductVariants = memo(function ProductVariants({
  colorVariants = [],
  containerStyle = styles.row,
  variantItemStyle = styles.item,
}: Props) {
  // Without this, an empty list would still draw the row and take up its top margin.
  if (colorVariants.length === 0 || !ConfigHelper.isProductVariantPLPEnabled()) return null;
  return (
    <View style={containerStyle}>
      {colorVariants.slice(0, shown).map(({ thumbnail }, place) => (
        <Image
          // biome-ignore lint/suspicious/noArrayIndexKey: a list uses a tile's views again for other products
          key={place}
          source={{ uri: thumbnail }}
          width={size}
          height={size}
          resizeMode="cover"
          style={variantItemStyle}
        />
      ))}
      {colorVariants.length > shown && (
        <View style={styles.more}>
          <Text style={styles.count}>
            {StringUtils.getLTRUnicodeEmbededText(`+${colorVariants.length - shown}`)}
          </Text>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 8 },
  item: { marginEnd: 8 },
  more: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 14, color: theme.colors.lighterSage },
});
