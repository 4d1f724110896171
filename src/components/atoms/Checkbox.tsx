import type { ReactElement } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Icon } from './Icon';
import { Text, type TextSize } from './Text';

interface Props {
  label?: string;
  /** Stands in place of the label's text. */
  labelView?: ReactElement;
  labelFirst?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  textType?: TextSize;
  selected?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  iconSelectedStyle?: StyleProp<TextStyle>;
  secondaryIcon?: ImageSourcePropType;
  secodIconStyle?: StyleProp<ImageStyle>;
  /** Stands in place of the second icon, where there is one. */
  secondIConView?: ReactElement;
  containerTestId?: string;
  labelTestId?: string;
  iconTestId?: string;
}

/** Draws a tick box and its label; a `ChoiceArea` around it takes the press and tells the state. */
export function Checkbox({
  label = '',
  labelView,
  labelFirst = false,
  labelStyle,
  textType = 'regular',
  selected = false,
  containerStyle,
  iconSize = 20,
  iconStyle,
  iconSelectedStyle,
  secondaryIcon,
  secodIconStyle,
  secondIConView,
  containerTestId = 'viwCheckbox',
  labelTestId = 'lblCheckbox',
  iconTestId = 'icoCheckbox',
}: Props) {
  const labelElement = labelView ?? (
    <Text
      type={textType}
      textType="medium"
      style={[labelFirst ? styles.firstLabel : styles.label, labelStyle]}
      {...AutomationUtils.testProps(labelTestId)}
    >
      {label}
    </Text>
  );
  return (
    <View style={[styles.row, containerStyle]} {...AutomationUtils.testProps(containerTestId)}>
      {labelFirst && labelElement}
      <Icon
        name={selected ? 'checkbox-on' : 'checkbox-off'}
        size={iconSize}
        color={selected ? theme.colors.primaryColor : theme.colors.gray}
        style={selected ? iconSelectedStyle : iconStyle}
        {...AutomationUtils.testProps(iconTestId)}
      />
      {secondaryIcon &&
        (secondIConView ?? (
          <Image source={secondaryIcon} resizeMode="contain" style={[styles.secondIcon, secodIconStyle]} />
        ))}
      {!labelFirst && labelElement}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  label: { marginStart: 8, flexShrink: 1 },
  firstLabel: { marginEnd: 8, flexShrink: 1 },
  secondIcon: { width: 15, height: 18 },
});
