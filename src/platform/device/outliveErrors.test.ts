import { outliveErrors } from './outliveErrors';

const { reportFatalError } = ErrorUtils as typeof ErrorUtils & { reportFatalError: (error: Error) => void };
const error = new Error('nobody catches it');

afterEach(() => Object.assign(globalThis, { __DEV__: true }));

test('an error that nobody catches is always reported, and ends the app only until the first screen is drawn', () => {
  const report = jest.fn();
  ErrorUtils.setGlobalHandler(report);
  const isFatal = () => {
    report.mockClear();
    reportFatalError(error);
    expect(report.mock.calls).toEqual([[error, expect.any(Boolean)]]);
    return report.mock.calls[0][1];
  };

  outliveErrors();
  expect(isFatal()).toBe(true); // in a development build, which shows it

  Object.assign(globalThis, { __DEV__: false });
  expect(isFatal()).toBe(true);
  outliveErrors();
  expect(isFatal()).toBe(false);
});
