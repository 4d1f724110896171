import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image as PlatformImage, StyleSheet } from 'react-native';
import { Image } from './Image';
import { ScaledImage } from './ScaledImage';

const uri = 'https://a.example/1.png';
const spinner = () => screen.queryByTestId('aiLoader', { includeHiddenElements: true });

test('the placeholder stands until the picture has arrived or failed, and comes back with a new one', () => {
  const onLoadStart = jest.fn();
  const draw = (address: string) => (
    <Image source={{ uri: address }} width={10} height={10} testID="picture" onLoadStart={onLoadStart} />
  );
  const { rerender } = render(draw(uri));
  expect(spinner()).toBeTruthy();
  fireEvent(screen.getByTestId('picture'), 'loadEnd');
  expect(spinner()).toBeNull();
  rerender(draw('https://a.example/2.png'));
  expect(spinner()).toBeTruthy();
  expect(onLoadStart).toHaveBeenCalledTimes(2);
});

test('a picture that has come before is there at once', () => {
  const picture = <Image source={{ uri }} width={10} height={10} testID="picture" />;
  const { unmount } = render(picture);
  fireEvent(screen.getByTestId('picture'), 'load', { nativeEvent: {} });
  unmount();
  render(picture);
  expect(spinner()).toBeNull();
});

test.each([
  ['was lost with the line', true, ['error']],
  ['has come', false, ['load']],
  ['was lost, but came when its tile was used for it again', false, ['error', 'reuse', 'load']],
])('when the line is back, a picture that %s is loaded anew: %j', (_, isLoadedAnew, events) => {
  const [[tellLine]] = jest.mocked(NetInfo.addEventListener).mock.calls;
  const connect = (isConnected: boolean) => act(() => tellLine({ isConnected } as NetInfoState));
  const draw = (address: string) => <Image source={{ uri: address }} testID="picture" />;
  const address = `${uri}?${events}`;
  const { rerender } = render(draw(address));
  const picture = screen.getByTestId('picture');

  connect(false);
  for (const event of events) {
    if (event === 'reuse') {
      rerender(draw(uri));
      rerender(draw(address));
    } else fireEvent(picture, event, { nativeEvent: {} });
  }
  connect(true);
  expect(screen.getByTestId('picture') !== picture).toBe(isLoadedAnew);
  expect(Boolean(spinner())).toBe(isLoadedAnew);
});

test('a picture that a weak line has lost is loaded anew, and its empty area does not blink meanwhile', () => {
  jest.useFakeTimers();
  const draw = (address: string) => <Image source={{ uri: address }} testID="picture" />;
  const { rerender } = render(draw(`${uri}?before`));
  fireEvent(screen.getByTestId('picture'), 'error', { nativeEvent: {} });
  // Its tile was another's, which was lost, too.
  rerender(draw(`${uri}?weak`));
  for (const pause of [3000, 15_000]) {
    const picture = screen.getByTestId('picture');
    fireEvent(picture, 'error', { nativeEvent: {} });
    fireEvent(picture, 'loadEnd');
    act(() => jest.advanceTimersByTime(pause));
    expect(screen.getByTestId('picture')).not.toBe(picture);
    expect(spinner()).toBeNull();
  }
});

test('without an address nothing is loading', () => {
  render(<Image source={{ uri: '' }} width={10} height={10} />);
  render(<ScaledImage uri="" width={10} />);
  expect(spinner()).toBeNull();
});

describe('a picture of 400 by 300', () => {
  let answer: (width: number, height: number) => void = () => {};
  beforeEach(() => {
    jest.spyOn(PlatformImage, 'getSize').mockImplementation((_address, success) => {
      answer = success as typeof answer;
      return undefined as never;
    });
  });

  test.each([
    [{ width: 100 }, { width: 100, height: 75 }],
    [{ height: 150 }, { width: 200, height: 150 }],
    [
      { width: 100, height: 100 },
      { width: 400, height: 300 },
    ],
    [{}, { width: 400, height: 300 }],
  ])('wanted as %o is drawn as %o', (wanted, size) => {
    render(<ScaledImage uri={uri + JSON.stringify(wanted)} {...wanted} verticalSlotIndex={0} />);
    expect(spinner()).toBeTruthy();
    act(() => answer(400, 300));
    expect(StyleSheet.flatten(screen.getByTestId('iScaledImage0').props.style)).toMatchObject(size);
  });

  test('one that was seen before takes its place at once, and another size when it is given one', () => {
    render(<ScaledImage uri={`${uri}?seen`} width={100} />);
    act(() => answer(400, 300));
    const draw = (width: number) => <ScaledImage uri={`${uri}?seen`} width={width} verticalSlotIndex={0} />;
    const { rerender } = render(draw(200));
    expect(spinner()).toBeNull();
    expect(screen.getByTestId('iScaledImage0')).toHaveStyle({ width: 200, height: 150 });
    rerender(draw(100));
    expect(screen.getByTestId('iScaledImage0')).toHaveStyle({ width: 100, height: 75 });
  });

  test('one that is lost after it was measured is drawn anew', () => {
    jest.useFakeTimers();
    render(<ScaledImage uri={`${uri}?lost`} width={100} verticalSlotIndex={0} />);
    act(() => answer(400, 300));
    const picture = screen.getByTestId('iScaledImage0');
    fireEvent(picture, 'error', { nativeEvent: {} });
    act(() => jest.advanceTimersByTime(3000));
    expect(screen.getByTestId('iScaledImage0')).not.toBe(picture);
  });

  test('a measurement that arrives too late is dropped', () => {
    const { unmount } = render(<ScaledImage uri={uri} width={100} />);
    unmount();
    expect(() => answer(400, 300)).not.toThrow();
  });
});

test('a screen reader finds a picture by its description', () => {
  render(<Image source={{ uri }} description="Red dress" />);
  expect(screen.getByLabelText('Red dress').props.accessible).toBe(true);
});

test.each([
  ['ios', 1],
  // Its module has no such call: the app would end at its start.
  ['android', 0],
])('%s limits the pictures in memory as the phone allows', (os, times) => {
  jest.isolateModules(() => {
    jest.doMock('#/platform/device/platformOS', () => ({ platformOS: () => os }));
    const limit = jest.spyOn(require('expo-image').Image, 'configureCache');
    require('./Image');
    expect(limit).toHaveBeenCalledTimes(times);
  });
});
