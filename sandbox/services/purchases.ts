import { customerOf } from '../customers';
import { perCustomer } from '../perCustomer';
import type { Service } from '../service';

/** Codes of the products that a customer bought, newest first. */
export const purchases = () => perCustomer((): string[] => []);

export const commerce: Service = (app, state) => {
  app.get('/v3/:site/:language/users/:user/products/buyAgain', async ({ call }) => ({
    productDataList: state.part(purchases)(customerOf(call, state).uid, call.storefront.country),
  }));
};
