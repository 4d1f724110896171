import { LoyaltyInfo } from '#/features/cart/models/LoyaltyInfo';
import { LoyaltyUtils } from '#/features/loyalty/LoyaltyUtils';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { pointsChoice } from './pointsChoice';

const infoWith = (change = {}) =>
  ObjectMapper.deserialize(LoyaltyInfo, {
    isEligibleToBurn: true,
    isEnabled: true,
    minRedeemablePoints: 100,
    maxRedeemablePoints: 1000,
    minPointsForSlider: 100,
    totalAvailablePoints: 100,
    valuePerPoint: 0.05,
    ...change,
  });
const info = infoWith();

test.each([
  [0.3, 0, '0'],
  [0.5, 1, '0.05'],
  [1, 100, '5'],
  [333, 333, '16.65'],
  [500.5, 501, '25.05'],
  [999.2, 1000, '50'],
])('the slider at %d is %d points, worth %s', (position, burnPoints, burnValues) => {
  expect(pointsChoice.slid(info, position)).toEqual({ burnPoints, burnValues, errorField: false });
});

test.each([
  ['pointsTyped', '5', 5, '0.25', false],
  ['pointsTyped', '', 0, '0', false],
  ['pointsTyped', '٢٠٠', 200, '10', false],
  ['pointsTyped', '1000', 1000, '50', false],
  ['pointsTyped', '1001', 1001, '50', true],
  ['moneyTyped', '10.02', 200, '10.02', false],
  ['moneyTyped', '10,03', 201, '10.03', false],
  ['moneyTyped', '50', 1000, '50', false],
  ['moneyTyped', '51', 1000, '51', true],
  ['moneyTyped', '.', 0, '.', false],
  ['moneyTyped', '-3', 0, '-3', false],
] as const)('%s "%s" is %d points', (typed, text, burnPoints, burnValues, errorField) => {
  expect(pointsChoice[typed](info, pointsChoice.ofCart(info), text)).toEqual({
    burnPoints,
    burnValues,
    errorField,
  });
});

test('money buys no points that are worth nothing', () => {
  expect(
    pointsChoice.moneyTyped(infoWith({ valuePerPoint: 0 }), pointsChoice.ofCart(info), '5').burnPoints,
  ).toBe(0);
});

test.each([
  [{}, true],
  [{ isEligibleToBurn: false }, false],
  [{ isEnabled: false }, false],
  [{ maxRedeemablePoints: 0 }, false],
  [{ totalAvailablePoints: 99 }, false],
])('with %j paying with points is offered: %s', (change, isOffered) => {
  expect(LoyaltyUtils.shouldShowLoyaltyInfo(infoWith(change))).toBe(isOffered);
});
