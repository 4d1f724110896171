import { StyleSheet, View } from 'react-native';
import { theme } from '#/theme/theme';
import { Text } from '../../atoms/Text';

const { colors, viewport } = theme;

interface Props {
  stripContent?: string;
  linkInfo?: string;
  linkUrl?: string;
  onLinkPress?: (linkUrl: string) => void;
  fontColor?: string;
  linkColor?: string;
  backgroundColorString?: string;
}

/** The editors' note above a listing, a product or what was just added, with its link. */
export const EmptySlot = ({ stripContent = '', linkInfo, linkUrl = '', onLinkPress, ...look }: Props) => (
  <View style={[styles.strip, { backgroundColor: look.backgroundColorString || colors.white }]}>
    <Text textType="bold" style={[styles.text, { color: look.fontColor || colors.white }]}>
      {`${stripContent}  `}
      {!!linkInfo && (
        <Text
          textType="bold"
          accessibilityRole="link"
          style={[styles.text, styles.link, { color: look.linkColor || colors.blue }]}
          onPress={() => onLinkPress?.(linkUrl)}
        >
          {linkInfo}
        </Text>
      )}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  strip: { alignItems: 'center', paddingVertical: 8 },
  text: { maxWidth: viewport.dividerWidth, fontSize: 13, lineHeight: 20, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
