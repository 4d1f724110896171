import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';

/** What became of a line, in words; a code without words stands for itself. */
export const EntryStatus = ({ code, style }: { code: string; style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.status, style]} {...AutomationUtils.testProps('txtEntryStatus')}>
    {I18nService.find(`myAccount:${code}`) ?? code}
  </Text>
);

const styles = StyleSheet.create({ status: { color: theme.colors.errorRed, flexShrink: 1 } });
