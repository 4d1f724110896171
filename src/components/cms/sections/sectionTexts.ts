import type { TextStyle } from 'react-native';

const text = (fontSize: number, lineHeight: number, marginTop = 0): TextStyle => ({
  fontSize,
  lineHeight,
  marginTop,
  textAlign: 'center',
});

/** The two designs of each text that the content service can ask for. */
export const sectionTexts = {
  title: (design: string): TextStyle => (design === 'sec_title' ? text(18, 26, 28) : text(20, 28, 40)),
  description: (design: string): TextStyle => (design === 'sec_desc' ? text(16, 24) : text(11, 16)),
};
