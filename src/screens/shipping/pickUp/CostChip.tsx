import { StyleSheet } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';

const { colors } = theme;

/** What collecting at a place adds to the bill. */
export const CostChip = ({ cost }: { cost: string }) => (
  <Text
    type="smaller"
    textType="bold"
    testID="costInfo"
    style={[styles.chip, cost === I18nService.t('fodel:freeText') ? styles.free : styles.charged]}
  >
    {cost}
  </Text>
);

const styles = StyleSheet.create({
  chip: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 4, overflow: 'hidden' },
  free: { color: colors.greenFree, backgroundColor: colors.lightGreen },
  charged: { backgroundColor: colors.whitishYellow },
});
