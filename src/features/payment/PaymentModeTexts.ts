import { I18nService } from '#/i18n/I18nService';
import type { TabbyErrorCode } from '../order/TabbyErrorCodes';
import { paymentModes as modes } from './paymentModes';

type Key = Parameters<typeof I18nService.t>[0];
type Keys = Partial<Record<'description' | 'subtitle' | 'name' | 'link', Key>>;

const keys = new Map<string, Keys>([
  [modes.COD, { description: 'checkOut:onlyAvailableHomeDelivery', name: 'fodel:cashOnDelivery' }],
  [modes.NET_BANKING, { description: 'checkOut:payWithYourBankAccount' }],
  [modes.PAYPAL, { description: 'checkOut:processedInUSD' }],
  [modes.KNET, { description: 'checkOut:useYourKnetAccount' }],
  [modes.WALLET, { description: 'checkOut:payByWallet' }],
  [modes.EMI, { description: 'checkOut:payInEasyInstallments' }],
  [modes.SADAD, { description: 'checkOut:payWithSADADAccount' }],
  [modes.BENEFIT, { description: 'checkOut:payWithBenefit', name: 'checkOut:benefit' }],
  [
    modes.TABBY,
    {
      description: 'checkOut:payWithTabby',
      subtitle: 'checkOut:payWithTabbyDescription',
      name: 'checkOut:payWithTabbyTitle',
      link: 'checkOut:tabbyInfoLink',
    },
  ],
  [
    modes.TABBY_INSTALLMENT,
    {
      description: 'checkOut:payWithTabbyInstallment',
      subtitle: 'checkOut:payWithTabbyInstallmentDescription',
      name: 'checkOut:payWithTabbyInstallmentTitle',
      link: 'checkOut:tabbyEMIInfoLink',
    },
  ],
]);

const textOf = (kind: keyof Keys) => (code: string) => {
  const key = keys.get(code)?.[kind];
  return key ? I18nService.t(key) : '';
};

/** What is said about a way to pay; nothing for a code without a text. */
export const PaymentModeTexts = {
  getPaymentModeDescription: (code: string, country: string): string =>
    code === modes.PAYPAL && country === 'in'
      ? I18nService.t('checkOut:payNowWithPaypalAccount')
      : textOf('description')(code),
  getPaymentModeSubtitle: textOf('subtitle'),
  getPaymentModeName: textOf('name'),
  /** The backend's own name for it, which may be missing in a language. */
  getPaymentModeTitle: ({ code, name }: { code: string; name: string }): string =>
    name || textOf('name')(code) || code,
  getTabbyInfoUrlLink: textOf('link'),
  getTabbyErrorMessageForStatusCode: (code: TabbyErrorCode): string => I18nService.t(`checkOut:${code}`),
};
