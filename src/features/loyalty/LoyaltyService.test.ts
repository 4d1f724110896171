import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import type { PlainTextKey } from '#/i18n/Translate';
import { startShop } from '#/testing/startShop';
import { LoyaltyService as Service } from './LoyaltyService';

const mobile = '+971501234567';
const locked = 'LOCKED_CARD_VERIFICATION';
const limit = 'loyalty.otp.request.limit.exceeded';

test('each version gets its own path, and its fields where it wants them', async () => {
  const { sandbox } = await startShop();
  await sandbox.answer({ path: '/loyalty/', status: 200, body: { success: true } });
  const steps = [
    [
      () => Service.linkLoyaltyCard('1234', 'CN'),
      'v2 linkCard',
      { body: { tvrType: 'CN', fields: 'DEFAULT' } },
    ],
    [
      () => Service.linkLoyaltyCard(mobile, 'MN', 'v3'),
      'v3 linkLoyaltyAccount',
      { query: { cardOrMobileNumber: mobile, linkType: 'MN', fields: 'FULL' } },
    ],
    [() => Service.requestOtp('SMS'), 'v2 requestOTP', { method: 'GET', query: { verifyThrough: 'SMS' } }],
    [() => Service.verifyOtp('EMAIL', '1234', 'v3'), 'v3 verifyOTP', { body: { otpValue: '1234' } }],
    [() => Service.createAccount({ mobile }), 'v2 createLoyaltyAccount', { body: { mobile } }],
    [
      () => Service.createAccount({ mobileNumber: mobile }, 'v3'),
      'v3 createLoyaltyAccount',
      { query: { mobileNumber: mobile } },
    ],
    [() => Service.claimAccount(), 'v3 claimLoyaltyAccount', {}],
    [() => Service.unlinkLoyaltyCard(), 'v2 resetLoyaltyCard', { body: { fields: 'DEFAULT' } }],
    [Service.lookUpLoyaltyAccount, 'v3 lookup', { query: { fields: 'FULL' } }],
  ] as const;
  for (const [step, call, request] of steps) {
    await step();
    const path = expect.stringMatching(`/${call.replace(' ', '/.*/loyalty/')}$`);
    expect((await sandbox.requests('/loyalty/')).at(-1)).toMatchObject({ path, ...request });
  }
});

test('a refusal inside an answer fails with the shopper’s text', async () => {
  const { sandbox } = await startShop();
  const link = () => Service.linkLoyaltyCard('1', 'CN');
  const request = () => Service.requestOtp('SMS');
  const verify = () => Service.verifyOtp('SMS', '1');
  const create = () => Service.createAccount({});
  const refusals: readonly (readonly [() => Promise<unknown>, object, PlainTextKey])[] = [
    [link, { error: { message: 'loyalty.card.invalid' } }, 'myAccount:loyaltyErrorCardInvalid'],
    [link, { error: { message: 'constructor' } }, 'myAccount:loyaltyErrorDefault'],
    [request, { error: { message: limit } }, 'myAccount:loyaltyErrorRequestOtpLimitExceeded'],
    [
      request,
      { error: { message: limit }, memberStatus: locked },
      'myAccount:loyaltyErrorCardVerificationLocked',
    ],
    [
      verify,
      { error: { reason: 'loyalty.otp.expired' }, memberStatus: locked },
      'myAccount:loyaltyErrorVerifyOtpExpired',
    ],
    [verify, { error: {}, memberLinkingStatus: locked }, 'myAccount:loyaltyErrorCardVerificationLocked'],
    [create, { success: false, error_code: '19' }, 'myAccount:loyaltyErrorCreateGlobal'],
    [create, {}, 'myAccount:loyaltyErrorCreateDefault'],
  ];
  for (const [step, body, key] of refusals) {
    await sandbox.answer({ path: '/loyalty/', status: 200, body, times: 1 });
    await expect(step()).rejects.toMatchObject({ message: I18nService.t(key) });
  }

  await sandbox.answer({ path: '/loyalty/', status: 200, body: { error: { reason: '' } } });
  const reason = 'loyalty.exception.unknown';
  await expect(Service.claimAccount()).rejects.toMatchObject({
    message: ConfigHelper.getLoyaltyApiErrorMessagesByError(reason),
    details: { reason },
  });
});
