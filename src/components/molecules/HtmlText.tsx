/*
 * Turns HTML into native text in two steps: `htmlParagraphs` parses the string into paragraphs
 * made of runs, and the component draws one text per paragraph with a nested span per run. Both
 * levels get their style from `lookOf`, which merges the built-in tag styles with the caller's.
 * Spans inherit what they do not set from the paragraph around them.
 */
import { memo, useMemo } from 'react';
import { Text as Span, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '#/theme/useTheme';
import { Text } from '../atoms/Text';
import { type HtmlParagraph, type HtmlRun, htmlParagraphs } from './htmlParagraphs';

/**
 * Undefined is allowed, so a tag without an entry simply adds no style.
 */
export type TagStyles = Readonly<Record<string, TextStyle | undefined>>;

interface Props {
  html: string;
  /** By tag; "strong" and "em" go by `b` and `i`. The face is always the language's own, regular or bold. */
  tagStyles?: TagStyles;
  /** Of all the text, below the tags' styles. */
  textStyle?: TextStyle;
  style?: StyleProp<ViewStyle>;
  onLinkPress?: (link: string) => void;
}

/**
 * The line height follows the size: 20 gives 28.
 */
const heading = (fontSize: number): TextStyle => ({
  fontSize,
  lineHeight: fontSize * 1.4,
  fontWeight: 'bold',
});

const usual: TagStyles = {
  b: { fontWeight: 'bold' },
  th: { fontWeight: 'bold' },
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  a: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  h1: heading(24),
  h2: heading(20),
  h3: heading(18),
  h4: heading(16),
  h5: heading(14),
  h6: heading(14),
};

/** A short fragment of HTML as the app's own text: paragraphs, headings, lists, emphasis, colours and links. */
export const HtmlText = memo(function HtmlText({ html, tagStyles, textStyle, style, onLinkPress }: Props) {
  // Parsed again only when the string changes, not when a style or the link handler does.
  const paragraphs = useMemo(() => htmlParagraphs(html), [html]);
  const { fontStyle } = useTheme().style.getAllStyle;

  const lookOf = (tags: readonly string[], base?: TextStyle): StyleProp<TextStyle> => {
    // Later sources win: the base, then for each tag the built-in style followed by the caller's.
    // With `h2: { fontSize: 22 }` from the caller, a heading gets size 22 but keeps the built-in
    // line height of 28. The fresh object keeps the shared tables unchanged.
    const all: TextStyle = Object.assign({}, base, ...tags.flatMap((tag) => [usual[tag], tagStyles?.[tag]]));
    // Weight and family are taken out so that they cannot compete with the language's own face.
    // Only "bold" selects another face; a weight such as "600" is dropped.
    const { fontWeight, fontFamily: _, ...look } = all;
    return [look, fontWeight === 'bold' && fontStyle('bold')];
  };
  // The run's own colour comes last and beats the tags' colours. Without `onLinkPress` a link
  // keeps its look but gets neither the role nor the press.
  const drawRun = ({ text, tags, color, link }: HtmlRun, place: number) => (
    <Span
      key={place}
      style={[lookOf(tags), !!color && { color }]}
      {...(link && onLinkPress && { accessibilityRole: 'link', onPress: () => onLinkPress(link) })}
    >
      {text}
    </Span>
  );
  const drawParagraph = ({ tags, mark, runs }: HtmlParagraph, place: number) => {
    const look = lookOf(tags, textStyle);
    const words = runs.map(drawRun);
    // Paragraphs without a mark need no row around them.
    if (!mark)
      return (
        <Text key={place} style={look}>
          {words}
        </Text>
      );
    // A bullet is hidden from screen readers as mere decoration, while another mark, such as a
    // number, is still read out.
    return (
      <View key={place} style={styles.item}>
        <Text aria-hidden={mark === '•'} style={look}>
          {mark}
        </Text>
        <Text style={[look, styles.itemText]}>{words}</Text>
      </View>
    );
  };
  return <View style={[styles.column, style]}>{paragraphs.map(drawParagraph)}</View>;
});

/**
 * `itemText` takes the width left beside the mark, so wrapped lines stay clear of it.
 */
const styles = StyleSheet.create({
  column: { gap: 6 },
  item: { flexDirection: 'row', gap: 8 },
  itemText: { flex: 1 },
});
