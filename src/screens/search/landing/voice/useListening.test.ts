import { act, render, renderHook } from '@testing-library/react-native';
import { ExpoSpeechRecognitionModule } from 'expo-speech-recognition';
import { createElement, memo } from 'react';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { useListening } from './useListening';

const listeners = new Set<{ name: string; listener: (event: unknown) => void }>();
const recogniser = {
  start: jest.fn(),
  stop: jest.fn(),
  abort: jest.fn(),
  requestPermissionsAsync: jest.fn(),
  addListener(name: string, listener: (event: unknown) => void) {
    const entry = { name, listener };
    listeners.add(entry);
    return { remove: () => listeners.delete(entry) };
  },
};
Object.assign(ExpoSpeechRecognitionModule, recogniser);

const send = (event: string, body: object = {}) =>
  act(() => {
    for (const { name, listener } of listeners) if (name === event) listener(body);
  });
const hear = (transcript: string, isFinal: boolean) => send('result', { isFinal, results: [{ transcript }] });
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

function open() {
  const onText = jest.fn();
  const onDone = jest.fn();
  const hook = renderHook((isOpen: boolean) => useListening(isOpen, onText, onDone), { initialProps: true });
  return { ...hook, onText, onDone };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  recogniser.requestPermissionsAsync.mockResolvedValue({ granted: true });
});

test('an iPhone closes after a silence, which neither the permission question nor the speaking counts into', async () => {
  recogniser.requestPermissionsAsync.mockReturnValue(
    new Promise((answer) => setTimeout(answer, 5000, { granted: true })),
  );
  const { onDone } = open();
  await pass(7000);
  hear('red', false);
  await pass(2000);
  hear('red dress', true);
  await pass(2499);
  expect(onDone).not.toHaveBeenCalled();
  await pass(1);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test.each([
  ['refused', false, true],
  ['given after the closing', true, false],
])('with a permission that is %s the microphone stays shut', async (_, granted, staysOpen) => {
  recogniser.requestPermissionsAsync.mockResolvedValue({ granted });
  const { rerender, onDone } = open();
  rerender(staysOpen);
  await pass(2500);
  expect(recogniser.start).not.toHaveBeenCalled();
  expect(onDone).toHaveBeenCalledTimes(staysOpen ? 1 : 0);
});

/** What Android's module sends after an error: no end of speech. */
const fail = (error: string) => {
  for (const event of ['error', 'audioend', 'end']) send(event, { error, message: '', code: -1 });
};
const startWith = (start: () => void) => recogniser.start.mockImplementationOnce(start);

test.each([
  ['a refusal', () => recogniser.requestPermissionsAsync.mockResolvedValue({ granted: false })],
  [
    'a start that fails',
    () =>
      startWith(() => {
        throw new Error('There is no recogniser');
      }),
  ],
  ['a silence', () => startWith(() => setTimeout(fail, 0, 'no-speech'))],
  ['a broken line', () => startWith(() => setTimeout(fail, 0, 'network'))],
])('after %s Android closes at once, an iPhone by its timer', async (_, prepare) => {
  jest.spyOn(logger, 'error').mockImplementation();
  for (const isAndroid of [true, false]) {
    jest.spyOn(PlatformUtils, 'isAndroid').mockReturnValue(isAndroid);
    jest.spyOn(PlatformUtils, 'isIOS').mockReturnValue(!isAndroid);
    prepare();
    const { onDone, unmount } = open();
    await pass(1);
    expect(onDone).toHaveBeenCalledTimes(isAndroid ? 1 : 0);
    await pass(2500);
    expect(onDone).toHaveBeenCalledTimes(1);
    unmount();
  }
});

test('what Android still tells of the last listening does not close the next', async () => {
  jest.spyOn(PlatformUtils, 'isAndroid').mockReturnValue(true);
  const { rerender, onDone } = open();
  await pass(0);
  send('speechend');
  rerender(false);
  rerender(true);
  fail('no-speech');
  await pass(0);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('the search screen of another tab goes away without taking the recogniser along', async () => {
  const earlier = open();
  await pass(0);
  earlier.rerender(false);
  const showing = open();
  await pass(0);
  earlier.unmount();
  hear('shoes', true);
  expect(recogniser.abort).not.toHaveBeenCalled();
  expect(earlier.onText).not.toHaveBeenCalled();
  expect(showing.onText).toHaveBeenCalledWith('shoes');

  showing.unmount();
  await pass(2500);
  expect(showing.onDone).not.toHaveBeenCalled();
  expect(listeners.size).toBe(0);
});

const Voice = memo(function Voice({ onText }: { onText: (text: string) => void }) {
  useListening(true, onText, jest.fn());
  return null;
});

test('what is heard goes to whom the latest draw names, also from a component that is memo', async () => {
  const [first, latest] = [jest.fn(), jest.fn()];
  const { rerender } = render(createElement(Voice, { onText: first }));
  await pass(0);
  rerender(createElement(Voice, { onText: latest }));
  hear('shoes', true);
  expect(latest).toHaveBeenCalledWith('shoes');
  expect(first).not.toHaveBeenCalled();
});
