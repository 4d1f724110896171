import { StyleSheet } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Text } from '../../atoms/Text';
import { StockRules } from '../StockRules';

/** In stock, only a few left, or sold out. */
export const StockText = ({ level, isRed }: { level: number; isRed: boolean }) => (
  <Text
    type="small"
    style={[styles.text, isRed && styles.red]}
    {...AutomationUtils.testProps('txtQuantityMessage')}
  >
    {I18nService.t(StockRules.textKey(level), { stock: level })}
  </Text>
);

const styles = StyleSheet.create({ text: { flexShrink: 1 }, red: { color: theme.colors.tomato } });
