import { model, number } from '#/utils/model';
import { InstalmentOffer } from './InstalmentOffer';

/** The pay-later offer. */
export class TabbyEmiDetails extends model(
  'tabbyEmiData',
  { installmentsCount: number('installmentsCount') },
  InstalmentOffer,
) {}
