/*
 * Builds style sheets for HTML from one template with sizes for each platform, and text styles for
 * HTML drawn natively. The two right-to-left entries hold only the addition, without the base
 * rules, so they do not make a full sheet alone.
 */
import type { TextStyle } from 'react-native';
import { theme } from '#/theme/theme';

const { colors } = theme;

/**
 * Has no closing semicolon, because one place that uses it adds `!important` before its own.
 */
const letters = 'font-family: Lato, system-ui, sans-serif';

/** Sizes in pixels of the page. */
interface Sizes {
  readonly link: number;
  readonly cell: number;
  readonly block: number;
  /**
   * Padding between the text of a list item and the line below it.
   */
  readonly underItem: number;
}

/**
 * The negative margin on `li` takes back the 40 pixels by which browsers indent lists, so the
 * lines start at the edge.
 */
const base = ({ link, cell, block, underItem }: Sizes): string => `
  html, body { margin: 10px; ${letters}; }
  ul, ol { list-style: none; }
  li { width: 100%; border-bottom: 1px solid black; margin-inline-start: -40px; padding-bottom: ${underItem}px; }
  a { text-decoration: none; color: #000000; font-size: ${link}px; }
  table { margin-bottom: 10px; border-spacing: 0; border-collapse: collapse; background: white; }
  table, th, td { border: 1px solid #b5b5b5; }
  th, td { padding: 10px 50px; text-align: center; font-size: ${cell}px; }
  th { color: black; background: #ebe6e6; }
  div { padding-top: 5px; font-size: ${block}px; }
`;

/**
 * Its `div` size of 20 gives way to the base's 14 on Android when the base follows, while the
 * direction stays, as the base sets none.
 */
const rightToLeft = `
  div { padding-top: 5px; font-size: 20px; direction: rtl; }
  ul, ol { list-style: none; direction: rtl; }
`;

/** What HTML from the backend looks like. In Arabic the addition comes first, so the base wins where both speak. */
export const htmlStyles = {
  htmlStyleIos: base({ link: 30, cell: 20, block: 20, underItem: 20 }),
  htmlStyleAeIos: rightToLeft,
  htmlStyleAndroid: base({ link: 16, cell: 12, block: 14, underItem: 0 }),
  htmlStyleArAndroid: rightToLeft,
  sameDayDelivery: `
  body, body * { ${letters} !important; }
  li { color: ${colors.gray} !important; font-size: 10pt; line-height: 16pt; margin-bottom: 12px; }
  strong { color: ${colors.jaguar} !important; font-size: 13pt; line-height: 22pt; }
  a { color: ${colors.gray} !important; text-decoration: none; }
`,
  /** For HTML that is shown as native text. */
  htmlStyle: {
    htmlFont: { fontFamily: 'Lato', fontSize: 14, lineHeight: 20 } as TextStyle,
    htmlFontLarge: { fontFamily: 'Lato', fontSize: 18, lineHeight: 26 } as TextStyle,
    textColor: colors.gray,
  },
};
