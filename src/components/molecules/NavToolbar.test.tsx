import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { FaceContext } from '../atoms/FaceContext';
import { NavToolbar } from './NavToolbar';

test('TalkBack is told of the arrow’s whole reach: Android takes out the narrow column around it', () => {
  render(
    <FaceContext value={{ os: 'android' }}>
      <NavToolbar displayBackArrow title="Help" onBackPress={jest.fn()} />
    </FaceContext>,
  );
  const [column] = screen.getByTestId('viwHeader').children as (typeof screen.root)[];
  expect(column.findByProps({ testID: 'toBackArrow', accessible: true })).toBeTruthy();
  expect(StyleSheet.flatten(column.props.style)).not.toHaveProperty('zIndex');
});
