import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useBanner } from './useBanner';

test.each([
  ['spoken where the shopper sees it', {}, 1, 0],
  ['told by a dialog, which speaks for itself, where not', { isAway: true }, 0, 1],
  ['left to the next screen if that tells it', { isToldNext: true }, 0, 0],
])('a refused payment is %s', (_, showing, spoken, told) => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  const dialog = jest.spyOn(AlertHelper, 'inform').mockReset().mockReturnValue();
  const texts = { title: 'Declined', description: 'Please try another card' };
  jest.spyOn(ConfigHelper, 'getPaymentErrorMessages').mockReturnValue(texts);
  const store = legacy_createStore(() => ({}));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useBanner, { wrapper });
  act(() => result.current.show('declined', showing));
  expect(announce.mock.calls.map(([text]) => text)).toEqual(
    Array(spoken).fill('Declined\nPlease try another card'),
  );
  expect(dialog).toHaveBeenCalledTimes(told);
});
