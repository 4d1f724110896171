/*
 * Sets a glyph and a link button side by side in a row split by fixed shares. Only the button
 * reacts to a press; the glyph is a plain picture beside it.
 */
import { StyleSheet, View } from 'react-native';
import { textStart } from '#/platform/look/mirror';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { GlyphName } from '#/theme/icons/glyphs';
import { lineLimit } from '#/theme/lineLimit';
import { theme } from '#/theme/theme';
import { Button } from '../atoms/Button';
import { Icon } from '../atoms/Icon';

interface Props {
  iconName: GlyphName;
  iconColor?: string;
  /**
   * May take up more than one line; the limit comes from `lineLimit(2)`.
   */
  buttonTextTitle?: string;
  onPressTextButton?: () => void;
  testIdIcon?: string;
  testIdButton?: string;
}

/** A glyph beside a text link. */
export function IconButtonGroup({
  iconName,
  iconColor = theme.colors.lightGrayTwo,
  buttonTextTitle,
  onPressTextButton,
  testIdIcon = 'testIdIcon',
  testIdButton = 'testIdButton',
}: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon name={iconName} size={24} color={iconColor} {...AutomationUtils.testProps(testIdIcon)} />
      </View>
      <View style={styles.button}>
        <Button
          type="link"
          size="small"
          title={buttonTextTitle}
          numberOfLines={lineLimit(2)}
          titleStyle={styles.title}
          touchableStyle={styles.link}
          onPress={onPressTextButton}
          testIdButton={testIdButton}
          testIdTitle="txtIdButton"
        />
      </View>
    </View>
  );
}

/**
 * The shares are 1 to 9: in a row 300 wide the glyph's cell gets 30 and the button's 270. The
 * button's cell is itself a row, so the touch area is as wide as the title and not the whole cell,
 * and `flexShrink` lets a long title wrap instead of running out of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { flex: 1 },
  button: { flex: 9, flexDirection: 'row' },
  link: { flexShrink: 1 },
  title: { ...textStart, color: theme.colors.gray },
});
