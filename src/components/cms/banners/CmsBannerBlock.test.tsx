import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { Banner } from '#/features/home/models/Banner';
import { NavigationService } from '#/navigation/NavigationService';
import { CmsBannerBlock } from './CmsBannerBlock';

const seen = jest.fn();

function show(urlLinkList: readonly string[], given: object = {}) {
  const onPress = jest.fn();
  const actions: { payload: { payload: Record<string, unknown> } }[] = [];
  const store = legacy_createStore((_state, action) => {
    if ('payload' in action) actions.push(action as never);
    return {};
  });
  const banner = new Banner({ componentId: 'b', linkUrlText: 'Summer', urlLinkList, ...given });
  render(
    <Provider store={store}>
      <CmsBannerBlock
        cmsComponent={banner}
        onPress={onPress}
        onVisibleViewChange={seen}
        verticalSlotIndex={4}
        categoryName="Home"
        actionName="women"
        {...given}
      />
    </Provider>,
  );
  return { banner, onPress, reports: () => actions.map(({ payload }) => payload.payload) };
}

afterEach(() => ConfigHelper.setLanguage('en'));

test.each([
  ['English', 'en', false, ['/a', '/b']],
  ['Arabic', 'ar', false, ['/b', '/a']],
  ['Arabic from the headless service', 'ar', true, ['/a', '/b']],
] as const)(
  '%s: which link the leading and the trailing half open',
  (_, language, isDeptEnabledAmplience, links) => {
    ConfigHelper.setLanguage(language);
    const { onPress } = show(['/a', '/b', '/c'], { isDeptEnabledAmplience });
    fireEvent.press(screen.getByTestId('toSplitBannerLeft0'));
    fireEvent.press(screen.getByTestId('toSplitBannerRight0'));
    expect(onPress.mock.calls.flat()).toEqual(links);
  },
);

test('a pressed banner is reported with its page and place, one without a link is not', () => {
  const inFront = jest.spyOn(NavigationService, 'getCurrentScreen').mockReturnValue('HomeScreen');
  const { banner, onPress, reports } = show(['/a']);
  onPress.mockImplementation(() => inFront.mockReturnValue('OffersScreen'));
  expect(seen).toHaveBeenCalledWith(banner, 0, 4);
  fireEvent.press(screen.getByTestId('toDefaultBanner0'));
  expect(onPress).toHaveBeenCalledWith('/a');
  expect(reports()).toMatchObject([
    { id: 'b', creative: 'Home', name: 'Summer', position: 'Slot 0' },
    { event: 'Home', eventAction: 'women_Clicked', eventLabel: 'Slot4_Summer_0' },
  ]);
  screen.unmount();

  const silent = show([]);
  fireEvent.press(screen.getByTestId('toDefaultBanner0'));
  expect(silent.onPress).toHaveBeenCalledWith();
  expect(silent.reports()).toEqual([]);
});

test('a video banner counts as a video even where videos are switched off', () => {
  const { reports } = show(['/a'], { bannerType: 'VIDEO' });
  fireEvent.press(screen.getByTestId('toDefaultBanner0'));
  expect(reports()[1]).toEqual({
    event: 'Video Banner',
    eventAction: 'Video Clicked Block',
    eventLabel: 'Summer',
  });
});
