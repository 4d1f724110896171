/*
 * Holds a basket's loyalty limits and points, and turns points into money through worthOf at the
 * rate in valuePerPoint.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { decimalsOf } from '#/utils/decimalsOf';
import { flag, model, number, text } from '#/utils/model';

/** The points that can be spent on a basket, and those that are. */
export class LoyaltyInfo extends model('LoyaltyInfo', {
  isEligibleToBurn: flag('isEligibleToBurn'),
  isEligibleToEarn: flag('isEligibleToEarn'),
  isEnabled: flag('isEnabled'),
  loyaltyID: text('loyaltyID'),
  minRedeemablePoints: number('minRedeemablePoints'),
  valuePerPoint: number('valuePerPoint'),
  currentRedeemedPoints: number('currentRedeemedPoints'),
  totalAvailablePoints: number('totalAvailablePoints'),
  maxRedeemablePoints: number('maxRedeemablePoints'),
  minPointsForSlider: number('minPointsForSlider'),
}) {
  get currentRedeemPerPoint(): number {
    // The worth of all the redeemed points together, not the rate for one.
    return this.worthOf(this.currentRedeemedPoints);
  }
  get maxRedeemPerPoint(): number {
    return this.worthOf(this.maxRedeemablePoints);
  }
  /** The points in play: those spent, else all that could be. */
  get burnPoints(): number {
    // Only the maximum is rounded; redeemed points are given as they stand.
    return this.currentRedeemedPoints > 0 ? this.currentRedeemedPoints : Math.round(this.maxRedeemablePoints);
  }
  /**
   * Makes the same choice as burnPoints, so points and worth describe the same case; keep the two
   * conditions alike.
   */
  get burnValuesPerPoint(): number {
    return this.currentRedeemedPoints > 0 ? this.currentRedeemPerPoint : this.maxRedeemPerPoint;
  }
  worthOf(points: number): number {
    const { currency } = countryFacts(ConfigHelper.getCountryCode());
    // Rounds to the decimals of the country's currency: 123 points at 0.033 make 4.059, which
    // becomes 4.06 with two decimals.
    return Number((points * this.valuePerPoint).toFixed(decimalsOf(currency)));
  }
}
