import { readBuildSettings } from './readBuildSettings';

function mockRecord(CONCEPT: string) {
  return { extra: { settings: { CONCEPT } } };
}
let mockPackaged: unknown;
jest.mock('expo-modules-core', () => ({
  ...jest.requireActual('expo-modules-core'),
  requireOptionalNativeModule: (name: string) =>
    ({
      ExponentConstants: { manifest: mockPackaged },
      ExpoUpdates: { manifest: { metadata: {}, extra: { expoClient: mockRecord('orvella') } } },
    })[name],
}));

test.each([
  ['an iPhone', mockRecord('nimbra')],
  ['an Android phone', JSON.stringify(mockRecord('nimbra'))],
])('%s stays its own app after an update that was published as another one', (_phone, packaged) => {
  mockPackaged = packaged;
  expect(readBuildSettings()).toEqual({ CONCEPT: 'nimbra' });
});
