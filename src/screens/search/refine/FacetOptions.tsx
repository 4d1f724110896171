import isEqual from 'fast-deep-equal';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Icon } from '#/components/atoms/Icon';
import { useStableCallback } from '#/components/hooks/useStableCallback';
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

interface OptionProps {
  facetKey: string;
  option: FilterOption;
  onSelect: Props['onSelect'];
}

// There may be hundreds, and a tick makes them all anew: only those that look different are drawn again.
const Swatch = memo(function Swatch({ facetKey, option, onSelect }: OptionProps) {
  return (
    <RefineColor
      colorName={option.title}
      colorValue={option.count}
      isSelected={option.isActive}
      onColorSelected={() => onSelect(facetKey, option)}
    />
  );
}, isEqual);

const Row = memo(function Row({ facetKey, type, option, onSelect }: OptionProps & { type: FilterType }) {
  return (
    <ChoiceArea
      kind={type === FilterType.Multiple ? 'checkbox' : 'radio'}
      isChosen={option.isActive}
      style={styles.row}
      onPress={() => onSelect(facetKey, option)}
      {...AutomationUtils.testProps(option.displayTitle)}
    >
      <OptionTitle option={option} hasCount={facetKey !== FilterKeys.Sort} />
      {option.isActive && <Icon name="check" size={20} color={theme.colors.black} />}
    </ChoiceArea>
  );
}, isEqual);

/** Sizes as buttons, colours as swatches, and all else as a list. */
export function FacetOptions({ facet, onSelect }: Props) {
  const select = useStableCallback(onSelect);
  if (facet instanceof FilterGroup)
    return facet.options.map((sizes) => <SizeSection key={sizes.key} sizes={sizes} onSelect={select} />);

  const { key, type, options } = facet;
  if (key === FilterKeys.ColorEn || key === FilterKeys.ColorAr)
    return (
      <View style={styles.swatches}>
        {options.map((option) => (
          <Swatch key={option.key} facetKey={key} option={option} onSelect={select} />
        ))}
      </View>
    );

  return options.map((option) => (
    <Row key={option.key} facetKey={key} type={type} option={option} onSelect={select} />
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
