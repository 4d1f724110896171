import type { ComponentProps } from 'react';
import { Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { type Highlighting, highlightChunks } from './highlightChunks';

interface Props extends Highlighting, Omit<ComponentProps<typeof Text>, 'style' | 'children'> {
  textStyle?: StyleProp<TextStyle>;
  /** How the matching part looks, and how the rest does. */
  firstChunkStyle?: StyleProp<TextStyle>;
  secondChunkStyle?: StyleProp<TextStyle>;
}

/** Sets the typed part of a suggestion apart from the rest. */
export const HighlightText = ({
  textToHighlight,
  searchWords,
  autoEscape,
  sanitize,
  textStyle,
  firstChunkStyle,
  secondChunkStyle,
  ...outer
}: Props) => (
  <Text type="regular" {...outer} style={textStyle}>
    {highlightChunks({ textToHighlight, searchWords, autoEscape, sanitize }).map(
      ({ start, text, isMatch }) => (
        <PlatformText key={start} style={isMatch ? firstChunkStyle : secondChunkStyle}>
          {text}
        </PlatformText>
      ),
    )}
  </Text>
);
