/*
 * Checks that a mounted screen keeps the very same model array while its records stay put, and
 * gets a new one once they are replaced. A real store and `Provider` are used, so the subscription
 * is covered along with the memo.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { model, text } from '#/utils/model';
import { selectModels, useModel } from './modelSelector';

class City extends model('City', { name: text('name') }) {}

interface State {
  readonly cities: readonly object[];
  readonly ticks: number;
}

const selectCities = selectModels(City, (state: State) => state.cities);

test('a screen keeps its models until their records change', () => {
  const store = legacy_createStore((state: State = { cities: [{ name: 'Dubai' }], ticks: 0 }, action) =>
    action.type === 'TICK'
      ? { ...state, ticks: state.ticks + 1 }
      : action.type === 'MOVE'
        ? { ...state, cities: [{ name: 'Cairo' }] }
        : state,
  );
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useModel(selectCities), { wrapper });
  const first = result.current;
  // A tick makes a new state object but carries the same `cities` array over, so the memo in
  // `useModel` holds.
  act(() => void store.dispatch({ type: 'TICK' }));
  expect(result.current).toBe(first);
  act(() => void store.dispatch({ type: 'MOVE' }));
  expect(result.current).toEqual([new City({ name: 'Cairo' })]);
  // Called directly, the selector builds afresh and shares nothing with the hook.
  expect(selectCities(store.getState())[0]).not.toBe(result.current[0]);
});
