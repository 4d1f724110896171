import { type Text, textOf } from './countries';

export interface Bank {
  readonly code: string;
  readonly name: Text;
  readonly color: string;
}

const bank = (code: string, name: string, color: string): Bank => ({ code, name: textOf(name), color });

/** Their cards get a discount and pay in instalments, without asking the bank. */
export const dunesBank = bank('DUNES', 'Dunes Bank|بنك الكثبان', '#9a5b1f');

const gulfBanks = [
  dunesBank,
  bank('PEARL', 'Pearl Coast Bank|بنك ساحل اللؤلؤ', '#14606b'),
  bank('PALMS', 'Seven Palms Bank|بنك النخلات السبع', '#2f6b3a'),
];

export const indianBanks = [
  bank('BANYAN', 'Banyan Grove Bank|بنك بستان البانيان', '#2f6b3a'),
  bank('MONSOON', 'Monsoon Bank|بنك المونسون', '#1f4e79'),
  bank('PEACOCK', 'Peacock National Bank|بنك الطاووس الوطني', '#14606b'),
];

export const banksOf = (country: string): readonly Bank[] => (country === 'in' ? indianBanks : gulfBanks);

export const findBank = (code: string): Bank | undefined =>
  [...gulfBanks, ...indianBanks].find((it) => it.code === code);
