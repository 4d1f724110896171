import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { openProduct } from '#/links/openProduct';
import type { ProductDetail } from '#/models/ProductDetail';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { Text } from '../../atoms/Text';
import { Touchable } from '../../atoms/Touchable';
import { extendedSizeTextKey } from './extendedSizeTextKey';

interface Props {
  data: ProductDetail;
  navigationType: 'push' | 'replace';
  /** Told first: a sheet closes here. */
  onExtendedSizeClick?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Leads to the same product in plus or in regular sizes. Nothing where there is none. */
export function ExtendedSizeLink({ data, navigationType, onExtendedSizeClick, style }: Props) {
  const navigation = useAppNavigation();
  const textKey = ConfigHelper.isExtendedSizesEnabled() && extendedSizeTextKey(data);
  if (!textKey) return null;
  const open = () => {
    onExtendedSizeClick?.();
    openProduct(
      navigation,
      { code: data.extendedProductCode, name: data.extendedProductName },
      navigationType,
    );
  };
  return (
    <Touchable accessibilityRole="link" style={[styles.box, style]} onPress={open}>
      <Text type="small" style={styles.link}>
        {I18nService.t(textKey)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: 2, backgroundColor: theme.colors.whiteSmoke },
  link: { textAlign: 'center', textDecorationLine: 'underline' },
});
