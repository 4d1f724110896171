import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import type { FlashMessage } from '#/alerts/FlashMessages';
import { Icon } from '#/components/atoms/Icon';
import { Label } from '#/components/atoms/Label';
import { Text } from '#/components/atoms/Text';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';

const { colors } = theme;

interface Look {
  readonly background: string;
  readonly accent: string;
  readonly text: string;
  readonly glyph: GlyphName;
}

const info: Look = {
  background: colors.dimGray,
  accent: colors.silverDark,
  text: colors.white, // the gray of the other two cannot be read on gray
  glyph: 'Info-circle',
};
const looks: Readonly<Record<string, Look | undefined>> = {
  success: {
    background: colors.ice,
    accent: colors.green,
    text: colors.mediumGray,
    glyph: 'bordered-check',
  },
  danger: {
    background: colors.lightPink,
    accent: colors.watermelon,
    text: colors.mediumGray,
    glyph: 'cancel',
  },
};

interface Props {
  message: Pick<FlashMessage, 'type' | 'message' | 'description' | 'renderExtraView'>;
  style?: StyleProp<ViewStyle>;
}

/** A banner that lies over the screen for a while; a tap takes it away. */
export function ToastMessageView({ message, style }: Props) {
  const { background, accent, text, glyph } = looks[message.type] ?? info;
  const title = message.message?.trim();
  const description = message.description?.trim();
  return (
    <Pressable
      accessibilityRole="alert"
      accessibilityLiveRegion="assertive"
      onPress={AlertHelper.dismiss}
      style={[styles.row, style, { backgroundColor: background, borderBottomColor: accent }]}
    >
      <Icon name={glyph} size={24} color={accent} />
      <View style={styles.texts}>
        {!!title && (
          <Text type="small" textType="bold" style={{ color: accent }}>
            {message.message}
          </Text>
        )}
        {!!description && (
          <Label type="regular" style={{ color: text }}>
            {message.description}
          </Label>
        )}
        {message.renderExtraView}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: theme.layout.screenPadding,
    paddingVertical: 12,
    borderBottomWidth: 1,
  },
  texts: { flex: 1, marginStart: 12 },
});
