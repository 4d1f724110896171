import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import type { Filter } from '#/features/search/Filter';
import { SearchButtonType } from '#/features/search/SearchButtonType';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { facetTitle } from '../filters/facetTitle';

interface Props {
  sort?: Filter;
  isNewPLP: boolean;
  /** The best sellers' order is marked while it is chosen. */
  hasBestSellers: boolean;
  onSortPress: () => void;
  onRefinePress: () => void;
}

/** The bar with a listing's two buttons. */
export function ProductSearchFacetOption({
  sort,
  isNewPLP,
  hasBestSellers,
  onSortPress,
  onRefinePress,
}: Props) {
  const refine = facetTitle(SearchButtonType.refine);
  const item = (label: string, picture: ImageSourcePropType, onPress: () => void, isMarked = false) => (
    <Touchable role="button" style={styles.item} onPress={onPress}>
      {isMarked && <View style={styles.dot} />}
      {isNewPLP && <Image source={picture} resizeMode="contain" style={styles.picture} />}
      <Text textType="medium">{label}</Text>
      {!isNewPLP && <Icon name="chevron-down" size={16} />}
    </Touchable>
  );
  return (
    <View style={styles.bar}>
      {sort &&
        item(facetTitle(sort.title), Images.sort, onSortPress, hasBestSellers && sort.bestSellerActive)}
      {sort && <View style={styles.line} />}
      {item(isNewPLP && refine === SearchButtonType.refine ? 'Filter' : refine, Images.filter, onRefinePress)}
    </View>
  );
}

const { lightGray, watermelon } = theme.colors;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1, borderBottomWidth: 1, borderColor: lightGray },
  item: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 46,
  },
  line: { width: 1, marginVertical: 10, backgroundColor: lightGray },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: watermelon },
  picture: { width: 16, height: 16 },
});
