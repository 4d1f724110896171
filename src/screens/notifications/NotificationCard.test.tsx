/*
 * Draws a card twice in the same tree with only the picture's address changed, then checks which
 * address the picture has.
 */
import { render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { NotificationCard } from './NotificationCard';

test('a card that is used again for another message shows the picture of that one', () => {
  // Answers inside the call itself, so nothing has to be awaited between drawing and checking.
  jest.spyOn(Image, 'getSize').mockImplementation((_, tell) => void tell?.(400, 300));
  const draw = (imageSource: string) => (
    <NotificationCard
      heading=""
      description=""
      date=""
      imageSource={imageSource}
      isRead
      onPress={FunctionUtils.noop}
    />
  );
  render(draw('https://a.example/sale.png'));
  // A second render would mount a fresh card and prove nothing about reuse.
  screen.rerender(draw('https://a.example/new.png'));
  expect(screen.getByTestId('iScaledImage')).toHaveProp('source', { uri: 'https://a.example/new.png' });
});
