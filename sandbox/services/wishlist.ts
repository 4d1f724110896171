import { examplesOf } from '../catalogue/examplesOf';
import { findProduct } from '../catalogue/findProduct';
import { variantAnswer } from '../catalogue/productAnswer';
import type { Call } from '../commerce';
import { customerOf, shopper } from '../customers';
import { perCustomer } from '../perCustomer';
import { missingField } from '../refusal';
import type { Service } from '../service';
import { viewerOf } from '../viewerOf';

/** Product codes, oldest first. */
export const wishlists = () => perCustomer((customer, site) => examplesOf('favourites', customer, site, 5));

export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/customer/wishlist/current';
  const listOf = (call: Call) => state.part(wishlists)(customerOf(call, state).uid, call.storefront.site);
  /** Favourites are colours; a size stands for its colour. */
  const codeIn = ({ input, storefront }: Call) => {
    if (!input.productcode) throw missingField('productcode');
    return findProduct(storefront.country, input.productcode).variant.code;
  };

  app.get(path, async (request) => {
    const { storefront } = request.call;
    const codes = listOf(request.call);
    return {
      pagination: { currentPage: 0, pageSize: codes.length, totalPages: 1, totalResults: codes.length },
      wishlistEntries: codes.map((code) => ({
        productData: {
          ...variantAnswer(findProduct(storefront.country, code), viewerOf(request)),
          wishListProduct: true,
        },
      })),
    };
  });
  app.get(`${path}/getProductCodes`, async ({ call }) => ({ productCode: listOf(call) }));
  app.post(`${path}/addProduct`, async ({ call }) => {
    const list = listOf(call);
    const code = codeIn(call);
    if (!list.includes(code)) list.push(code);
    return { success: true };
  });
  app.delete(`${path}/removeProduct`, async ({ call }) => {
    const list = listOf(call);
    const index = list.indexOf(codeIn(call));
    if (index >= 0) list.splice(index, 1);
    return { success: true };
  });
  app.delete(`${path}/removeAllProducts`, async ({ call }) => {
    listOf(call).splice(0);
    return { success: true };
  });
};

export const open: Service = (app, state) => {
  /** Makes these the favourites of the customer with the full account, newest first. */
  app.put<{ Body: { codes: string[]; site?: string } }>('/sandbox/control/wishlist', async ({ body }) => {
    const list = state.part(wishlists)(shopper.email, body.site ?? 'orvellaae');
    list.splice(0, list.length, ...[...body.codes].reverse());
    return list;
  });
};
