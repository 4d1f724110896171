import { StyleSheet } from 'react-native';
import { Text } from '#/components/atoms/Text';
import type { ProductCategory } from '#/features/search/models/ProductCategory';
import type { SuggestionProduct } from '#/features/search/models/SuggestionProduct';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { CategoryTitle } from './CategoryTitle';
import { ListFrame } from './ListFrame';
import { PressRow } from './PressRow';
import { SectionGap } from './SectionGap';
import { SeeAllRow } from './SeeAllRow';
import { searchGlyph } from './searchGlyph';

interface Props {
  searchQuery: string;
  suggestions: readonly ProductCategory[];
  topResults: readonly SuggestionProduct[];
  totalHits: number;
  onSuggestionPress: (category?: ProductCategory) => void;
  onPress: (product: SuggestionProduct, index: number) => void;
}

/** The categories in which a text finds products, then the best of those products. */
export const SearchList = ({
  searchQuery,
  suggestions,
  topResults,
  totalHits,
  onSuggestionPress,
  onPress,
}: Props) => (
  <ListFrame containerId="viwSearchList" listId="slSearchList">
    {suggestions.map((category) => (
      <PressRow
        key={category.id}
        testPropString="Suggestion"
        leftContainer={searchGlyph()}
        title={{ renderCustomTitle: <CategoryTitle searchQuery={searchQuery} title={category.title} /> }}
        rightContainer={{ text: String(category.count) }}
        onPress={() => onSuggestionPress(category)}
      />
    ))}
    <SectionGap {...AutomationUtils.testProps('viwSuggestionFooter')} accessible={false} />
    {topResults.map((product, index) => (
      <PressRow
        // biome-ignore lint/suspicious/noArrayIndexKey: one product may stand twice
        key={product.id + index}
        testPropString="TopResult"
        leftContainer={{
          type: 'image',
          source: product.thumbnail,
          imagePrefix: 'TopResultThumbnail',
          style: styles.thumbnail,
        }}
        title={{
          renderCustomTitle: (
            <Text type="regular" numberOfLines={1} {...AutomationUtils.testProps('txtTopResult')}>
              {product.name}
            </Text>
          ),
        }}
        onPress={() => onPress(product, index)}
      />
    ))}
    <SeeAllRow total={totalHits} onPress={onSuggestionPress} />
  </ListFrame>
);

const styles = StyleSheet.create({ thumbnail: { width: 40, height: 40 } });
