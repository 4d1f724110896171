import { StyleSheet } from 'react-native';
import { BrandLink } from '#/components/atoms/BrandLink';
import { HorizontalList } from '#/components/atoms/HorizontalList';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import type { FacetSelection } from '#/features/search/FacetSelection';
import { SearchUtils } from '#/features/search/SearchUtils';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { chipText } from './chipText';

interface Props {
  selectedFacets: readonly FacetSelection[];
  onRemove: (facet: FacetSelection) => void;
  onClearAll: () => void;
}

/** The chosen filters, each a chip that takes it away. */
export function ProductSearchSelectedFacet({ selectedFacets, onRemove, onClearAll }: Props) {
  const chips = selectedFacets.filter(chipText);
  if (chips.length === 0) return null;
  const hasSeveral = SearchUtils.getVisibleFilters(selectedFacets).length > 1;
  const items = hasSeveral ? [...chips, 'clearAll' as const] : chips;
  return (
    <HorizontalList
      data={items}
      keyExtractor={(_, index) => String(index)}
      contentContainerStyle={styles.chips}
      renderItem={({ item }) =>
        item === 'clearAll' ? (
          <BrandLink size="small" title={I18nService.t('discovery:clearAll')} onPress={onClearAll} />
        ) : (
          <Touchable
            role="button"
            aria-label={chipText(item)}
            style={styles.chip}
            onPress={() => onRemove(item)}
          >
            <Text>{chipText(item)}</Text>
            <Icon name="cancel" size={16} color={gray} />
          </Touchable>
        )
      }
    />
  );
}

const { gray, whiteSmoke } = theme.colors;

const styles = StyleSheet.create({
  chips: { alignItems: 'center', gap: 8, minHeight: 46, paddingHorizontal: 12, paddingTop: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: whiteSmoke,
  },
});
