import { freeFrom } from '../cart/freeFrom';
import { delivery } from '../cart/offers';
import { textOf } from '../data/countries';
import { localAmount } from '../price';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { charges } from '../shipping/charges';

const noCharge = textOf('Free|مجاني');

/** What a brand charges for shipping. */
export const commerce: Service = (app) => {
  app.get<{ Params: { concept: string } }>(
    '/v2/:site/:language/concepts/:concept/getDeliveryInfo',
    async ({ call: { storefront, language }, params }) => {
      if (!/^[A-Z]+$/.test(params.concept)) throw invalid('concept', `Unknown concept "${params.concept}"`);
      const { country } = storefront;
      const amount = (dirhams: number) => String(localAmount(country, dirhams));
      const from = freeFrom(country);
      const rows = [
        ['Standard delivery|التوصيل العادي', amount(delivery.charge)],
        [`Orders of ${from.en} or more|الطلبات بقيمة ${from.ar} أو أكثر`, noCharge[language]],
        ...(country === 'ae' ? [['Same-day delivery|التوصيل في اليوم نفسه', amount(charges.sameDay)]] : []),
        ...(country === 'in' ? [] : [['Click & Collect|الاستلام من المتجر', noCharge[language]]]),
      ];
      return { shippingChargeDetails: rows.map(([key, value]) => ({ key: textOf(key)[language], value })) };
    },
  );
};
