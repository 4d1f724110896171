import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { SlotsRequest } from '#/features/recommendations/RecommendationActions';
import { useExperiments } from './useExperiments';

test('it asks once for each question, and only the answer to the present one counts', () => {
  const asked: SlotsRequest[] = [];
  const store = legacy_createStore((_state, action) => {
    if ('payload' in action) asked.push(action.payload as SlotsRequest);
    return {};
  });
  const onDecided = jest.fn();
  const { result, rerender } = renderHook(
    (pageType: string) => useExperiments(pageType ? { pageType } : undefined, ['A'], onDecided),
    {
      initialProps: '',
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
  );
  for (const pageType of ['first', 'first', 'second']) rerender(pageType);
  expect(asked.map(({ abTestData }) => abTestData.pageType)).toEqual(['first', 'second']);

  act(() => asked[1]?.callback({ A: { isVariant: true, action: null } }));
  act(() => asked[0]?.callback({ A: { isVariant: false, action: null } }));
  expect(result.current.A?.isVariant).toBe(true);
  expect(onDecided).toHaveBeenCalledTimes(1);
  rerender('third');
  expect(result.current).toEqual({});
});
