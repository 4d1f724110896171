import type { Cart } from '../cart/Cart';
import type { Call } from '../commerce';
import { customerOf, customers, shopper } from '../customers';
import { perCustomer } from '../perCustomer';
import { notFound } from '../refusal';
import type { Service } from '../service';
import type { SandboxState } from '../state';
import type { Language } from '../storefront';
import { anonymous } from '../tokens';
import { addressAnswer, addressBooks } from './addresses';

export interface SavedCard {
  readonly id: string;
  readonly type: readonly [code: string, name: string];
  readonly bin: number;
  readonly lastDigits: string;
  readonly expires: readonly [month: string, year: string];
  /** The name on the card; without it, the customer's. */
  readonly holder?: string;
  readonly isDebit?: boolean;
  isDefault: boolean;
}

const year = new Date().getFullYear();
const exampleCards = (): SavedCard[] => [
  {
    id: '9001',
    type: ['visa', 'Visa'],
    bin: 411111,
    lastDigits: '1111',
    expires: ['05', `${year + 2}`],
    isDefault: false,
  },
  {
    id: '9002',
    type: ['mastercard', 'Mastercard'],
    bin: 555555,
    lastDigits: '4444',
    expires: ['11', `${year + 1}`],
    isDefault: true,
  },
  {
    id: '9003',
    type: ['amex', 'American Express'],
    bin: 378282,
    lastDigits: '0005',
    expires: ['01', `${year - 1}`],
    isDefault: false,
  },
];

export const cardBoxes = () => perCustomer((customer) => (customer === shopper.email ? exampleCards() : []));

/** A guest's cards, and those that a customer does not want kept, last as long as the cart. */
export function cardsOf({ owner, guid }: Pick<Cart, 'owner' | 'guid'>, state: SandboxState) {
  const boxes = state.part(cardBoxes);
  return [...(owner === anonymous ? [] : boxes(owner)), ...boxes(guid)];
}

export function cardAnswer(
  card: SavedCard,
  { owner, country }: Pick<Cart, 'owner' | 'country'>,
  language: Language,
  state: SandboxState,
) {
  const { id, type, bin, lastDigits, expires } = card;
  const customer = state.part(customers).find(owner);
  const home = state
    .part(addressBooks)(owner, country)
    .find((address) => address.isBilling);
  return {
    id,
    accountHolderName: card.holder ?? `${customer?.firstName} ${customer?.lastName}`,
    cardNumber: `${String(bin)}******${lastDigits}`,
    expiryMonth: expires[0],
    expiryYear: expires[1],
    defaultPayment: card.isDefault,
    debitCard: !!card.isDebit,
    cardType: { code: type[0], name: type[1] },
    billingAddress: home ? addressAnswer(home, country, language) : null,
    cardBinNumber: bin,
  };
}

export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/users/:user';
  const boxOf = (call: Call) => state.part(cardBoxes)(customerOf(call, state).uid);
  const findIn = (box: SavedCard[], id: string) => {
    const card = box.find((known) => known.id === id);
    if (!card) throw notFound('There is no such card', id);
    return card;
  };
  const answer = (call: Call) => {
    const user = { owner: call.user, country: call.storefront.country };
    return { payments: boxOf(call).map((card) => cardAnswer(card, user, call.language, state)) };
  };

  app.get(`${path}/paymentdetails`, async ({ call }) => answer(call));

  app.post<{ Params: { id: string } }>(`${path}/setDefaultPayment/:id`, async ({ call, params }) => {
    const box = boxOf(call);
    const chosen = findIn(box, params.id);
    for (const card of box) card.isDefault = card === chosen;
    return answer(call);
  });

  app.delete<{ Params: { id: string } }>(`${path}/paymentdetails/:id`, async ({ call, params }) => {
    const box = boxOf(call);
    box.splice(box.indexOf(findIn(box, params.id)), 1);
    return {};
  });
};
