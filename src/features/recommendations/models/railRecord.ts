/** A price in the record of a rail's product. */
export const priceRecord = (value: number, currencyIso: string, formattedValue: string) => ({
  value,
  currencyIso,
  formattedValue,
});

/** Both services describe a badge by these five texts. */
export const badgeAttributes = ['Code', 'CssStyle', 'Position', 'Title', 'Visible'] as const;
export type BadgeAttribute = (typeof badgeAttributes)[number];

export const badgeRecord = (textOf: (attribute: BadgeAttribute) => string) => ({
  position: textOf('Position'),
  visible: textOf('Visible') === 'true',
  badges: { code: textOf('Code'), cssStyle: textOf('CssStyle'), title: textOf('Title') },
});

/** Only the first blank goes. */
export const conceptCodeOf = (name: string): string => name.toLowerCase().replace(' ', '');
