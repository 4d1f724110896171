import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { crashReporter } from '#/platform/vendors/crashReporter';
import { ScreenBoundary } from './ScreenBoundary';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

let isBroken = true;
const Basket = () => {
  if (isBroken) throw new Error('no price');
  return <Text>Basket</Text>;
};

test('a screen that throws is reported, can be left, and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const notify = jest.fn();
  crashReporter.use({ notify });
  const goBack = jest.fn();
  render(
    <ScreenBoundary name="BasketScreen" navigation={{ canGoBack: () => true, goBack }}>
      <Basket />
    </ScreenBoundary>,
  );
  expect(notify.mock.calls).toMatchObject([[{ message: 'Error: no price' }]]);

  fireEvent.press(screen.getByTestId('toBackArrow'));
  expect(goBack).toHaveBeenCalled();

  isBroken = false;
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByText('Basket');
});
