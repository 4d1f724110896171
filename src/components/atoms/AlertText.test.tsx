import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { announce } from '#/platform/device/announce';
import { AlertText } from './AlertText';

jest.mock('#/platform/device/announce');

test('a refusal is said once, without the link in it, and never over another screen', () => {
  let isFocused = true;
  const refusal = (message: string) => (
    <NavigationContext value={{ isFocused: () => isFocused } as NavigationProp<ParamListBase>}>
      <AlertText>
        {message} <Text role="button">Retry</Text>
      </AlertText>
    </NavigationContext>
  );
  const { rerender } = render(refusal('This code has expired.'));
  rerender(refusal('This code has expired.'));
  isFocused = false;
  rerender(refusal('This code is unknown.'));
  expect(jest.mocked(announce).mock.calls).toEqual([['This code has expired.']]);
});
