import type { Bill } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import type { Money } from '../cart/Money';
import { instalmentsFrom } from '../cart/offers';
import { banksOf, partnerBankOf } from '../data/banks';
import type { Language } from '../storefront';
import { isCardMode, partnerCard } from './Payment';

const terms = [
  { months: 3, rate: 0 },
  { months: 6, rate: 12 },
  { months: 12, rate: 14 },
];

const plansFor = (total: number, money: Money) =>
  terms.map(({ months, rate }) => {
    const monthly = Math.round((total * (1 + (rate * months) / 1200)) / months);
    return { months, rate, monthly: money.price(monthly), inAll: money.price(monthly * months) };
  });

/** The country's banks with their plans for an amount. */
export const partnerBanks = (country: string, total: number, money: Money, language: Language) =>
  banksOf(country).map(({ code: issuerCode, name }) => {
    const emiPlans = plansFor(total, money).map(({ months, rate, monthly, inAll }) => ({
      tenureId: `${issuerCode}-${months}`,
      active: true,
      tenure: months,
      rate,
      emiAmount: monthly,
      emiTotal: inAll,
    }));
    return { issuerCode, name: name[language], emiPlanList: { emiPlans } };
  });

/** The instalments on offer for the chosen mode or card: India's banks to choose from, elsewhere the card's own. */
export function instalmentAnswer(
  { payment, country }: Cart,
  { money, total }: Bill,
  language: Language,
  origin: string,
) {
  if (total < money.ofDirhams(instalmentsFrom)) return undefined;
  if (payment?.mode === 'EMI')
    return { emiBankDetails: { emiPartnerBankList: partnerBanks(country, total, money, language) } };

  if (country === 'in' || !isCardMode(payment?.mode) || payment?.bin !== partnerCard.bin) return undefined;
  const { code: issuerCode, name } = partnerBankOf(country);
  return {
    issuerCode,
    bankSystem: 'Acquirer',
    installmentDetails: {
      fullPaymentAmount: money.price(total).value,
      fullPaymentAmountFormatted: money.written(total),
      issuerName: name.en,
      issuerNameAr: name.ar,
      termsAndCondition: `${origin}/${country}/en/instalments`,
      termsAndConditionAr: `${origin}/${country}/ar/instalments`,
      plans: plansFor(total, money).map(({ months, rate, monthly }) => ({
        planCode: `${issuerCode}-${months}`,
        planType: 'Local',
        currency: monthly.currencyIso,
        installmentAmount: String(monthly.value),
        installmentAmountFormatted: monthly.formattedValue,
        installmentsNo: months,
        interestRate: String(rate),
        interestType: 'Yearly',
        processingFees: rate === 0 ? '2.5' : '25',
        processingFeesType: rate === 0 ? 'Percentage' : 'fixed',
      })),
    },
  };
}
