import type { ComponentType } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { isSecondTap } from '#/platform/device/isSecondTap';
import { ripple } from '#/platform/look/ripple';
import { rowPress } from '#/platform/look/rowPress';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { ColorRecord } from '#/theme/colors/getFallBackColor';
import type { GlyphName } from '#/theme/icons/glyphs';
import { lineLimit } from '#/theme/lineLimit';
import { useTheme } from '#/theme/useTheme';
import { buttonLook, disabledLook } from './buttonLooks';
import { Icon } from './Icon';
import { Label } from './Label';
import { Text } from './Text';
import { Title } from './Title';
import { useDebouncedPress } from './useDebouncedPress';
import type { TextAtomProps, TextWeight } from './useTextAtom';

export interface ButtonProps extends Pick<PressableProps, 'hitSlop' | 'accessibilityLabel'> {
  type?: 'filled' | 'ghost' | 'rounded' | 'link';
  size?: 'regular' | 'small' | 'large';
  title?: string;
  textFieldType?: 'text' | 'label' | 'title';
  textType?: TextWeight;
  numberOfLines?: number;
  adjustsFontSizeToFit?: boolean;
  maxFontSizeMultiplier?: number;
  titleStyle?: StyleProp<TextStyle>;
  /** Colour classes "<group>:<key>" of the brand: they win over every other colour. */
  textClassName?: string;
  iconClassname?: string;
  viewClassName?: string;
  icon?: GlyphName;
  iconSize?: number;
  iconColor?: string;
  iconStyle?: StyleProp<TextStyle>;
  iconRight?: boolean;
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  /** Picture and title stand together after the glyph. */
  buttonImageTextLeftAlligned?: boolean;
  disabled?: boolean;
  /** Takes no press either, but looks as ever. */
  isLocked?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** For the container and the title alike. */
  containerDisabledStyle?: StyleProp<TextStyle>;
  touchableStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** For a control that gives its place to another, and for that one: the second half of a double tap lands on it. */
  ignoresSecondTap?: boolean;
  onPressIndex?: (index?: number) => void;
  index?: number;
  testIdButton?: string;
  testIdTitle?: string;
  testIdIcon?: string;
}

const atoms: Record<string, ComponentType<TextAtomProps<string>> | undefined> = {
  label: Label as ComponentType<TextAtomProps<string>>,
  title: Title as ComponentType<TextAtomProps<string>>,
};

/** A filled outline would keep its black border. */
const brandColors = (colors?: ColorRecord): ColorRecord | undefined =>
  colors?.backgroundColor ? { borderColor: colors.backgroundColor, ...colors } : colors;

/** Small buttons are lower than a finger. */
const smallSlop = { top: 6, bottom: 6 };

export function Button({
  type = 'filled',
  size = 'regular',
  title,
  textFieldType = 'text',
  textType = 'normal',
  numberOfLines = lineLimit(1),
  adjustsFontSizeToFit = false,
  maxFontSizeMultiplier,
  titleStyle,
  textClassName,
  iconClassname,
  viewClassName,
  icon,
  iconSize = 15,
  iconColor,
  iconStyle,
  iconRight = false,
  image,
  imageStyle,
  buttonImageTextLeftAlligned = false,
  disabled = false,
  isLocked = false,
  containerStyle,
  containerDisabledStyle,
  touchableStyle,
  onPress,
  ignoresSecondTap = false,
  onPressIndex,
  index,
  testIdButton = 'testIdButton',
  testIdTitle = 'testIdTitle',
  testIdIcon = 'testIdIcon',
  hitSlop = size === 'regular' ? undefined : smallSlop,
  accessibilityLabel,
}: ButtonProps) {
  const { componentColor } = useTheme().color.getAllColor;
  const press = useDebouncedPress(() => {
    onPressIndex?.(index);
    onPress?.();
  });
  const look = buttonLook(type);
  const TitleAtom = atoms[textFieldType] ?? (Text as ComponentType<TextAtomProps<string>>);

  const titleView = !!title && (
    <TitleAtom
      type={size}
      textType={textType}
      numberOfLines={numberOfLines}
      adjustsFontSizeToFit={adjustsFontSizeToFit}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={[
        styles.title,
        { color: look.color },
        titleStyle,
        disabled && [{ color: disabledLook.color }, containerDisabledStyle],
        textClassName && componentColor(textClassName),
      ]}
      {...AutomationUtils.testProps(testIdTitle)}
    >
      {title}
    </TitleAtom>
  );
  const imageView = image && <Image source={image} resizeMode="cover" style={imageStyle} />;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      android_ripple={ripple}
      disabled={disabled || isLocked}
      hitSlop={hitSlop}
      pressRetentionOffset={rowPress}
      onPress={(event) => (ignoresSecondTap && isSecondTap(event)) || press()}
      style={({ pressed }) => [touchableStyle, pressed && !ripple && styles.pressed]}
      {...AutomationUtils.testProps(testIdButton)}
    >
      <View
        style={[
          styles.container,
          size === 'regular' ? styles.regular : styles.small,
          iconRight && styles.reversed,
          { justifyContent: icon ? 'space-between' : 'center' },
          look.container,
          disabled && [disabledLook.container, containerDisabledStyle as StyleProp<ViewStyle>],
          containerStyle,
          viewClassName && brandColors(componentColor(viewClassName)),
        ]}
      >
        {!!icon && (
          <Icon
            name={icon}
            size={iconSize}
            color={disabled ? disabledLook.color : (iconColor ?? look.color)}
            style={[styles.icon, iconStyle, iconClassname && componentColor(iconClassname)]}
            {...AutomationUtils.testProps(testIdIcon)}
          />
        )}
        {buttonImageTextLeftAlligned ? (
          <View style={styles.group}>
            {imageView}
            {titleView}
          </View>
        ) : (
          <>
            {titleView}
            {imageView}
          </>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center' },
  regular: { paddingHorizontal: 16, paddingVertical: 8 },
  small: { paddingHorizontal: 8, paddingVertical: 4 },
  reversed: { flexDirection: 'row-reverse' },
  title: { textAlign: 'center', paddingVertical: 5, flexShrink: 1 },
  icon: { paddingHorizontal: 2 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  pressed: { opacity: 0.8 },
});
