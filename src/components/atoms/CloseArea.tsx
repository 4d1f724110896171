import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';

interface Props {
  /** Without it, a tap does nothing, and a screen reader finds nothing. */
  onPress?: () => void;
  style?: PressableProps['style'];
}

/** The ground under a sheet: a tap beside the sheet closes it. For screen readers and keyboards it is a button. */
export const CloseArea = ({ onPress, style = StyleSheet.absoluteFill }: Props) => (
  <>
    {/* A browser focuses a sheet's first element as it opens, and would draw its frame around the whole screen. */}
    <View tabIndex={-1} style={styles.start} />
    <Pressable
      style={style}
      onPress={onPress}
      {...(onPress
        ? {
            accessibilityRole: 'button',
            accessibilityLabel: I18nService.t('common:close'),
            // A double tap would land in the middle of the ground, on the sheet.
            onAccessibilityTap: onPress,
          }
        : { accessible: false, focusable: false })}
    />
  </>
);

const styles = StyleSheet.create({
  start: { position: 'absolute', outlineStyle: 'solid', outlineWidth: 0 },
});
