import { CrashReporter } from './CrashReporter';

jest.mock('#/platform/settings/buildSettings', () => ({ buildSettings: { BUGSNAG_KEY: 'key' } }));

test('a handled error is reported once, and a failed report does not reach the caller', () => {
  const send = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  CrashReporter.updateCrash('tap_exception', '{"a":1}');
  expect(send).toHaveBeenCalledTimes(1);
  expect(JSON.parse(String(send.mock.calls[0]?.[1]?.body))).toMatchObject({
    apiKey: 'key',
    events: [{ exceptions: [{ errorClass: 'tap_exception', message: '{"a":1}' }], severity: 'warning' }],
  });
});
