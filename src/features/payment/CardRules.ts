import { Images } from '#/theme/Images';
import { getPaymentModeImage } from './getPaymentModeImage';

const lengths = {
  binNumberLength: 6,
  otherCardLength: 16,
  amexCardLength: 15,
  defaultCvvLimit: 3,
  amexCvvLimit: 4,
} as const;

const rupayRanges = [
  [508500, 508999],
  [606985, 607984],
  [608001, 608500],
  [652150, 653149],
] as const;

function isRupay(number: string): boolean {
  const bin = Number(number.slice(0, lengths.binNumberLength));
  return rupayRanges.some(([first, last]) => bin >= first && bin <= last);
}
const isAmex = (number: string): boolean => /^3[47]/.test(number);
const isAmexCardType = (type: string): boolean => type === 'amex';

const cvvLimit = (ofAmex: boolean): number => (ofAmex ? lengths.amexCvvLimit : lengths.defaultCvvLimit);
const cvvHelp = (ofAmex: boolean) => (ofAmex ? Images.amexCard : Images.cvvCard);

/** What a card's number, or the name of its brand, tells about it. */
export const CardRules = {
  ...lengths,
  isAmex,
  isAmexCardType,
  getCvvLimit: (number: string) => cvvLimit(isAmex(number)),
  cvvLimitForCardType: (type: string) => cvvLimit(isAmexCardType(type)),
  cvvToolTipImage: (number: string) => cvvHelp(isAmex(number)),
  cvvToolTipImageCardType: (type: string) => cvvHelp(isAmexCardType(type)),

  /** India's gateway knows these three only. */
  detectCardType(number: string): 'VISA' | 'RUPAY' | 'MASTERCARD' {
    if (number.startsWith('4')) return 'VISA';
    return isRupay(number) ? 'RUPAY' : 'MASTERCARD';
  },
  detectCardTypeImage(number: string) {
    if (number.startsWith('4')) return getPaymentModeImage('visa');
    if (number.startsWith('5')) return getPaymentModeImage('mastercard');
    if (isAmex(number)) return getPaymentModeImage('amex');
    return isRupay(number) ? getPaymentModeImage('rupay') : undefined;
  },
};
