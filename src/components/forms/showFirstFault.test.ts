import type { View } from 'react-native';
import { announce } from '#/platform/device/announce';
import type { Fault } from './FormHandle';
import { showFirstFault } from './showFirstFault';

jest.mock('#/platform/device/announce');

type Measured = Parameters<View['measureInWindow']>[0];

test('the uppermost fault that can be seen is said and typed into, whatever the order of their reports', async () => {
  const typedInto: string[] = [];
  const fault = (name: string, top: number, height = 40): Fault => ({
    field: { current: { measureInWindow: (done: Measured) => done(0, top, 100, height) } as View },
    input: { current: { focus: () => void typedInto.push(name) } },
    message: `Please enter your ${name}`,
  });
  // Two forms that were refused together, the lower one first.
  showFirstFault([fault('phone', 300), fault('street', 500)]);
  showFirstFault([fault('card', 200), fault('name', 100), fault('hidden', 0, 0)]);
  await null;
  expect(typedInto).toEqual(['name']);
  expect(jest.mocked(announce).mock.calls).toEqual([['Please enter your name']]);
  // A choice has nothing to type into, and no field below it takes its place.
  showFirstFault([fault('phone', 300), { ...fault('month', 200), input: undefined }]);
  await null;
  expect(typedInto).toEqual(['name']);
});
