import { cartOf, cartPath } from '../cart/cartBook';
import { shopsOf } from '../data/stores';
import { beginPayment, billingAnswer } from '../payment/billingAnswer';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { anonymous } from '../tokens';
import { storeChoices } from './stores';

interface Posted {
  readonly customerName?: string;
  readonly email?: string;
  readonly mobileNumber?: string;
  readonly storeCode?: string;
  readonly defaultPOS?: boolean;
}

/** An order that the shopper fetches. */
export const commerce: Service = (app, state) => {
  app.post<{ Body: Posted }>(`${cartPath.replace('v2', 'v3')}/addClickCollect`, async (request) => {
    const cart = cartOf(request, state);
    const { storefront, input } = request.call;
    const { customerName, email, mobileNumber, storeCode, defaultPOS } = request.body;
    if (input.country !== cart.country) throw invalid('country', 'Not the country of this shop');
    if (!customerName || !email || !mobileNumber) throw invalid('contact', 'clickcollect.invalid.input');
    const shop = shopsOf(cart.country, storefront.concept).find(({ name }) => name === storeCode);
    if (!shop) throw invalid('storeCode', 'clickcollect.pos.invalid');
    if (defaultPOS && cart.owner !== anonymous)
      state.part(storeChoices)(cart.owner, cart.country).names.set(shop.concept, shop.name);
    cart.handover = { kind: 'collect', shop, contact: { customerName, email, mobileNumber }, charge: 0 };
    beginPayment(cart, request, state);
    return billingAnswer(cart, request, state);
  });
};
