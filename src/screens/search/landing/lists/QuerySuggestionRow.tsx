import { StyleSheet } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { ListItem } from '#/components/molecules/ListItem';
import type { QuerySuggestion } from '#/features/search/models/QuerySuggestionsResponse';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';
import { useTheme } from '#/theme/useTheme';
import { capitalised } from '../capitalised';
import { HighlightText } from './HighlightText';

export interface QueryRowsProps {
  searchQuery?: string;
  onQuerySuggestionPress: (suggestion: QuerySuggestion) => void;
  updateSearchString: (text: string) => void;
}

interface Props extends QueryRowsProps {
  querySuggestion: QuerySuggestion;
  index: number;
  lastIndex: number;
}

/** A query to search for; its arrow only puts it into the field. */
export function QuerySuggestionRow({ searchQuery = '', querySuggestion, index, lastIndex, ...on }: Props) {
  const { fontStyle } = useTheme().style.getAllStyle;
  const query = capitalised(querySuggestion.query);
  const complete = () => on.updateSearchString(query);
  return (
    <>
      <ListItem
        testPropString="QuerySuggestion"
        containerStyle={styles.row}
        title={{
          renderCustomTitle: (
            <HighlightText
              textToHighlight={query}
              searchWords={[searchQuery]}
              secondChunkStyle={fontStyle('bold')}
              numberOfLines={1}
            />
          ),
        }}
        rightContainer={{ type: 'image', imageSource: Images.searchCompletion, style: styles.arrow }}
        rightContainerStyle={[styles.arrowArea, I18nService.isRTL && styles.mirrored]}
        onRightContainerPress={complete}
        onPress={() => {
          complete();
          on.onQuerySuggestionPress(querySuggestion);
        }}
      />
      {index === lastIndex && <Divider />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, marginEnd: 4, paddingVertical: 0, borderBottomWidth: 0 },
  arrow: { width: 16, height: 16 },
  arrowArea: { padding: 16 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
