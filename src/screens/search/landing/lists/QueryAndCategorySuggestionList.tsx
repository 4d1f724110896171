import { StyleSheet } from 'react-native';
import { ListItem } from '#/components/molecules/ListItem';
import type { ProductCategory } from '#/features/search/models/ProductCategory';
import type { QuerySuggestion } from '#/features/search/models/QuerySuggestionsResponse';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { CategoryTitle } from './CategoryTitle';
import { ListFrame } from './ListFrame';
import { QueryRows } from './QueryRows';
import type { QueryRowsProps } from './QuerySuggestionRow';
import { SeeAllRow } from './SeeAllRow';

const mostQueries = 6;
const mostCategories = 3;

interface Props extends QueryRowsProps {
  searchQuery: string;
  querySuggestions: readonly QuerySuggestion[];
  suggestions: readonly ProductCategory[];
  totalHits: number;
  onSuggestionPress: (category?: ProductCategory) => void;
}

export function QueryAndCategorySuggestionList({
  suggestions,
  totalHits,
  onSuggestionPress,
  ...queries
}: Props) {
  const { t } = useTranslation();
  return (
    <ListFrame containerId="viwSearchList">
      <QueryRows {...queries} lastIndex={mostQueries - 1} />
      <ListItem
        testPropString="Categories"
        title={{ text: t('discovery:categoriesSmall'), fontSizeType: 'small', style: styles.heading }}
        containerStyle={styles.band}
      />
      {suggestions.slice(0, mostCategories).map((category) => (
        <ListItem
          key={category.id}
          testPropString="Suggestion"
          title={{
            renderCustomTitle: <CategoryTitle searchQuery={queries.searchQuery} title={category.title} />,
          }}
          containerStyle={styles.row}
          onPress={() => onSuggestionPress(category)}
        />
      ))}
      <SeeAllRow total={totalHits} onPress={onSuggestionPress} />
    </ListFrame>
  );
}

const styles = StyleSheet.create({
  heading: { color: theme.colors.gray },
  band: { minHeight: 44, borderBottomWidth: 0 },
  row: { minHeight: 48, borderBottomWidth: 0 },
});
