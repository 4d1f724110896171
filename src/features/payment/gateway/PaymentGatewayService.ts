import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { ANONYMOUS } from '#/api/UserTokenRecord';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ObjectMapper } from '#/utils/ObjectMapper';
import type { CartIds } from '../../cart/CartRequests';
import { cartCall } from '../../cart/cartCall';
import { CustomerRepository } from '../../customer/CustomerRepository';
import { sameShopper } from '../../sameShopper';
import { CardRules } from '../CardRules';
import { PaymentGateway } from '../models/PaymentGateway';
import { encodeRecord } from './encodeRecord';
import { GatewayForms } from './GatewayForms';

export type BillingAddress = { readonly addressID: string } | Readonly<Record<string, string>>;

/** What the backend hears of a new card. */
export interface CardRequest {
  /** "CRDC", "DBCRD", or empty where the shopper is not asked. */
  readonly cardType: string;
  /** A saved one by its id, or a new one in full. */
  readonly address: BillingAddress;
  /** The basket, when the card is added at checkout. */
  readonly cart?: CartIds;
  /** The instalment plan, where the card is to pay by one. */
  readonly emiData?: object;
  /** Whether the card is kept for the next order. */
  readonly isSaved: boolean;
  readonly isDefault: boolean;
}

/** What only the gateway hears. */
export interface CardSecrets {
  readonly cardNumber: string;
  readonly cardHolderName: string;
  readonly MM: string;
  readonly YY: string;
  readonly cvv: string;
}

async function whoAsks({ cart }: CardRequest) {
  const userId = await HybrisAuthenticationService.getUserId();
  const accessToken = await HybrisAuthenticationService.getAccessToken();
  const cartId = userId === ANONYMOUS ? cart?.guid : cart?.cartId;
  return { caller: { accessToken, appId: ConfigHelper.getAppId(), userId }, cartId };
}

/** The backend signs these two, and the gateway must get them letter for letter. */
async function signedRecords(request: CardRequest) {
  const { caller, cartId } = await whoAsks(request);
  return {
    authenticationData: encodeRecord({ ...caller, defaultCard: String(request.isDefault), cartId }),
    billingAddressData: encodeRecord({ saveForFeature: String(request.isSaved), address: request.address }),
  };
}

const planOf = ({ emiData }: CardRequest) => emiData && encodeRecord(emiData, { keepPadding: true });

/** Registering a card: the backend's signature, then the page that takes the card to the gateway. */
export const PaymentGatewayService = {
  async addCard(request: CardRequest): Promise<PaymentGateway> {
    const { cart, cardType, address } = request;
    const isHere = sameShopper();
    const records = await signedRecords(request);
    const call = await cartCall(cart ?? { cartId: '0', guid: '0' }, {
      cardType: cardType || 'CRDC',
      sourcePage: cart ? '' : 'MyAccountPage',
      ...records,
      billingAddressId: address.addressID,
    });
    const answer = await CustomerRepository.getPaymentIdForCustomer({ ...call, isFromCheckout: !!cart });
    // Repeated now, it would register the card with another customer.
    if (!isHere()) throw new Error();
    // A call that outlasts its token is repeated with a new one, but the record that was signed names the old.
    const isOutdated = (await signedRecords(request)).authenticationData !== records.authenticationData;
    if (isOutdated) return PaymentGatewayService.addCard(request);
    return ObjectMapper.deserialize(PaymentGateway, answer);
  },

  /** Everywhere but in India. */
  async addCardPayFort(request: CardRequest, card: CardSecrets, gateway: PaymentGateway): Promise<string> {
    const { authenticationData, billingAddressData } = await signedRecords(request);
    const record = {
      ...gateway,
      expiry_date: card.YY.slice(-2) + card.MM,
      card_holder_name: card.cardHolderName,
      card_number: card.cardNumber,
      return_url: gateway.acceptUrl,
      merchant_reference: gateway.subscriptionRequestToken,
      merchant_extra: billingAddressData,
      merchant_extra1: 'CRDC',
      merchant_extra3: authenticationData,
      merchant_extra4: planOf(request),
    };
    return GatewayForms.getPaymentRequestHTMLGCC(record, gateway.actionUrl);
  },

  async addCardForIndia(request: CardRequest, card: CardSecrets, gateway: PaymentGateway): Promise<string> {
    const { caller, cartId = null } = await whoAsks(request);
    const { cvv: cvvNumber, cardHolderName: nameOnCard } = card;
    return GatewayForms.getPaymentRequestHTMLFrom({
      acceptUrl: gateway.acceptUrl,
      redirect: gateway.actionUrl,
      customerCardName: CardRules.detectCardType(card.cardNumber),
      customerCardExpiry: `${card.MM}/${card.YY}`,
      customerCardNo: card.cardNumber,
      customerCardType: request.cardType,
      customerEmail: gateway.email,
      customerId: gateway.customerId,
      customerNameOnCard: nameOnCard,
      customerPhoneNo: gateway.phoneNumber,
      merchantParam1: encodeRecord({
        saveForFeature: String(request.isSaved),
        cvvNumber,
        nameOnCard,
        address: request.address,
      }),
      merchantParam2: gateway.subscriptionRequestToken,
      merchantParam3: encodeRecord(
        { ...caller, cartId, defaultCard: String(request.isDefault) },
        { keepPadding: true },
      ),
      merchantParam4: planOf(request),
      shaSign: gateway.signature,
    });
  },
};
