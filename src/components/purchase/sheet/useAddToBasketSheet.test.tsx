import { act, renderHook } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { FunctionUtils } from '#/utils/FunctionUtils';
import type { SheetProps } from './SheetProps';
import { useAddToBasketSheet } from './useAddToBasketSheet';

const { noop } = FunctionUtils;
const mockNavigation = { isFocused: () => true, onFocus: () => noop, onBlur: () => noop };
jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => mockNavigation }));

test('a second confirmation stands as long as the first', () => {
  jest.useFakeTimers();
  const onCloseToast = jest.fn();
  const { result } = renderHook(() => useAddToBasketSheet({ onShowToast: noop, onCloseToast }));
  function add(): void {
    act(() => result.current.open('bag'));
    const sheet = result.current.view.props.children as ReactElement<SheetProps>;
    act(() => {
      sheet.props.onCloseModal();
      sheet.props.onShowToast();
    });
  }
  add();
  jest.advanceTimersByTime(2000);
  add();
  jest.advanceTimersByTime(2900);
  expect(onCloseToast).not.toHaveBeenCalled();
  jest.advanceTimersByTime(100);
  expect(onCloseToast).toHaveBeenCalledTimes(1);
});
