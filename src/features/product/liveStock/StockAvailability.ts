import { anyList, model, required } from '#/utils/model';

export interface AvailabilityLine {
  readonly lineId?: string;
  readonly networkAvailabilities?: readonly { readonly totalAvailableQuantity?: number }[] | null;
}

/** The stock service's answer. */
export class StockAvailability extends model('StockAvailability', {
  lines: required(anyList<AvailabilityLine>('lines')),
}) {}
