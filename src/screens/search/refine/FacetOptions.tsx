import { StyleSheet, View } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Icon } from '#/components/atoms/Icon';
import type { Filter } from '#/features/search/Filter';
import { FilterGroup } from '#/features/search/FilterGroup';
import { FilterKeys } from '#/features/search/FilterKeys';
import type { FilterOption } from '#/features/search/FilterOption';
import { FilterType } from '#/features/search/FilterType';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { OptionTitle } from '../listing/filters/OptionTitle';
import { RefineColor } from './RefineColor';
import { SizeSection } from './SizeSection';

interface Props {
  facet: Filter | FilterGroup;
  onSelect: (facetKey: string, option: FilterOption) => void;
}

/** Sizes as buttons, colours as swatches, and all else as a list. */
export function FacetOptions({ facet, onSelect }: Props) {
  if (facet instanceof FilterGroup)
    return facet.options.map((sizes) => (
      <SizeSection key={sizes.key} sizes={sizes} onSelect={(size) => onSelect(sizes.key, size)} />
    ));

  const { key, type, options } = facet;
  if (key === FilterKeys.ColorEn || key === FilterKeys.ColorAr)
    return (
      <View style={styles.swatches}>
        {options.map((option) => (
          <RefineColor
            key={option.key}
            colorName={option.title}
            colorValue={option.count}
            isSelected={option.isActive}
            onColorSelected={() => onSelect(key, option)}
          />
        ))}
      </View>
    );

  return options.map((option) => (
    <ChoiceArea
      key={option.key}
      kind={type === FilterType.Multiple ? 'checkbox' : 'radio'}
      isChosen={option.isActive}
      style={styles.row}
      onPress={() => onSelect(key, option)}
      {...AutomationUtils.testProps(option.displayTitle)}
    >
      <OptionTitle option={option} hasCount={key !== FilterKeys.Sort} />
      {option.isActive && <Icon name="check" size={20} color={theme.colors.black} />}
    </ChoiceArea>
  ));
}

const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', flexWrap: 'wrap', padding: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 52,
    marginHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: theme.colors.lightGray,
  },
});
