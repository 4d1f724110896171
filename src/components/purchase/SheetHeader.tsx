/*
 * Lays out a title between an optional back arrow and an optional closing cross, each drawn only
 * when its handler is given. The title takes all the width that is left, which keeps the cross at
 * the far end.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { chevron } from '../atoms/chevron';
import { Icon } from '../atoms/Icon';
import { Text } from '../atoms/Text';
import { Touchable } from '../atoms/Touchable';

interface Props {
  /**
   * Without one the text element stays, empty, to fill the row, and its role becomes `none` so
   * that it does not count as a header.
   */
  title?: string;
  onClose?: () => void;
  /** An arrow before the title. */
  onBack?: () => void;
}

/** The first line of a sheet. */
export const SheetHeader = ({ title, onClose, onBack }: Props) => (
  <View style={styles.row}>
    {onBack && (
      <Icon
        name={chevron.back()}
        size={18}
        color={theme.colors.black}
        accessibilityLabel={I18nService.t('fodel:back')}
        onPress={onBack}
      />
    )}
    <Text type="large" textType="bold" accessibilityRole={title ? 'header' : 'none'} style={styles.title}>
      {title}
    </Text>
    {onClose && (
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={I18nService.t('common:close')}
        style={styles.close}
        onPress={onClose}
      >
        <Image source={Images.navigationClose} style={styles.cross} />
      </Touchable>
    )}
  </View>
);

/**
 * A padding of 14 on each side of the 16 wide cross makes a target of 44 by 44. The equal negative
 * margin takes that room back, so the row is laid out as if only the cross were there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  title: { flex: 1 },
  // The cross is small, the target around it is not.
  close: { padding: 14, margin: -14 },
  cross: { width: 16, height: 16 },
});
