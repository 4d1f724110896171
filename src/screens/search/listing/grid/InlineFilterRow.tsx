import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Text } from '#/components/atoms/Text';
import type { FacetSelection } from '#/features/search/FacetSelection';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { FilterButton } from './FilterButton';
import type { InlineFilter } from './inlineFilters';

interface Props {
  filter: InlineFilter;
  onChoose: (facet: FacetSelection) => void;
  onViewAll: (facetKey: string) => void;
}

export const InlineFilterRow = ({ filter: { title, key, options, allKey }, onChoose, onViewAll }: Props) => (
  <View style={styles.row}>
    <View style={styles.heading}>
      <Text type="regular" textType="bold" role="heading" style={styles.title}>
        {I18nService.t('discovery:filterBy', { value: title })}
      </Text>
      {allKey !== undefined && (
        <Button
          type="link"
          size="small"
          title={I18nService.t('common:viewAll')}
          titleStyle={styles.link}
          onPress={() => onViewAll(allKey)}
        />
      )}
    </View>
    <View style={styles.options}>
      {options.map((option) => (
        <FilterButton key={option.key} option={option} onPress={() => onChoose({ key, value: option.key })} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { marginBottom: 16, paddingVertical: 4, backgroundColor: theme.colors.whiteSmoke },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingStart: 16, paddingEnd: 8 },
  title: { flex: 1 },
  link: { textDecorationLine: 'underline' },
  // Two lines of buttons.
  options: { flexDirection: 'row', flexWrap: 'wrap', maxHeight: 88, paddingStart: 16, overflow: 'hidden' },
});
