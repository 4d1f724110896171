import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';
import { Icon } from './Icon';
import { Text } from './Text';
import type { TextWeight } from './useTextAtom';

interface Props {
  title?: string;
  subtitle?: string;
  selected?: boolean;
  /** Leaves the icon and the title out. */
  hideLabel?: boolean;
  radioSize?: number;
  radioStyle?: StyleProp<ViewStyle>;
  radioContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  titleTextType?: TextWeight;
  subTitleStyle?: StyleProp<TextStyle>;
  subtitleTextType?: TextWeight;
  icon?: GlyphName;
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  /** Colour classes "<group>:<key>" of the brand: of the ring and of the dot. */
  viewClassName?: string;
  textClassName?: string;
}

/** Draws a ring, with a dot when it is selected, and its texts; a `ChoiceArea` around it takes the press and tells the state. */
export function RadioButton({
  title = '',
  subtitle = '',
  selected = false,
  hideLabel = false,
  radioSize = 20,
  radioStyle,
  radioContainerStyle,
  textStyle,
  titleTextType,
  subTitleStyle,
  subtitleTextType,
  icon,
  iconSize = 25,
  iconStyle,
  viewClassName,
  textClassName,
}: Props) {
  const { componentColor } = useTheme().color.getAllColor;
  const ring: ViewStyle = {
    width: radioSize,
    height: radioSize,
    borderRadius: radioSize / 2,
    borderColor: selected ? theme.colors.aquaTwo : theme.colors.lightGrayTwo,
  };
  const dot: ViewStyle = { width: radioSize / 2, height: radioSize / 2, borderRadius: radioSize / 4 };
  return (
    <View style={radioStyle}>
      <View style={[styles.row, radioContainerStyle]} {...AutomationUtils.testProps('vRadioButton')}>
        <View
          style={[styles.ring, ring, selected && viewClassName ? componentColor(viewClassName) : undefined]}
        >
          {selected && (
            <View style={[styles.dot, dot, textClassName ? componentColor(textClassName) : undefined]} />
          )}
        </View>
        {!hideLabel && (
          <View style={styles.label}>
            {icon && <Icon name={icon} size={iconSize} style={[styles.icon, iconStyle]} />}
            <Text type="regular" textType={titleTextType} style={[styles.title, textStyle]}>
              {title}
            </Text>
          </View>
        )}
      </View>
      {subtitle !== '' && (
        <Text
          type="small"
          textType={subtitleTextType}
          style={[{ marginStart: radioSize + 12 }, subTitleStyle]}
        >
          {subtitle}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  dot: { backgroundColor: theme.colors.primaryColor },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { marginStart: 5 },
  title: { marginStart: 5, flexShrink: 1 },
});
