import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '#/theme/useTheme';
import { HtmlText, type TagStyles } from '../../molecules/HtmlText';

interface Props {
  htmlInfo: string;
  backgroundColorString?: string;
  linkInfo?: string;
  onPress?: (linkInfo: string) => void;
  style?: StyleProp<ViewStyle>;
}

const plain: TagStyles = { div: { padding: 10, textAlign: 'center' } };

/** A promotion in one line on a coloured ground. */
export function OfferStripInfo({ htmlInfo, backgroundColorString, linkInfo = '', onPress, style }: Props) {
  const tagStyles = useTheme().style.getAllStyle.componentStyle('offerStripHtmlView') ?? plain;
  return (
    <Pressable
      accessibilityRole={linkInfo ? 'button' : undefined}
      style={[style, !!backgroundColorString && { backgroundColor: backgroundColorString }]}
      onPress={() => onPress?.(linkInfo)}
    >
      <HtmlText html={`<div>${htmlInfo}</div>`} tagStyles={tagStyles} />
    </Pressable>
  );
}
