import { shopper } from '../customers';
import { oneTimeCodes } from '../oneTimeCodes';
import { exampleOrder } from '../orders/pastOrders';
import { TestPhone } from '../testPhone';

test('the code of a cash order confirms it, unless all of it is being cancelled', async () => {
  const phone = new TestPhone();
  await phone.signIn();
  const path = `/v2/orvellaae/en/users/${shopper.email}/orders/${exampleOrder('awaitingCode')}`;
  const answerTo = async (otp: string) => (await phone.commerce('POST', `${path}/otp`, { otp })).body.status;
  const cancel = ({ entryNumber, quantity: qty }: { entryNumber: number; quantity: number }) =>
    phone.commerce(
      'POST',
      `${path}/createCancelReturn`,
      { isReturn: 'false' },
      { returnCancelDataList: [{ entryNumber, qty, reason: 'ResonNotListed' }] },
    );

  const [first, ...rest] = (await phone.commerce('GET', path)).body.entries;
  await cancel(first);
  expect(await answerTo(oneTimeCodes.expired)).toBe('EXPIRED_OTP_FOR_COD_CONFIRMATION');
  for (const entry of rest) await cancel(entry);
  expect(await answerTo(oneTimeCodes.right)).toBe('COD_CONFIRMATION_THROUGH_OTP_IS_DISABLE');
});
