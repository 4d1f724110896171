import type { LoyaltyInfo } from '#/features/cart/models/LoyaltyInfo';
import { LoyaltyUtils } from '#/features/loyalty/LoyaltyUtils';
import { StringUtils } from '#/utils/StringUtils';

export interface PointsChoice {
  readonly burnPoints: number;
  /** As it was typed, so that "10." can become "10.5". */
  readonly burnValues: string;
  /** More is asked for than can be spent. */
  readonly errorField: boolean;
}

const amountOr0 = (amount: number) => (Number.isFinite(amount) && amount > 0 ? amount : 0);

/** Keeps the points, the money and the slider in step. */
export const pointsChoice = {
  ofCart: (info: LoyaltyInfo): PointsChoice => ({
    burnPoints: info.burnPoints,
    burnValues: String(info.burnValuesPerPoint),
    errorField: false,
  }),

  pointsTyped(info: LoyaltyInfo, before: PointsChoice, text: string): PointsChoice {
    const burnPoints = amountOr0(Number(StringUtils.digitsOf(text)));
    const errorField = burnPoints > info.maxRedeemablePoints;
    return {
      burnPoints,
      burnValues: errorField ? before.burnValues : String(info.worthOf(burnPoints)),
      errorField,
    };
  },

  moneyTyped(info: LoyaltyInfo, before: PointsChoice, text: string): PointsChoice {
    // Some keypads have a comma or the Arabic sign for the decimal point.
    const burnValues = StringUtils.withLatinDigits(text).replace(/[,٫]/, '.');
    const points = amountOr0(Math.round(Number(burnValues) / info.valuePerPoint));
    const errorField = points > info.maxRedeemablePoints;
    return { burnPoints: errorField ? before.burnPoints : points, burnValues, errorField };
  },

  slid: (info: LoyaltyInfo, position: number): PointsChoice => ({
    burnPoints: LoyaltyUtils.getBurnPoints(info, position),
    burnValues: String(LoyaltyUtils.getBurnValue(info, position)),
    errorField: false,
  }),
};
