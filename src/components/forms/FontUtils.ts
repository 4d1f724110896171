import type { TextStyle } from 'react-native';
import { theme } from '#/theme/theme';

export const FontUtils = {
  chooseFontStyle({ fontType }: { fontType?: string }): TextStyle {
    const { regular, medium, bold } = theme.font.fontStyle;
    if (fontType === 'medium') return { ...medium };
    return { ...(fontType === 'bold' ? bold : regular) };
  },
};
