import { StyleSheet } from 'react-native';
import { Button } from '#/components/atoms/Button';
import type { FilterOption } from '#/features/search/FilterOption';
import { theme } from '#/theme/theme';

/** One option of a filter between the products. */
export const FilterButton = ({ option, onPress }: { option: FilterOption; onPress: () => void }) => (
  <Button
    size="small"
    textType="medium"
    title={option.displayTitle}
    titleStyle={styles.title}
    containerStyle={styles.button}
    touchableStyle={styles.place}
    onPress={onPress}
    testIdButton={option.displayTitle}
  />
);

const styles = StyleSheet.create({
  place: { marginEnd: 12, marginBottom: 12 },
  button: {
    minHeight: 32,
    minWidth: 44,
    paddingHorizontal: 12,
    paddingVertical: 0,
    backgroundColor: theme.colors.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.14)',
  },
  title: { color: theme.colors.black },
});
