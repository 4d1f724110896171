import type { PlainTextKey } from '#/i18n/Translate';
import type { ImageName } from '#/theme/Images';
import type { paymentModes } from './paymentModes';

type TextOf<Group extends string, Key = PlainTextKey> = Key extends `${Group}:${infer Name}` ? Name : never;

/**
 * Texts of `checkOut`: the name where the backend has none, and a line about it. Only Tabby's tiles show the other two:
 * one more line once it is chosen, and a web page.
 */
export type WayTexts = Partial<Record<'name' | 'text' | 'subtitle' | 'link', TextOf<'checkOut'>>>;

interface WayToPay extends WayTexts {
  /**
   * What the order carries for it: the code itself for a `service`, which asks the shopper on its own page. A new code
   * with a `card` orders nothing until `isCardMode`, `payModeRules.savedCards` and the tile's form (`modeTiles`) know it.
   */
  readonly needs: 'nothing' | 'card' | 'bank' | 'wallet' | 'service';
  readonly logo: ImageName;
  /** The text of `myAccount` that tells where a refund goes; none where no gateway has taken the money. */
  readonly refund: Card | Account | undefined;
}
type Card = 'creditCard' | 'debitCard' | 'toYourCard';
type Account = 'bankAccount' | 'toYourPayPalAccount' | 'toYourSadadWallet' | 'toYourTabbyAccount' | 'wallet';

type Code = (typeof paymentModes)[keyof typeof paymentModes];
/** Credit, points and vouchers have no tile. */
type ChosenCode = Exclude<Code, 'LOYALTY' | 'MY_CREDIT' | 'VOUCHER' | 'ZERO_COST' | 'ZERO_COST_LOYALTY'>;

const waysToPay: Readonly<Record<ChosenCode, WayToPay>> = {
  COD_PAYMENT_MODE: {
    needs: 'nothing',
    logo: 'paymentModeCOD',
    text: 'onlyAvailableHomeDelivery',
    refund: undefined,
  },
  PAYPAL: { needs: 'nothing', logo: 'paypal', text: 'processedInUSD', refund: 'toYourPayPalAccount' },
  APPLE_PAY: { needs: 'nothing', logo: 'applePay', refund: 'toYourCard' },
  CREDIT_CARD: { needs: 'card', logo: 'cardCommon', refund: 'creditCard' },
  DEBIT_CARD: { needs: 'card', logo: 'cardCommon', refund: 'debitCard' },
  EMI: { needs: 'card', logo: 'EMI', text: 'payInEasyInstallments', refund: 'creditCard' },
  NET_BANKING: { needs: 'bank', logo: 'netBanking', text: 'payWithYourBankAccount', refund: 'bankAccount' },
  WALLET: { needs: 'wallet', logo: 'WALLET', text: 'payByWallet', refund: 'wallet' },
  KNET: { needs: 'service', logo: 'KNET', text: 'useYourKnetAccount', refund: 'bankAccount' },
  SADAD: { needs: 'service', logo: 'sadad', text: 'payWithSADADAccount', refund: 'toYourSadadWallet' },
  BENEFIT: {
    needs: 'service',
    logo: 'benefitLogo',
    name: 'benefit',
    text: 'payWithBenefit',
    refund: 'bankAccount',
  },
  TABBY_PAYLATER: {
    needs: 'service',
    logo: 'tabby',
    name: 'payWithTabbyTitle',
    text: 'payWithTabby',
    subtitle: 'payWithTabbyDescription',
    link: 'tabbyInfoLink',
    refund: 'toYourTabbyAccount',
  },
  TABBY_INSTALLMENTS: {
    needs: 'service',
    logo: 'tabby',
    name: 'payWithTabbyInstallmentTitle',
    text: 'payWithTabbyInstallment',
    subtitle: 'payWithTabbyInstallmentDescription',
    link: 'tabbyEMIInfoLink',
    refund: 'toYourTabbyAccount',
  },
};

const rows = new Map<string, WayToPay>(Object.entries(waysToPay));

/** A code without a row cannot be chosen: it would order nothing. */
export const wayToPay = (code: string): WayToPay | undefined => rows.get(code);
