/*
 * Puts a cancel icon before a text, both in the same colour; the caller's styles for the row and
 * the text follow the defaults and win where both set a property.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { theme } from '#/theme/theme';
import { Icon } from '../atoms/Icon';
import { Text } from '../atoms/Text';

interface Props {
  /**
   * When left out, the icon stands alone.
   */
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  outOfStockTextStyle?: StyleProp<TextStyle>;
}

/** The line under a product in a list that is sold out. */
export const OutOfStockView = ({ text = '', containerStyle, iconStyle, outOfStockTextStyle }: Props) => (
  <View style={[styles.row, containerStyle]}>
    <Icon name="cancel" size={15} color={theme.colors.tomato} style={iconStyle} />
    <Text type="small" textType="bold" style={[styles.text, outOfStockTextStyle]}>
      {text}
    </Text>
  </View>
);

/**
 * `flexShrink` lets a long text wrap beside the icon instead of running past the row's edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1, color: theme.colors.tomato },
});
