import type { View } from 'react-native';
import type { Fault } from './FormHandle';
import { showFirstFault } from './showFirstFault';

type Measured = Parameters<View['measureInWindow']>[0];

test('the uppermost fault that can be seen is the one to type into, whatever the order of their reports', () => {
  const typedInto: string[] = [];
  const fault = (name: string, top: number, height = 40): Fault => ({
    field: { current: { measureInWindow: (done: Measured) => done(0, top, 100, height) } as View },
    input: { current: { focus: () => void typedInto.push(name) } },
  });
  showFirstFault([fault('phone', 300), fault('name', 100), fault('hidden', 0, 0), fault('street', 500)]);
  expect(typedInto).toEqual(['name']);
  // A choice has nothing to type into, and no field below it takes its place.
  showFirstFault([fault('phone', 300), { ...fault('month', 200), input: undefined }]);
  expect(typedInto).toEqual(['name']);
});
