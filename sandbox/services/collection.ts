import { cartOf, cartPath, cartPathV3 } from '../cart/cartBook';
import { stationsOf } from '../data/stations';
import { shopsOf } from '../data/stores';
import { beginPayment, billingAnswer } from '../payment/billingAnswer';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { chosenStations, pickUpCharge } from '../shipping/pickUpPartner';
import { anonymous } from '../tokens';
import { storeChoices } from './stores';

interface Posted {
  readonly customerName?: string;
  readonly email?: string;
  readonly mobileNumber?: string;
  readonly storeCode?: string;
  readonly defaultPOS?: boolean;
  readonly collectionSelected?: boolean;
}

/** An order that the shopper fetches. */
export const commerce: Service = (app, state) => {
  app.post<{ Body?: { stationId?: string; serviceProvider?: string } }>(
    `${cartPath}/setpickuppoint`,
    async (request) => {
      const cart = cartOf(request, state);
      const { stationId, serviceProvider } = request.body ?? {};
      // Without a station the shopper has chosen one of the brand's own stores.
      const station = stationsOf(cart.country).find(({ id }) => id === stationId);
      if (stationId !== undefined && (!station || serviceProvider !== 'FODEL'))
        throw invalid('stationId', 'clickcollect.pos.invalid');
      state.part(chosenStations).set(cart, station);
      return {};
    },
  );

  app.post<{ Body: Posted }>(`${cartPathV3}/addClickCollect`, async (request) => {
    const cart = cartOf(request, state);
    const { storefront, input } = request.call;
    const { customerName, email, mobileNumber, storeCode, defaultPOS, collectionSelected } = request.body;
    if (input.country !== cart.country) throw invalid('country', 'Not the country of this shop');
    if (!customerName || !email || !mobileNumber) throw invalid('contact', 'clickcollect.invalid.input');
    const contact = { customerName, email, mobileNumber };
    if (collectionSelected) {
      const station = state.part(chosenStations).get(cart);
      if (!station || station.id !== storeCode) throw invalid('storeCode', 'clickcollect.pos.invalid');
      cart.handover = { kind: 'collect', station, contact, charge: pickUpCharge(cart, state) };
      beginPayment(cart, request, state);
      return billingAnswer(cart, request, state);
    }
    const shop = shopsOf(cart.country, storefront.concept).find(({ name }) => name === storeCode);
    if (!shop) throw invalid('storeCode', 'clickcollect.pos.invalid');
    if (defaultPOS && cart.owner !== anonymous)
      state.part(storeChoices)(cart.owner, cart.country).names.set(shop.concept, shop.name);
    cart.handover = { kind: 'collect', shop, contact, charge: 0 };
    beginPayment(cart, request, state);
    return billingAnswer(cart, request, state);
  });
};
