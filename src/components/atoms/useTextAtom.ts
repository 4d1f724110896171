import type { ReactNode } from 'react';
import { StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { inPlainWords } from '#/alerts/inPlainWords';
import { isTechnical } from '#/http/technicalTexts';
import { I18nService } from '#/i18n/I18nService';
import { textStart } from '#/platform/look/mirror';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';

export type TextWeight = 'normal' | 'regular' | 'medium' | 'bold';

export interface TextAtomProps<Type> extends TextProps {
  /** The size; "small" unless said otherwise. */
  type?: Type;
  /** The weight; "normal" unless said otherwise. */
  textType?: TextWeight;
  /** Grey, for what matters less. */
  isMuted?: boolean;
}

type SizeStyles<Type extends string> = Record<Type | 'small', TextStyle>;

const { muted } = StyleSheet.create({ muted: { color: theme.colors.mediumGray } });

/** Arabic letters are drawn two points smaller; the direction stays the same for the whole run. */
export const textSize = (fontSize: number, lineHeight: number): TextStyle => ({
  fontSize: I18nService.isRTL ? fontSize - 2 : fontSize,
  lineHeight,
  ...textStart,
});

/** Android's largest setting. At an iPhone's, bars and buttons would leave no room for the page. */
const largestLetters = 2;

function inShopWords(content: ReactNode): ReactNode {
  if (typeof content === 'string') return inPlainWords(content);
  return Array.isArray(content) && content.some(isTechnical) ? content.map(inShopWords) : content;
}

/** The platform's text properties for a text of this size and weight in the brand's face. */
export function useTextAtom<Type extends string>(
  sizes: SizeStyles<Type>,
  {
    type,
    textType = 'normal',
    isMuted,
    style,
    maxFontSizeMultiplier = largestLetters,
    children,
    ...rest
  }: TextAtomProps<Type>,
): TextProps {
  const { fontStyle } = useTheme().style.getAllStyle;
  const sizeStyle = type && Object.hasOwn(sizes, type) ? sizes[type] : sizes.small;
  return {
    ...rest,
    children: inShopWords(children),
    maxFontSizeMultiplier,
    style: [sizeStyle, fontStyle(textType), isMuted && muted, style],
  };
}
