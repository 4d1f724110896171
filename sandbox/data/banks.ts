import { type Text, textOf } from './countries';

export interface Bank {
  readonly code: string;
  readonly name: Text;
  readonly color: string;
}

const bank = (code: string, name: string, color: string): Bank => ({ code, name: textOf(name), color });

const gulfBanks = [
  bank('DUNES', 'Dunes Bank|بنك الكثبان', '#9a5b1f'),
  bank('PEARL', 'Pearl Coast Bank|بنك ساحل اللؤلؤ', '#14606b'),
  bank('PALMS', 'Seven Palms Bank|بنك النخلات السبع', '#2f6b3a'),
];

const indianBanks = [
  bank('BANYAN', 'Banyan Grove Bank|بنك بستان البانيان', '#2f6b3a'),
  bank('MONSOON', 'Monsoon Bank|بنك المونسون', '#1f4e79'),
  bank('PEACOCK', 'Peacock National Bank|بنك الطاووس الوطني', '#14606b'),
];

export const banksOf = (country: string): readonly Bank[] => (country === 'in' ? indianBanks : gulfBanks);

/** The bank whose cards the shop gives a discount. */
export const partnerBankOf = (country: string): Bank => banksOf(country)[0];

export const findBank = (code: string): Bank | undefined =>
  [...gulfBanks, ...indianBanks].find((it) => it.code === code);
