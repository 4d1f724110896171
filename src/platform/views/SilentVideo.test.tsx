import { render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { SilentVideo } from './SilentVideo';

const mockPlayer = { play: jest.fn(), pause: jest.fn(), addListener: () => ({ remove() {} }) };
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: 'VideoView' }));

test.each([
  ['plays on', false, 1],
  ['stands still if it did', true, 0],
])('when the app comes back, a banner %s', (_, isPaused, times) => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  render(<SilentVideo source="film" isLooping isPaused={isPaused} onLoad={() => {}} onEnd={() => {}} />);
  mockPlayer.play.mockClear();
  for (const [, tell] of listen.mock.calls) {
    tell('background');
    tell('active');
  }
  expect(mockPlayer.play).toHaveBeenCalledTimes(times);
});
