import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BottomSheet } from './BottomSheet';

test('a screen reader leaves a sheet by its ground, if a tap there does so, and by the gesture as by the back button', () => {
  const done: string[] = [];
  const onBack = () => done.push('back');
  const sheet = (onClose?: () => void) => (
    <BottomSheet visible onClose={onClose} onBack={onBack}>
      <Text>content</Text>
    </BottomSheet>
  );
  const { rerender } = render(sheet(() => done.push('ground')));
  fireEvent(screen.getByRole('button', { name: 'Close' }), 'accessibilityTap');
  fireEvent(screen.getByText('content'), 'accessibilityEscape');
  expect(done).toEqual(['ground', 'back']);

  rerender(sheet());
  expect(screen.queryByRole('button')).toBeNull();
});
