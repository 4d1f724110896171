import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AppState, Image, Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CommonActionTypes } from '#/events/CommonActions';
import { CMSPage } from '#/features/home/models/CMSPage';
import { initialUserState } from '#/features/user/UserState';
import type { AppNavigation } from '#/navigation/AppNavigation';
import type { SilentVideoProps } from '#/platform/views/SilentVideoProps';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { CmsSlotRenderer } from './CmsSlotRenderer';

const mockVideo = jest.fn((_props: SilentVideoProps) => null);
const mockScrollTo = jest.fn();
jest.mock('#/platform/views/SilentVideo', () => ({ SilentVideo: (props: never) => mockVideo(props) }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('#/platform/views/SnapScroller', () => ({
  SnapScroller({ ref, children }: { ref: { current: object }; children: unknown }) {
    ref.current = { scrollTo: mockScrollTo };
    return children;
  },
}));

const hour = 3_600_000;
const now = new Date('2030-01-01T12:00:00Z').getTime();

beforeEach(() => {
  jest.useFakeTimers({ now });
  jest.spyOn(Image, 'getSize').mockImplementation(() => undefined as never);
  mockScrollTo.mockClear();
  ConfigHelper.config = {};
});
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const banner = (name: string, more: object = {}) => ({
  componentId: name,
  linkUrlText: name,
  medias: [{ url: `https://pictures.example/${name}` }],
  startTime: now - hour,
  endTime: now + hour,
  ...more,
});
const rotating = (...rotatingImagesData: object[]) => ({
  type: 'TVGRotatingImagesComponent',
  rotatingImagesData,
});
const rail = (title: string, more: object = {}) => ({
  type: 'TVGProductCarouselComponent',
  title,
  products: [{ code: '7', name: `${title} dress` }],
  ...more,
});
const sale = (start: number, end: number) =>
  rail('Flash Sale Deals', { showTimer: 'TRUE', timerStartTime: now + start, timerEndTime: now + end });

/** A page with one slot for each component, on a screen that can be covered. */
function show(components: readonly object[], given: Partial<ComponentProps<typeof CmsSlotRenderer>> = {}) {
  const happened: { type: string; payload?: { payload?: Record<string, unknown> } }[] = [];
  const store = legacy_createStore((_state, action) => {
    happened.push(action);
    return { user: initialUserState, network: { isConnected: true } };
  });
  const navigation = {
    stackId: 'Home',
    push: (type: string) => happened.push({ type }),
  } as unknown as AppNavigation;
  const listeners = new Set<() => void>();
  let isFocused = true;
  const onScreen = {
    isFocused: () => isFocused,
    addListener(_: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const slots = components.map((component, place) => ({ slotId: `slot${place}`, components: [component] }));
  const page = ObjectMapper.deserialize(CMSPage, { slots });
  const drawn = () => (
    <Provider store={store}>
      <NavigationContext.Provider value={onScreen as never}>
        <CmsSlotRenderer
          navigation={navigation}
          stackName="Home"
          componentData={page}
          slotOrder={slots.map(({ slotId }) => slotId)}
          {...given}
        />
      </NavigationContext.Provider>
    </Provider>
  );
  render(drawn());
  return {
    happened,
    drawAgain: () => screen.rerender(drawn()),
    reported: (key: string) => happened.flatMap(({ payload }) => payload?.payload?.[key] ?? []),
    cover: (isCovered: boolean) =>
      act(() => {
        isFocused = !isCovered;
        for (const listener of listeners) listener();
      }),
  };
}

const titles = () => screen.queryAllByTestId('tProductTitle').map(({ props }) => props.children);

test('the configured order rules, a name given twice in a row counts once, and what cannot be drawn leaves the rest standing', async () => {
  const broken = [
    { type: 'Unheard' },
    { type: 'TVGSimpleResponsiveBannerComponent' },
    rail('Empty', { products: [] }),
  ];
  const unseen = ['missing', 'slot0', 'slot1', 'slot2', 'staticWebContent-HTML-strip'];
  const slotOrder = ['slot4', 'slot4', ...unseen, 'slot3', 'missing', 'slot4'];
  show([...broken, rail('Last'), rail('First'), rail('Not listed')], {
    slotOrder,
    monetateHTMLData: '<p>Hi</p>',
  });
  for (const _ of slotOrder) await pass(1);
  expect(titles()).toEqual(['First', 'Last', 'First']);
  expect(screen.queryByTestId(/bBannerItem/)).toBeNull();
  expect(JSON.stringify(screen.toJSON())).not.toContain('<p>Hi</p>');
});

test('the top of a page shows first, and its foot after the last slot', async () => {
  const names = [...'ABCDE'];
  show(
    names.map((name) => rail(name)),
    { children: <Text>Foot</Text> },
  );
  expect(titles()).toEqual(['A', 'B', 'C']);
  expect(screen.queryByText('Foot')).toBeNull();
  for (const _ of names) await pass(1);
  expect(titles()).toEqual(names);
  expect(screen.getByText('Foot')).toBeTruthy();
});

test.each([
  ['the shop’s own page', false, ['Slot0_now_0']],
  ['a headless page, which has no times', true, ['Slot0_over_0', 'Slot0_now_1']],
])('rotating banners of %s are reported once', (_, isDeptEnabledAmplience, seen) => {
  const banners = [banner('over', { endTime: 0 }), banner('no picture', { medias: [] }), banner('now')];
  const { reported, drawAgain } = show([rotating(...banners)], { isDeptEnabledAmplience });
  drawAgain();
  expect(reported('eventLabel')).toEqual(seen);
});

test('a covered carousel rests, and goes on when its screen is back', async () => {
  const { cover } = show([rotating(banner('a'), banner('b'))]);
  cover(true);
  await pass(10_000);
  expect(mockScrollTo).not.toHaveBeenCalled();
  cover(false);
  await pass(2000);
  expect(mockScrollTo).toHaveBeenCalledTimes(1);
});

test('a video holds the carousel until its end, and does not play under another screen', async () => {
  ConfigHelper.config = { isVideoBannerEnabled: true };
  const { cover } = show([rotating(banner('film', { bannerType: 'VIDEO' }), banner('b'), banner('c'))]);
  const video = () => mockVideo.mock.lastCall?.[0];
  await pass(10_000);
  expect(mockScrollTo).not.toHaveBeenCalled();
  cover(true);
  expect(video()?.isPaused).toBe(true);
  cover(false);
  expect(video()?.isPaused).toBe(false);

  act(() => video()?.onEnd());
  await pass(100);
  expect(mockScrollTo).toHaveBeenCalledTimes(1);
});

describe('a flash sale', () => {
  test('counts down and goes', async () => {
    show([sale(-hour, 25 * hour + 62_000)]);
    await pass(1000);
    expect(screen.getByText('25h')).toBeTruthy();
    expect(screen.getByText('01m')).toBeTruthy();
    expect(screen.getByText('01s')).toBeTruthy();
    jest.setSystemTime(now + 25 * hour + 61_000);
    await pass(1000);
    expect(titles()).toEqual([]);
  });

  test('that has ended under another screen is gone on the return', async () => {
    const { cover } = show([sale(-hour, 5000)]);
    cover(true);
    await pass(10_000);
    expect(screen.getByText('05s')).toBeTruthy();
    cover(false);
    expect(titles()).toEqual([]);
  });

  test.each([
    ['an hour', hour, 1],
    ['longer than a timer can wait', 600 * hour, 2],
  ])('that lies %s ahead shows once it begins', (_, start, waits) => {
    show([sale(start, start + hour)]);
    for (let wait = 0; wait < waits; wait++) {
      expect(titles()).toEqual([]);
      act(() => jest.advanceTimersToNextTimer());
    }
    expect(titles()).toEqual(['Flash Sale Deals']);
  });

  test('that has begun while the phone slept shows on the return', () => {
    const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
    show([sale(hour, 3 * hour)]);
    jest.setSystemTime(now + 2 * hour);
    act(() => {
      for (const [, tell] of listen.mock.calls) tell('active');
    });
    expect(titles()).toEqual(['Flash Sale Deals']);
  });

  test.each([
    ['HomeScreen', 'WOMENdepartment', ['Department - Women']],
    ['HomeScreen', '', ['Home Page']],
    ['DepartmentListing', '', ['Department']],
    ['Categories', 'women_Category', []],
  ])('on %s named "%s" opens a product and reports %j', async (screenName, actionName, categories) => {
    const { happened, reported } = show([sale(-hour, hour)], { screenName, actionName });
    fireEvent.press(screen.getByText('Flash Sale Deals dress'));
    await pass(200);
    const order = happened.map(({ type }) => type).filter((type) => /product/i.test(type));
    expect(order).toEqual([CommonActionTypes.RESET_PRODUCT_STATE, 'HomeProductDetails']);
    expect(reported('fromComponentID')).toEqual(['flash_sale deals']);
    expect(reported('event')).toEqual(categories);
  });
});
