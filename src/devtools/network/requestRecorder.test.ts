import { waitFor } from '@testing-library/react-native';
import { requestRecorder } from './requestRecorder';

const network = jest.fn();

beforeAll(() => {
  globalThis.fetch = network;
  requestRecorder.start();
});

test.each([
  ['an answer too long to keep whole', JSON.stringify({ access_token: 's3cret', rest: 'x'.repeat(30_000) })],
  ['a page that is not JSON', '<a href="/orders?access_token=s3cret">Orders</a>'],
])('no token is kept of %s', async (_, body) => {
  network.mockResolvedValue({ status: 200, clone: () => ({ text: async () => body }) });
  await fetch('/login/pw/change?token=s3cret');
  await waitFor(() => expect(requestRecorder.list()[0].answer).toBeDefined());
  expect(JSON.stringify(requestRecorder.list()[0])).not.toContain('s3cret');
});
