import { object, string } from 'yup';
import { DisallowedInputCharacters } from '#/components/forms/DisallowedInputCharacters';
import { holdsNone } from '#/components/forms/holdsNone';
import { lineRule } from '#/components/forms/lineRule';
import type { EMIPartnerBankList } from '#/features/payment/models/InstallmentData';
import { PaymentUtils } from '#/features/payment/PaymentUtils';
import { I18nService } from '#/i18n/I18nService';
import type { JsonRecord } from '#/utils/ObjectMapper';

const { t } = I18nService;

export const emptyCard = {
  cardNumber: '',
  cardHolderName: '',
  MM: '',
  YY: '',
  cvv: '',
  cardType: '',
  billingAddress: '',
  bank: '',
  emiPlan: '',
  saveForLater: true,
  useAsDefault: true,
};
export type CardValues = typeof emptyCard;

interface Asked {
  readonly isGCC: boolean;
  readonly isEmi: boolean;
  readonly picksAddress: boolean;
  readonly isAmexEnabled: boolean;
}

const requiredIf = (isAsked: boolean, message: string) => (isAsked ? string().required(message) : string());

/** An address that was added on the phone has flat keys such as "country.isocode"; a model's record nests them. */
function isoOf(address: JsonRecord, part: 'country' | 'region'): string {
  const nested = address[part] as { readonly isocode?: string } | undefined;
  return String(address[`${part}.isocode`] ?? nested?.isocode ?? '');
}

export const cardRules = {
  schema({ cardNumber }: CardValues, { isGCC, isEmi, picksAddress, isAmexEnabled }: Asked) {
    const isAmex = isAmexEnabled && PaymentUtils.isAmex(cardNumber);
    const digits = isAmex ? PaymentUtils.amexCardLength : PaymentUtils.otherCardLength;
    const codeDigits = isAmex ? PaymentUtils.amexCvvLimit : PaymentUtils.defaultCvvLimit;
    return object({
      cardType: requiredIf(!isGCC && !isEmi, t('common:cardType')),
      bank: requiredIf(isEmi, t('common:chooseYourBank')),
      emiPlan: requiredIf(isEmi, t('common:chooseEmiPlan')),
      cardHolderName: holdsNone(lineRule(), DisallowedInputCharacters.cardName)
        .matches(/[a-z]/i, t('myAccount:validateCardName'))
        .required(t('common:enterTheNameOnCard')),
      cardNumber: string().length(digits, t('common:enterValidCardNumber')),
      cvv: string().length(codeDigits, t('common:enterAValidCvv')),
      MM: string().required(t('common:cardMonthRequired')),
      YY: string().required(t('common:cardYearRequired')),
      billingAddress: requiredIf(picksAddress, t('common:selectBillingAddress')),
    });
  },

  hasExpired: ({ MM, YY }: Pick<CardValues, 'MM' | 'YY'>, today: Date): boolean =>
    Number(YY) * 12 + Number(MM) < today.getFullYear() * 12 + today.getMonth() + 1,

  /** What to ask a promotion for after this change of the number, if anything. A pasted number counts too. */
  newBin(before: string, now: string): string | undefined {
    const { binNumberLength: length } = PaymentUtils;
    if (now === '') return before === '' ? undefined : '';
    const bin = now.slice(0, length);
    return bin.length === length && bin !== before.slice(0, length) ? bin : undefined;
  },

  /** In the order of keys that the gateway expects. */
  newAddress: (address: JsonRecord) => ({
    firstName: String(address.firstName ?? ''),
    lastName: '',
    cellphone: String(address.cellphone ?? ''),
    townCity: String(address.town ?? ''),
    line1: String(address.line1 ?? ''),
    line2: String(address.line2 ?? ''),
    nearbyPlace: '',
    countryIso: isoOf(address, 'country'),
    regionIso: isoOf(address, 'region'),
  }),

  emiChoice(banks: readonly EMIPartnerBankList[], values: Pick<CardValues, 'bank' | 'emiPlan'>) {
    const bank = banks.find(({ issuerCode }) => issuerCode === values.bank);
    const plans = bank?.emiPlanList.emiPlans ?? [];
    const plan = plans.find(({ tenureId }) => tenureId === values.emiPlan);
    const emiData = bank &&
      plan && {
        bankName: bank.name,
        bankIdentifier: bank.issuerCode,
        installmentPlanId: plan.tenureId,
        rateOfInterest: plan.rate,
        tenure: plan.tenure,
        installmentAmount: plan.emiAmount.value,
        installmentTotalAmount: plan.emiTotal.value,
      };
    return { plans, plan, emiData };
  },
};
