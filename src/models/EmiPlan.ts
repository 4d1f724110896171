import { I18nService } from '#/i18n/I18nService';
import { flag, model, number, one, text } from '#/utils/model';
import { Price } from './Price';

/** One instalment plan of a partner bank. */
export class EmiPlan extends model('EmiPlan', {
  emiAmount: one(() => Price, 'emiAmount'),
  emiTotal: one(() => Price, 'emiTotal'),
  active: flag('active'),
  /** Per cent a year. */
  rate: number('rate', -1),
  /** Months. */
  tenure: number('tenure', -1),
  tenureId: text('tenureId'),
}) {
  get title(): string {
    const formattedPrice = this.emiAmount.formattedNumberValue;
    return I18nService.t('common:emiPlainTitle', { tenureString: this.tenure.toFixed(0), formattedPrice });
  }
}
