import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { ProductSibling } from '#/features/search/models/ProductSibling';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { SearchUtils } from '#/features/search/SearchUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';
import { Label } from '../atoms/Label';

type Sibling = Pick<ProductSibling, 'code' | 'colorCode' | 'shadeImage' | 'thumbnail'>;

interface Props {
  colorVariants?: readonly Sibling[];
  productDetails?: Pick<SearchProduct, 'color' | 'thumbnailImage'>;
  shouldShowSelfColorVariantSwatch?: boolean;
  shouldShowSelfThumbnailVariantSwatch?: boolean;
  variantsLimit?: number;
}

interface Face {
  readonly source: ImageSourcePropType;
  readonly backgroundColor?: string;
}

const dot = (color: string): Face => ({
  source: Images.whiteSwatch,
  backgroundColor: SearchUtils.getColorCode(color),
});

/** Only a colour of one word can be in the table of colours. */
function faceOf({ shadeImage, colorCode: { en = '' }, thumbnail }: Sibling): Face {
  if (shadeImage) return { source: { uri: shadeImage } };
  return en && !en.includes(' ') ? dot(en) : { source: { uri: thumbnail } };
}

function Swatch({ source, backgroundColor, overlap }: Face & { overlap: number }) {
  return (
    <View style={[styles.ring, { marginStart: -overlap }]}>
      <Image source={source} style={[styles.face, { backgroundColor }]} />
    </View>
  );
}

/** A product's colours as overlapping circles, and how many more there are. */
export function ColorSwatches({
  colorVariants = [],
  productDetails,
  shouldShowSelfColorVariantSwatch = false,
  shouldShowSelfThumbnailVariantSwatch = false,
  variantsLimit = 4,
}: Props) {
  if (colorVariants.length === 0) return null;
  return (
    <View style={styles.row}>
      {productDetails && shouldShowSelfColorVariantSwatch && (
        <Swatch {...dot(productDetails.color)} overlap={2} />
      )}
      {productDetails && shouldShowSelfThumbnailVariantSwatch && (
        <Swatch source={{ uri: productDetails.thumbnailImage }} overlap={2} />
      )}
      {colorVariants.slice(0, variantsLimit).map((sibling) => (
        <Swatch key={sibling.code} {...faceOf(sibling)} overlap={4} />
      ))}
      {colorVariants.length > variantsLimit && (
        <Label style={styles.count}>
          {StringUtils.getLTRUnicodeEmbededText(`+${colorVariants.length - variantsLimit}`)}
        </Label>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  ring: { width: 18, height: 18, borderRadius: 9, borderWidth: 2, borderColor: theme.colors.white },
  face: { width: 14, height: 14, borderRadius: 7 },
  count: { fontSize: 12, color: theme.colors.gray },
});
