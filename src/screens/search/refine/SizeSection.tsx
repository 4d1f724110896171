import isEqual from 'fast-deep-equal';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Text } from '#/components/atoms/Text';
import type { Filter } from '#/features/search/Filter';
import type { FilterOption } from '#/features/search/FilterOption';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

const { colors, viewport } = theme;

const grid = (columns: number, share: number) => ({
  cell: { width: `${100 / columns}%` as const },
  button: { width: viewport.width * share },
});
const [short, long] = [grid(5, 0.16), grid(3, 0.288)];

interface Props {
  sizes: Filter;
  /** Keeps its identity, or each tick draws all sizes again. */
  onSelect: (facetKey: string, size: FilterOption) => void;
}

interface SizeProps extends Pick<Props, 'onSelect'> {
  facetKey: string;
  size: FilterOption;
  index: number;
}

const Size = memo(function Size({ facetKey, size, index, onSelect }: SizeProps) {
  const { cell, button } = /Numeric|System/.test(facetKey) ? short : long;
  return (
    <View style={[styles.cell, cell]}>
      <ChoiceArea
        kind="checkbox"
        isChosen={size.isActive}
        style={[styles.button, button, size.isActive && styles.chosen]}
        onPress={() => onSelect(facetKey, size)}
        {...AutomationUtils.testProps(`${size.title}SizeFilterElements${index}`)}
      >
        <Text
          textType={size.isActive ? 'bold' : 'normal'}
          style={styles.size}
          {...AutomationUtils.testProps('txtSizeValue')}
        >
          {size.title}
        </Text>
      </ChoiceArea>
    </View>
  );
}, isEqual);

/** One kind of sizes: five to a line where they are numbers or letters, else three. */
export const SizeSection = ({ sizes, onSelect }: Props) => (
  <View style={styles.section}>
    <Text
      type="regular"
      textType="medium"
      style={styles.title}
      {...AutomationUtils.testProps('txtSizeTitle')}
    >
      {sizes.title}
    </Text>
    <View style={styles.grid}>
      {sizes.options.map((size, index) => (
        <Size key={size.key} facetKey={sizes.key} size={size} index={index} onSelect={onSelect} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { paddingHorizontal: 12, paddingTop: 16 },
  title: { marginHorizontal: 5, marginBottom: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { alignItems: 'center', paddingVertical: 5 },
  button: {
    maxWidth: '100%',
    justifyContent: 'center',
    minHeight: 48,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.lightGray,
  },
  chosen: { borderWidth: 2, borderColor: colors.primaryColor },
  size: { textAlign: 'center' },
});
