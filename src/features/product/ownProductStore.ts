import type { Store } from 'redux';
import type { Action } from '../actionCreators';
import type { RecommendationState } from '../recommendations/RecommendationState';
import { initialProductState, type ProductState } from './ProductState';

export interface WithSharedProduct {
  readonly product: ProductState;
  readonly recommendations: RecommendationState;
}

/**
 * The store as one product page sees it. The app holds one product, and its rails, for all pages together. While
 * that is somebody else's, or still on its way, the page goes on reading what it last held itself, and its
 * product actions are dropped. So nothing inside a page can show, sell or change another page's product. Of its own
 * next opening it learns at once: what was chosen before counts no more.
 */
export function ownProductStore<State extends WithSharedProduct>(
  store: Store<State>,
  owner: string,
): Store<State> {
  const isOwn = ({ product: { opening, product } }: State) => opening?.owner === owner && product !== null;
  let real: State | undefined;
  let seen: State = { ...store.getState(), product: initialProductState };

  function getState(): State {
    const state = store.getState();
    if (state === real) return seen;
    real = state;
    const { product, recommendations } = seen;
    const opening = state.product.opening?.owner === owner ? state.product.opening : product.opening;
    seen = isOwn(state) ? state : { ...state, product: { ...product, opening }, recommendations };
    return seen;
  }

  function dispatch(action: Action & { readonly onDropped?: () => void }) {
    if (isOwn(store.getState()) || !action.type.startsWith('Products/')) return store.dispatch(action);
    action.onDropped?.();
    return action;
  }

  return { ...store, getState, dispatch: dispatch as Store<State>['dispatch'] };
}
