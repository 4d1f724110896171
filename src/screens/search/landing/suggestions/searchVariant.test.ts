import { ConfigHelper } from '#/config/ConfigHelper';
import { searchVariant } from './searchVariant';

test.each([
  ['Search_Dropdown_VARIANTA', 'prod_queries', 'A'],
  ['Search_Dropdown_VARIANTA', undefined, 'control'],
  ['Search_Dropdown_VARIANTB', undefined, 'control'],
])('%s in a shop whose index of queries is %s is shown %s', (slotNodeId, querySuggestionIndex, variant) => {
  ConfigHelper.config = { algolia: { querySuggestionIndex } };
  expect(searchVariant(slotNodeId)).toBe(variant);
});
