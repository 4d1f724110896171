/*
 * Checks how a sentence is cut around its link and that the link alone reacts to a press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AttributedLabel } from './AttributedLabel';

// After the link, each row lists the expected pieces as id and text. A link that is the whole
// sentence still leaves an empty end piece.
test.each([
  ['Go', 'txtActiveX:Go', 'txtEndX: to Help Center'],
  ['to', 'txtBeginX:Go ', 'txtActiveX:to', 'txtEndX: Help Center'],
  ['Help Center', 'txtStartX:Go to ', 'txtActiveX:Help Center'],
  ['Go to Help Center', 'txtActiveX:Go to Help Center', 'txtEndX:'],
  ['G', 'txtActiveX:G', 'txtEndX:o to Help Center'],
  ['e'], // in the middle, but three times
  ['Shop'],
])('the link "%s" in "Go to Help Center"', (link, ...pieces) => {
  const onPress = jest.fn();
  render(
    <AttributedLabel
      attributedString="Go to Help Center"
      activeString={link}
      onPressActiveString={onPress}
      testId="X"
    />,
  );
  // The `queryAll` form returns an empty list for the rows where nothing is drawn; `getAll` would
  // throw.
  const drawn = screen.queryAllByTestId(/^txt/);
  expect(drawn.map(({ props }) => `${props.testID}:${props.children}`)).toEqual(pieces);

  // Pressing every piece and counting one call shows that the plain ones do nothing.
  for (const piece of drawn) fireEvent.press(piece);
  expect(onPress).toHaveBeenCalledTimes(pieces.length > 0 ? 1 : 0);
});
