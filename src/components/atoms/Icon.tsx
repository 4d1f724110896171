import {
  Pressable,
  type StyleProp,
  Text,
  type TextProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { rowPress } from '#/platform/look/rowPress';
import { type GlyphName, glyphCharacter, isGlyphName } from '#/theme/icons/glyphs';

export interface IconProps extends Omit<TextProps, 'children' | 'onPress' | 'style'> {
  name: GlyphName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

/** What a finger hits reliably. */
const smallestTarget = 44;

/** One glyph of the icon font. */
export function Icon({ name, size = 24, color, style, onPress, ...rest }: IconProps) {
  if (!isGlyphName(name)) return null;
  const glyphStyle: TextStyle = { fontFamily: 'torvane', fontSize: size, lineHeight: size, color };
  const unnamed = !rest.accessibilityLabel && !rest['aria-label'];
  const glyph = (
    <Text
      allowFontScaling={false}
      selectable={false}
      // The character itself means nothing to a screen reader.
      aria-hidden={unnamed || onPress !== undefined}
      {...(onPress ? undefined : rest)}
      style={onPress ? glyphStyle : [glyphStyle, style]}
    >
      {glyphCharacter(name)}
    </Text>
  );
  if (!onPress) return glyph;
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={Math.max(0, (smallestTarget - size) / 2)}
      pressRetentionOffset={rowPress}
      {...(rest as object)}
      onPress={onPress}
      style={style as StyleProp<ViewStyle>}
    >
      {glyph}
    </Pressable>
  );
}
