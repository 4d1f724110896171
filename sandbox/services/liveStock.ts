import { randomUUID } from 'node:crypto';
import { findProduct } from '../catalogue/findProduct';
import type { Viewer } from '../catalogue/productAnswer';
import { stockBook } from '../catalogue/stockBook';
import { invalid, missingField, Refusal } from '../refusal';
import type { Service } from '../service';
import type { SandboxState } from '../state';
import { hour } from '../time';

interface Line {
  readonly lineId: string;
  readonly itemId: string;
  readonly distributionGroupId: string;
  readonly deliveryMethod: string;
  readonly productClass: string;
  readonly unitOfMeasure: string;
}

const path = '/stock/availability';
const stockToken = () => randomUUID();

/** What a product says about the way to its stock. */
export const liveStockAccess = ({ origin, storefront }: Viewer, state: SandboxState) => ({
  atpEnable: true,
  endPointURL: origin + path,
  distributionGroup: `DG-${storefront.country.toUpperCase()}`,
  accessToken: {
    accessToken: state.part(stockToken),
    expirationTime: new Date(Date.now() + hour).toISOString(),
  },
});

/** The warehouses' own service: it knows no shopper and no app, only the token that came with the product. */
export const open: Service = (app, state) => {
  function answerLine({ lineId, itemId, distributionGroupId, ...kind }: Line) {
    const country = /^DG-([A-Z]{2})$/.exec(distributionGroupId)?.[1].toLowerCase();
    if (!country) throw invalid('distributionGroupId', 'Unknown distribution group');
    if (`${kind.deliveryMethod} ${kind.productClass} ${kind.unitOfMeasure}` !== 'SHP GOOD EA')
      throw invalid('lines', 'Only sound goods that are shipped by the piece are counted');
    const totalAvailableQuantity = state.part(stockBook).levelOf(findProduct(country, itemId));
    return { lineId, itemId, networkAvailabilities: [{ distributionGroupId, totalAvailableQuantity }] };
  }

  app.post<{ Body: { lines?: readonly Line[] } }>(path, async ({ headers, body }) => {
    if (headers.authorization !== `Bearer ${state.part(stockToken)}`)
      throw new Refusal(401, 'InvalidTokenError', 'The token is not valid');
    if (!body?.lines?.length) throw missingField('lines');
    // It answers in an order of its own.
    return { lines: body.lines.map(answerLine).reverse() };
  });
};
