import type { TextStyle } from 'react-native';

// Room above is a padding: an iPhone draws Arabic letters above their line, but only inside the text's box.
const text = (fontSize: number, lineHeight: number, paddingTop = 0): TextStyle => ({
  fontSize,
  lineHeight,
  paddingTop,
  textAlign: 'center',
});

/** The two designs of each text that the content service can ask for. */
export const sectionTexts = {
  title: (design: string): TextStyle => (design === 'sec_title' ? text(18, 26, 28) : text(20, 28, 40)),
  description: (design: string): TextStyle => (design === 'sec_desc' ? text(16, 24) : text(11, 16)),
};
