import { useContext } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '#/theme/theme';
import { dropdownName } from '../../atoms/dropdown/dropdownName';
import { Icon } from '../../atoms/Icon';
import { Text } from '../../atoms/Text';
import { Touchable } from '../../atoms/Touchable';
import { FieldLabel } from '../../forms/FieldLabel';

interface Props {
  placeHolder: string;
  onDropdownPress?: () => void;
  iconSize?: number;
  iconColor?: string;
  iconStyle?: StyleProp<TextStyle>;
  /** Of the frame, on both phones. */
  iosDropdownStyle?: StyleProp<ViewStyle>;
}

/** Looks like a drop-down field; the list is the caller's. */
export const DropdownView = ({ iconSize = 20, iconColor = theme.colors.silverDark, ...props }: Props) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={dropdownName(useContext(FieldLabel), props.placeHolder)}
    style={[styles.frame, props.iosDropdownStyle]}
    onPress={props.onDropdownPress}
  >
    <Text type="regular" numberOfLines={1} style={styles.text}>
      {props.placeHolder}
    </Text>
    <Icon name="chevron-down" size={iconSize} color={iconColor} style={props.iconStyle} />
  </Touchable>
);

const styles = StyleSheet.create({
  frame: {
    ...theme.form.dropdownContainer,
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 12,
    paddingEnd: 12,
  },
  text: { flex: 1 },
});
