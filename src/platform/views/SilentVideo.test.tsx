import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { platformOS } from '../device/platformOS';
import { SilentVideo } from './SilentVideo';

const mockPlayer = { play: jest.fn(), pause: jest.fn(), addListener: () => ({ remove() {} }) };
const mockUsePlayer = jest.fn((_source: unknown) => mockPlayer);
const mockSetCacheSize = jest.fn();
jest.mock('expo-video', () => ({
  useVideoPlayer: (source: unknown) => mockUsePlayer(source),
  setVideoCacheSizeAsync: () => mockSetCacheSize(),
  VideoView: 'VideoView',
}));
jest.mock('../device/platformOS', () => ({ platformOS: jest.fn(() => 'ios') }));

const nothing = () => {};

test.each([
  ['plays on', false, 1],
  ['stands still if it did', true, 0],
])('when the app comes back, a banner %s', (_, isPaused, times) => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  render(<SilentVideo source="film" isLooping isPaused={isPaused} onLoad={nothing} onEnd={nothing} />);
  mockPlayer.play.mockClear();
  for (const [, tell] of listen.mock.calls) {
    tell('background');
    tell('active');
  }
  expect(mockPlayer.play).toHaveBeenCalledTimes(times);
});

test('Android keeps films, and makes its first player once the room for them is settled or refused', async () => {
  jest.mocked(platformOS).mockReturnValue('android');
  mockUsePlayer.mockClear();
  mockSetCacheSize.mockRejectedValue(new Error('There are players'));
  render(<SilentVideo source="film" isLooping isPaused={false} onLoad={nothing} onEnd={nothing} />);
  expect(mockUsePlayer).not.toHaveBeenCalled();
  await act(async () => {});
  expect(mockUsePlayer).toHaveBeenCalledWith({ uri: 'film', useCaching: true });
});
