import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Touchable } from './Touchable';

test('a press area tells what it is', () => {
  render(
    <Touchable role="link">
      <Text>Returns</Text>
    </Touchable>,
  );
  expect(screen.getByRole('link', { name: 'Returns' })).toBeTruthy();
});
