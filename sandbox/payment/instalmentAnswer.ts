import type { Bill } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { instalmentsFrom } from '../cart/offers';
import { netBanks } from './modes';
import { isCardMode, partnerCard } from './Payment';

const terms = [
  { months: 3, rate: 0 },
  { months: 6, rate: 12 },
  { months: 12, rate: 14 },
];

/** The instalments on offer for the chosen mode or card: India's banks to choose from, elsewhere the card's own. */
export function instalmentAnswer({ payment, country }: Cart, { money, total }: Bill, origin: string) {
  if (total < money.ofDirhams(instalmentsFrom)) return undefined;
  const plans = terms.map(({ months, rate }) => {
    const monthly = Math.round((total * (1 + (rate * months) / 1200)) / months);
    return { months, rate, monthly: money.price(monthly), inAll: money.price(monthly * months) };
  });

  if (payment?.mode === 'EMI') {
    const emiPartnerBankList = netBanks.map(({ key: name, value: issuerCode }) => {
      const emiPlans = plans.map(({ months: tenure, rate, monthly: emiAmount, inAll: emiTotal }) => ({
        tenureId: `${issuerCode}-${tenure}`,
        active: true,
        tenure,
        rate,
        emiAmount,
        emiTotal,
      }));
      return { issuerCode, name, emiPlanList: { emiPlans } };
    });
    return { emiBankDetails: { emiPartnerBankList } };
  }

  if (country === 'in' || !isCardMode(payment?.mode) || payment?.bin !== partnerCard.bin) return undefined;
  return {
    issuerCode: 'DUNES',
    bankSystem: 'Acquirer',
    installmentDetails: {
      fullPaymentAmount: money.price(total).value,
      fullPaymentAmountFormatted: money.written(total),
      issuerName: 'Dunes Bank',
      issuerNameAr: 'بنك الكثبان',
      termsAndCondition: `${origin}/${country}/en/terms`,
      termsAndConditionAr: `${origin}/${country}/ar/terms`,
      plans: plans.map(({ months, rate, monthly }) => ({
        planCode: `DUNES-${months}`,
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
