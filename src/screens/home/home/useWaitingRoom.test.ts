import { renderHook } from '@testing-library/react-native';
import { QueueItService } from '#/api/QueueItService';
import { QueueState } from '#/api/QueueState';
import { useWaitingRoom } from './useWaitingRoom';

/** Opens the page at this minute, in this event. */
function open(minute: number, eventOrAlias: string, state: QueueState) {
  jest.setSystemTime(minute * 60_000);
  const configuration = { clientId: 'shops', eventOrAlias, layoutName: '', language: '' };
  jest.spyOn(QueueItService, 'queueConfiguration').mockReturnValue(configuration);
  const ask = jest.spyOn(QueueItService, 'tryEnqueue').mockReset();
  ask.mockImplementation((_, onState) => onState?.(state));
  const { result } = renderHook(() => useWaitingRoom('home'));
  return { isAsked: ask.mock.calls.length > 0, isAdmitted: result.current };
}

test('who was let in waits again only after an hour away, or in another event', () => {
  jest.useFakeTimers();
  const { In, Pass } = QueueState;
  const inside = { isAsked: false, isAdmitted: true };
  const start = 30_000_000;
  expect(open(start, 'sale', In)).toEqual({ isAsked: true, isAdmitted: false });
  expect(open(start + 1, 'sale', Pass)).toEqual({ isAsked: true, isAdmitted: true });
  expect(open(start + 60, 'sale', In)).toEqual(inside);
  expect(open(start + 119, 'sale', In)).toEqual(inside);
  expect(open(start + 120, 'night', In)).toEqual({ isAsked: true, isAdmitted: false });
  expect(open(start + 179, 'sale', In)).toEqual({ isAsked: true, isAdmitted: false });
  expect(open(start - 600, 'sale', In)).toEqual({ isAsked: true, isAdmitted: false });
});
