import { findProduct } from '../catalogue/findProduct';
import { textOf } from '../data/countries';
import { notFound } from '../refusal';
import type { Service } from '../service';
import { originOf } from '../storefront';

const day = 24 * 60;
/** Minutes of the day, by the clock of Dubai. */
const cutOff = 18 * 60;
const aheadOfUtc = 4 * 60;

const words = {
  today: textOf('Get it today in Dubai<br/>Order within|استلمه اليوم في دبي<br/>اطلب خلال'),
  tomorrow: textOf('Get it tomorrow in Dubai<br/>Order within|استلمه غدًا في دبي<br/>اطلب خلال'),
  title: textOf('Same-day delivery|التوصيل في اليوم نفسه'),
  rule: textOf('Order before 6 PM and we deliver by 10 PM.|اطلب قبل السادسة مساءً ونوصله قبل العاشرة.'),
  places: textOf('See where we deliver|اطّلع على مناطق التوصيل'),
};

export const commerce: Service = (app) => {
  // The empty step is part of the address.
  app.get<{ Params: { code: string } }>(
    '/v2/:site/:language/products//:code/samedayDeliveryMessage',
    async (request) => {
      const { storefront, language } = request.call;
      const { product } = findProduct(storefront.country, request.params.code);
      if (storefront.country !== 'ae' || product.specials?.role === 'large')
        throw notFound('This product is not delivered on the same day');
      const now = (Math.floor(Date.now() / 60_000) + aheadOfUtc) % day;
      const left = (cutOff - now + day) % day || day;
      const places = `<a href="${originOf(request)}/ae/${language}/helpShipping">${words.places[language]}</a>`;
      return {
        cutoffHours: String(Math.floor(left / 60)),
        cutoffMinutes: String(left % 60),
        timerRequired: true,
        message: (now < cutOff ? words.today : words.tomorrow)[language],
        tooltip: `<p><strong>${words.title[language]}</strong></p><ul><li>${words.rule[language]}</li><li>${places}</li></ul>`,
      };
    },
  );
};
