import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { GAActions } from '#/events/GAActions';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { useImpression } from '../tracking/useImpression';
import type { SectionProps } from '../useProductPage';
import { usePageHeart } from './usePageHeart';

const { colors } = theme;

/** The product's name and its heart. */
export function TitleSection({ page: { product, isSimplified } }: SectionProps) {
  // Favourites are kept by colour. Of a product without colours, the chosen variant is a size.
  const code = product.hasSizeVariants ? product.colorVariantCode || product.code : product.productCode;
  const { isFavourite, toggleLike } = usePageHeart(code, product);
  useImpression(GAActions.addToFavourites);
  return (
    <View style={styles.row}>
      <Text
        type="large"
        textType={isSimplified ? 'normal' : 'bold'}
        accessibilityRole="header"
        style={styles.name}
        {...AutomationUtils.testProps('txtProductTitle')}
      >
        {product.name}
      </Text>
      {product.purchasable && (
        <Icon
          name={isFavourite ? 'favourite-filled' : 'favourite-outline'}
          color={isFavourite ? colors.frenchRose : colors.lightGrayTwo}
          size={isSimplified ? 22 : 30}
          aria-selected={isFavourite}
          onPress={toggleLike}
          accessibilityLabel={I18nService.t('screenTitle:favourites')}
          {...AutomationUtils.testProps('icoFavourite')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 16 },
  name: { flex: 1 },
});
