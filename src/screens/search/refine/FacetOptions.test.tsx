import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { Filter } from '#/features/search/Filter';
import { FilterGroup } from '#/features/search/FilterGroup';
import { FilterKeys } from '#/features/search/FilterKeys';
import { FilterOption } from '#/features/search/FilterOption';
import { FilterType } from '#/features/search/FilterType';
import { FacetOptions } from './FacetOptions';

const store = legacy_createStore(() => ({ recommendations: { bestSellerPlp: {} } }));
const titles = ['Blue', 'Green', 'Red'];

/** New with every tick, as the store's are. The last one's count follows it. */
const filter = (key: string, ticked?: string) =>
  new Filter(
    key,
    '',
    FilterType.Multiple,
    titles.map((title) =>
      Object.assign(new FilterOption(title, title, ticked && title === 'Red' ? 1 : 2), {
        isActive: title === ticked,
      }),
    ),
  );

test.each([
  ['brand', (ticked?: string) => filter('manufacturerName', ticked)],
  ['colour', (ticked?: string) => filter(FilterKeys.ColorEn, ticked)],
  [
    'size',
    (ticked?: string) =>
      new FilterGroup(FilterKeys.Size, '', FilterType.Multiple, [filter(FilterKeys.SizeSystem, ticked)]),
  ],
])('a ticked %s is drawn again, and one with another count, but no other', (_, facetWith) => {
  ConfigHelper.config = {};
  const draw = (ticked?: string) => (
    <Provider store={store}>
      <FacetOptions facet={facetWith(ticked)} onSelect={() => {}} />
    </Provider>
  );
  render(draw());
  // Every drawing makes an element's inputs anew.
  const inputs = () => titles.map((title) => screen.getByText(title).props);
  const before = inputs();
  screen.rerender(draw('Green'));
  expect(inputs().map((now, at) => now !== before[at])).toEqual([false, true, true]);
});
