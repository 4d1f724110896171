import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { Action } from '#/features/actionCreators';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { initialUserState } from '#/features/user/UserState';
import { CMSProductRail } from '#/models/CMSProductRail';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import { ProductRecommendationsComponent } from './ProductRecommendationsComponent';

type Props = ComponentProps<typeof ProductRecommendationsComponent>;

const railOf = (...names: readonly string[]) =>
  new ProductRecommendations({
    title: 'For you',
    template: 'T',
    products: names.map((name) => new CMSProductRail({ code: name.toLowerCase(), name })),
  });

function show(props: Props) {
  const actions: Action[] = [];
  const state = { user: initialUserState, network: { isConnected: true } };
  const store = legacy_createStore((_state, action: Action) => {
    actions.push(action);
    return state;
  });
  const drawn = (given: Props) => (
    <Provider store={store}>
      <ProductRecommendationsComponent {...given} />
    </Provider>
  );
  render(drawn(props));
  return {
    showAgain: (given: Props) => screen.rerender(drawn(given)),
    sent: ({ type }: { type: string }) =>
      actions.filter((action) => action.type === type).map(({ payload }) => payload),
  };
}

test('the first rail is reported as seen, though it is empty, and no later one', async () => {
  const { showAgain, sent } = show({ recommendations: null });
  showAgain({ recommendations: railOf() });
  expect(screen.toJSON()).toBeNull();
  showAgain({ recommendations: railOf('Dress') });
  expect(await screen.findByText('Dress')).toBeTruthy();
  expect(sent(RecommendationActions.sendEndcapImpressionEvent)).toMatchObject([
    { products: [], startRange: 0 },
  ]);
});

test('a press is reported with its place, and reaches the host’s newest callback', async () => {
  const [earlier, newest] = [jest.fn(), jest.fn()];
  const { showAgain, sent } = show({ recommendations: railOf('Dress', 'Bag'), onCmsRailPress: earlier });
  showAgain({ recommendations: railOf('Dress', 'Bag'), onCmsRailPress: newest });
  fireEvent.press(screen.getByText('Bag'));
  await waitFor(() => expect(newest).toHaveBeenCalled());

  expect([earlier.mock.calls, newest.mock.calls]).toEqual([[], [['bag', 'Bag']]]);
  expect(sent(RecommendationActions.sendEndcapClickEvent)).toMatchObject([
    { product: { code: 'bag' }, slotIndex: 1 },
  ]);
  expect(sent({ type: 'ANALYTICS/TRACK_EVENT' })[0]).toMatchObject({
    type: 'product-recommendation-click',
    payload: { product: { code: 'bag' }, template: 'T' },
  });
});
