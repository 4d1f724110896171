import { headed, type StoryGroup } from '#/components/stories/StoryGroup';
import { searchAnswerSample } from '#/components/stories/searchAnswerSample';
import { ProductCategory } from '#/features/search/models/ProductCategory';
import { SuggestionProduct } from '#/features/search/models/SuggestionProduct';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { SearchList } from './SearchList';

export const group: StoryGroup = {
  title: 'SearchList',
  component: SearchList,
  stories: {
    'Suggestions and Top Results': headed('Suggestions and Top Results', () => {
      const { categories, products } = searchAnswerSample.SuggestionData;
      const product = new SuggestionProduct(products[0]);
      return (
        <SearchList
          totalHits={123123}
          searchQuery="x"
          suggestions={categories.map(({ id, title, count }) => new ProductCategory(id, title, count))}
          topResults={[product, product]}
          onSuggestionPress={FunctionUtils.noop}
          onPress={FunctionUtils.noop}
        />
      );
    }),
  },
};
