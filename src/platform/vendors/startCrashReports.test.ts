import { buildSettings } from '../settings/buildSettings';
import { crashReporter } from './crashReporter';
import { startCrashReports } from './startCrashReports';

const mockService = { start: jest.fn(), notify: jest.fn() };
jest.mock('@bugsnag/react-native', () => ({ default: mockService }));
jest.mock('../settings/buildSettings', () => ({ buildSettings: {} }));

test('crashes go to the service only in a build with its key, and without the trail of calls', () => {
  startCrashReports('715');
  expect(mockService.start).not.toHaveBeenCalled();

  Object.assign(buildSettings, { BUGSNAG_KEY: 'key' });
  startCrashReports('715');
  const [{ codeBundleId, onBreadcrumb }] = mockService.start.mock.calls[0];
  expect([codeBundleId, onBreadcrumb()]).toEqual(['715', false]);
  const error = new Error('broken');
  crashReporter.notify(error);
  expect(mockService.notify).toHaveBeenCalledWith(error);
});
