import { flag, maybe, model, settable } from '#/utils/model';
import { Price } from './Price';

/** What paying in instalments and paying later have in common. */
export class InstalmentOffer extends model('InstalmentOffer', {
  eligible: flag('eligible'),
  emiServiceEnable: flag('emiServiceEnable'),
  priceData: settable(maybe(() => Price, 'priceData')),
}) {
  get isEnableEmi(): boolean {
    return this.eligible && (this.priceData?.value ?? 0) > 0;
  }
}
