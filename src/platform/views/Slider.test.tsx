import { render } from '@testing-library/react-native';
import * as Localization from 'expo-localization';
import { I18nManager } from 'react-native';
import { platformOS } from '../device/platformOS';
import { Slider } from './Slider';

const mockSlider = jest.fn((_props: { inverted: boolean }) => null);
jest.mock('@react-native-community/slider', () => (props: never) => mockSlider(props));
jest.mock('../device/platformOS', () => ({ platformOS: jest.fn() }));

test.each([
  ['ios', ['ar-AE', 'en-GB'], false, true],
  ['ios', ['ar-AE', 'en-GB'], true, false],
  ['ios', ['ur-PK', 'en-GB'], false, false],
  ['ios', ['hi-IN'], true, true],
  ['android', ['ar-AE'], false, false],
] as const)(
  'on %s in %j, with a shop from right to left: %s, it is turned: %s',
  (os, tags, isRTL, isTurned) => {
    jest.mocked(platformOS).mockReturnValue(os);
    jest.replaceProperty(I18nManager, 'isRTL', isRTL);
    const locales = tags.map((tag) => ({ languageCode: tag.slice(0, 2) }));
    jest.spyOn(Localization, 'getLocales').mockReturnValue(locales as never);
    render(<Slider value={1} most={9} color="red" name="Points" testID="points" onChange={() => {}} />);
    expect(mockSlider.mock.lastCall?.[0].inverted).toBe(isTurned);
  },
);
