import { type DeliveryFacts, deliveryWording } from './deliveryWording';

test.each<[Partial<DeliveryFacts>, RegExp, string | undefined]>([
  [{}, /^You’ll get it within $/, '2 - 4 business days'],
  [{ deliveryDescription: 'Delivered by tomorrow' }, /^Delivered by tomorrow$/, undefined],
  [{ isGcc: true, isCOD: true }, /^We will call you/, '2 - 4 business days'],
  [{ isGcc: true, isCOD: true, isNextDayDelivery: true }, /next business day/, undefined],
  [{ isSameDayDelivery: true, isNextDayDelivery: true }, /today/, undefined],
  [{ isSameDayDelivery: true, deliveryEstimateMessage: 'By six' }, /^By six$/, undefined],
  [{ isVPRT: true, deliveryEstimateMessage: 'a week' }, /^The rest .* a week$/, undefined],
])('the wording for %j', (facts, sentence, days) => {
  const order = { deliveryDescription: 'In 2 - 4 days', deliveryEstimateMessage: '', ...facts };
  expect(deliveryWording(order)).toMatchObject({ sentence: expect.stringMatching(sentence), days });
});
