import { I18nService } from '#/i18n/I18nService';
import { startShop } from '#/testing/startShop';
import { LoyaltyInfo } from '../cart/models/LoyaltyInfo';
import { programmeText } from './programmeText';

test('words are shown as they come, codes never', async () => {
  await startShop({ isCustomer: false });
  // Only its end tells it from a code. A pattern that reads it in every possible way takes ten seconds.
  const longName = `${'x_'.repeat(30)}x is gone`;
  const began = performance.now();
  const generic = I18nService.t('common:genericError');
  for (const [message, shown] of [
    ['loyalty.not.enough.points', 'This amount exceeds your Veloras balance'],
    ['loyalty.minimum.points.to.redeem', 'Please use at least 1 Velora'],
    ['loyalty.redeem.failed', generic],
    ['LOCKED_CARD_ENTRY', generic],
    ['Sorry. Try again.', 'Sorry. Try again.'],
    [longName, longName],
    ['عفوًا.', 'عفوًا.'],
  ])
    expect(programmeText.ofPoints(message, new LoyaltyInfo({ minRedeemablePoints: 1 }))).toBe(shown);
  expect(performance.now() - began).toBeLessThan(1000);
});
