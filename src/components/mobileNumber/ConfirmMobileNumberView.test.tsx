import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { OtpStatus } from '#/api/OtpStatus';
import { UserActions } from '#/features/user/UserActions';
import { UserSelector } from '#/features/user/UserSelector';
import { LocaleService } from '#/i18n/LocaleService';
import { holdNext } from '#/testing/connectPhone';
import { startShop } from '#/testing/startShop';
import { newcomer } from '../../../sandbox/customers';
import { exampleMobile } from '../../../sandbox/mobiles';
import type { ConfirmMobileNumberProps } from './ConfirmMobileNumberProps';
import { ConfirmMobileNumberView } from './ConfirmMobileNumberView';

const order = { isViewPartOfDetail: true, isRenderOTPResponseView: true, orderId: '7001' };

/** The code form, whose next code the backend answers with this status. */
async function sendCode(page: Partial<ConfirmMobileNumberProps>, status: string) {
  const { store, sandbox } = await startShop();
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
  fireEvent.changeText(await screen.findByTestId('inpOne'), '12345');
  fireEvent.press(screen.getByTestId('btnIsSubmitButton'));
  return { store, sandbox, told };
}

test('an order’s page hides the number, asks for no code of its own and confirms the order', async () => {
  const mixed = { ...order, isMixed: true, deliveryEstimateMessage: 'In two parts' };
  const { sandbox } = await sendCode(mixed, OtpStatus.COD_CONFIRMED);
  expect(screen.getByText(/\+971 XXXXXXX43/)).toBeTruthy();
  expect(screen.queryByTestId('btnChange')).toBeNull();
  await screen.findByText('In two parts');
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
    await screen.findByText(/contact customer care to confirm your order: \d/);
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
  await waitFor(() => expect(screen.getByTestId(field).props.value).toBe(value));
  expect(told.mock.calls).toEqual([[expect.stringMatching(text)]]);
});

test('while no code has gone out, also after a typed one, “Resend” takes no number unasked', async () => {
  const { sandbox, signIn } = await startShop({ isCustomer: false });
  await signIn(newcomer);
  await sandbox.answer({ method: 'GET', path: '[oO]tp', status: 503, times: 1 });
  const told = jest.fn();
  jest.spyOn(AlertHelper, 'error').mockImplementation(told);
  const locale = await LocaleService.getLocaleHelper();
  const mobileNumber = exampleMobile('ae').replace(locale.isdCode, '');
  render(<ConfirmMobileNumberView locale={locale} viewMode="VERIFY_MOBILE" mobileNumber={mobileNumber} />);
  fireEvent.changeText(await screen.findByTestId('inpOne'), '54321');
  fireEvent.press(screen.getByTestId('btnIsSubmitButton'));
  await waitFor(() => expect(told).toHaveBeenCalledTimes(2));
  fireEvent.press(screen.getByTestId('btnResend'));
  await screen.findByTestId('btnUpdateMobileNumberButton');
});

test('who has taken the phone over is not told how a code ended', async () => {
  const onLoading = jest.fn();
  const answer = holdNext('answer', /otp/i);
  const { store, told } = await sendCode({ ...order, onLoading }, OtpStatus.OTP_EXPIRED);
  await act(() => answer.held);
  const token = UserSelector.getToken(store.getState());
  store.dispatch(UserActions.loginUserSuccess({ ...token, username: 'other@shop.example' }));
  await answer.letThrough();
  await waitFor(() => expect(onLoading).toHaveBeenLastCalledWith(false));
  expect(told).not.toHaveBeenCalled();
});
