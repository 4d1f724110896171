import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

interface Props {
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A pill in the gallery's upper corner. */
export const ViewSimilarButton = ({ style, onPress }: Props) => (
  <Touchable accessibilityRole="button" hitSlop={8} style={[styles.pill, style]} onPress={onPress}>
    <Image source={Images.viewSimilar} style={styles.icon} />
    <Text type="smaller" style={styles.label}>
      {I18nService.t('discovery:viewSimilar')}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: 12,
    end: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: theme.colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.08)',
  },
  icon: { width: 16, height: 16 },
  label: { color: theme.colors.jaguar },
});
