import { I18nService } from '#/i18n/I18nService';
import { OrderSubTotalSummary } from '#/models/OrderSubTotalSummary';
import type { Price } from '#/models/Price';
import { palette } from '#/theme/palette';

type Extras = Partial<
  Pick<OrderSubTotalSummary, 'description' | 'valueColor' | 'concept' | 'costValue' | 'isVprt'>
>;

export const summaryRow = (title: string, value: string, extras?: Extras): OrderSubTotalSummary =>
  Object.assign(new OrderSubTotalSummary(title, value, ''), extras);

export const savingRow = (title: string, amount?: string) =>
  summaryRow(title, amount ? `-${amount}` : '', { valueColor: palette.green });

/** A charge, or a green "Free" where there is none. */
export const chargeRow = (title: string, charge: Price | undefined, extras?: Extras) =>
  charge && charge.value > 0
    ? summaryRow(title, charge.formattedNumberValue, extras)
    : summaryRow(title, I18nService.t('common:free'), { ...extras, valueColor: palette.green });
