import { freeFrom } from '../cart/freeFrom';
import { textOf } from '../data/countries';
import { notFound } from '../refusal';
import type { Service } from '../service';
import { sameDay } from '../shipping/sameDay';
import { originOf } from '../storefront';

const from = freeFrom('ae');
const words = {
  today: textOf(
    `Get it today in Dubai on orders from ${from.en}<br/>Order within|استلمه اليوم في دبي للطلبات من ${from.ar}<br/>اطلب خلال`,
  ),
  tomorrow: textOf(
    `Get it tomorrow in Dubai on orders from ${from.en}<br/>Order within|استلمه غدًا في دبي للطلبات من ${from.ar}<br/>اطلب خلال`,
  ),
  title: textOf('Same-day delivery|التوصيل في اليوم نفسه'),
  rule: textOf('Order before 6 PM and we deliver by 10 PM.|اطلب قبل السادسة مساءً ونوصله قبل العاشرة.'),
  places: textOf('See where we deliver|اطّلع على مناطق التوصيل'),
};

export const commerce: Service = (app, state) => {
  // The empty step is part of the address.
  app.get<{ Params: { code: string } }>(
    '/v2/:site/:language/products//:code/samedayDeliveryMessage',
    async (request) => {
      const { storefront, language } = request.call;
      const offer = state.part(sameDay);
      if (!offer.carries(storefront.country, request.params.code))
        throw notFound('This product is not delivered on the same day');
      const left = offer.minutesToNext();
      const places = `<a href="${originOf(request)}/ae/${language}/helpShipping">${words.places[language]}</a>`;
      return {
        cutoffHours: String(Math.floor(left / 60)),
        cutoffMinutes: String(left % 60),
        timerRequired: true,
        message: (offer.minutesLeft() > 0 ? words.today : words.tomorrow)[language],
        tooltip: `<p><strong>${words.title[language]}</strong></p><ul><li>${words.rule[language]}</li><li>${places}</li></ul>`,
      };
    },
  );
};

export const open: Service = (app, state) => {
  app.patch<{ Body: { cutOff: number } }>('/sandbox/control/same-day', async ({ body }) => {
    state.part(sameDay).cutOff = body.cutOff;
    return body;
  });
};
