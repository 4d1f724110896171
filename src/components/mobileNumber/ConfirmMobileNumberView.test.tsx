import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { OtpStatus } from '#/api/OtpStatus';
import { LocaleService } from '#/i18n/LocaleService';
import { startShop } from '#/testing/startShop';
import type { OnOrderPage } from './ConfirmMobileNumberProps';
import { ConfirmMobileNumberView } from './ConfirmMobileNumberView';

const patience = { timeout: 30_000 };
const order = { isViewPartOfDetail: true, isRenderOTPResponseView: true, orderId: '7001' };

/** The code form, whose next code the backend answers with this status. */
async function sendCode(page: OnOrderPage, status: string) {
  const { sandbox } = await startShop();
  await sandbox.answer({ method: 'POST', path: '[oO]tp', body: { status } });
  const told = jest.fn();
  jest.spyOn(AlertHelper, 'error').mockImplementation(({ message }) => told(message));
  jest.spyOn(AlertHelper, 'showAlert').mockImplementation((title) => told(title));
  render(
    <ConfirmMobileNumberView
      {...page}
      locale={await LocaleService.getLocaleHelper()}
      viewMode="VERIFY_MOBILE"
      mobileNumber="509876543"
      dismissScreen={jest.fn()}
    />,
  );
  fireEvent.changeText(await screen.findByTestId('inpOne', {}, patience), '12345');
  fireEvent.press(screen.getByTestId('btnIsSubmitButton'));
  return { sandbox, told };
}

test('an order’s page hides the number, asks for no code of its own and confirms the order', async () => {
  const mixed = { ...order, isMixed: true, deliveryEstimateMessage: 'In two parts' };
  const { sandbox } = await sendCode(mixed, OtpStatus.COD_CONFIRMED);
  expect(screen.getByText(/\+971 XXXXXXX43/)).toBeTruthy();
  expect(screen.queryByTestId('btnChange')).toBeNull();
  await screen.findByText('In two parts', {}, patience);
  expect(await sandbox.requests('[oO]tp')).toMatchObject([
    {
      method: 'POST',
      path: expect.stringMatching(/orders\/7001\/otp$/),
      query: { otp: '12345', country: 'AE' },
    },
  ]);
});

test.each([OtpStatus.COD_DISABLE, OtpStatus.COD_RESEND_LIMIT_EXCEEDED])(
  'after %s an order’s page names customer care',
  async (status) => {
    await sendCode(order, status);
    await screen.findByText(/contact customer care to confirm your order: \d/, {}, patience);
    expect(screen.queryByTestId('inpOne')).toBeNull();
  },
);

test.each([
  [OtpStatus.OTP_EXPIRED, /expired/, 'inpOne', ''],
  [OtpStatus.VERIFICATION_LIMIT_EXCEEDED, /Exceed Attempts/, 'inpOne', ''],
  ['NEW_TO_THE_APP', /Something went wrong/, 'inpOne', ''],
  [OtpStatus.RESEND_LIMIT_EXCEEDED, /code/, 'inpMobilenumber', '509876543'],
])('the account’s shopper is told of %s and can go on', async (status, text, field, value) => {
  const { told } = await sendCode({}, status);
  await waitFor(() => expect(screen.getByTestId(field).props.value).toBe(value), patience);
  expect(told.mock.calls).toEqual([[expect.stringMatching(text)]]);
});
