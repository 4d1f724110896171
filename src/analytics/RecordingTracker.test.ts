import { EventType } from '#/events/EventType';
import { RecordingTracker } from './RecordingTracker';

const mockRecord = jest.fn();
jest.mock('#/platform/vendors/eventRecord', () => ({ recordEvent: (event: unknown) => mockRecord(event) }));

test('credentials are not written down', () => {
  const request = {
    method: 'post',
    url: '/token?access_token=t0k3n',
    headers: { access_token: 't0k3n' },
    data: 'pw',
  };
  RecordingTracker.trackEvent({
    type: EventType.PostHogTrackAPIError,
    payload: { apiError: { request, status: 400 } },
  });
  const [[event]] = mockRecord.mock.calls;
  expect(event).toMatchObject({ type: 'PostHogTrackAPIError', payload: { apiError: { status: 400 } } });
  expect(JSON.stringify(event)).not.toMatch(/t0k3n|pw/);
});
