/*
 * Takes the hook through a wrong entry, a success and a refusal against a started shop with a
 * sandbox for its requests. The steps build on one another, so their order matters.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { startShop } from '#/testing/startShop';
import { usePincodeCheck } from './usePincodeCheck';

test('a pincode is six digits, is asked for once, and is told with its answer or its refusal', async () => {
  const { sandbox } = await startShop({ concept: 'orvella', country: 'in', isCustomer: false });
  const { result } = renderHook(usePincodeCheck);
  const type = (text: string) => act(() => result.current.handleTextChange(text));
  const submit = () => act(() => result.current.onSubmit());
  const answered = (state: string) => waitFor(() => expect(result.current.state).toBe(state));

  type('٥٦٠٠٠');
  // The letter is dropped, which leaves five digits, so submitting marks the length and sends
  // nothing.
  type('56000a');
  submit();
  expect(result.current).toMatchObject({ pincode: '56000', isWrongLength: true });
  type('560001');
  expect(result.current.isWrongLength).toBe(false);
  submit();
  // Submitted while 560001 is still being looked up: the title must name the first pincode, and
  // the count of requests must stay at one.
  type('110001');
  submit();
  await answered('SUCCESS');
  expect(result.current).toMatchObject({ pincode: '', title: expect.stringMatching(/\S 560001$/) });
  expect(await sandbox.requests('/pincode/')).toHaveLength(1);

  await sandbox.answer({ path: '/pincode/', status: 400 });
  act(() => result.current.tryOtherPincodePress());
  type('999999');
  submit();
  await answered('ERROR');
  expect(result.current.title).toBe('We can’t confirm delivery to 999999');
});
