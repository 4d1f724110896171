import { translations } from './translations';

const entries = Object.entries(translations).flatMap(([namespace, texts]) =>
  Object.entries(texts).map(([key, [english, arabic]]): [string, string | undefined, string] => [
    `${namespace}:${key}`,
    english,
    arabic,
  ]),
);
const names = (text: string) => [...new Set(text.match(/{{[^,}]*/g))].sort();

test('both languages take the same values', () => {
  const different = entries.filter(
    ([, english, arabic]) => english !== undefined && String(names(english)) !== String(names(arabic)),
  );
  // These two are handed the English word for items, which has no place in Arabic.
  expect(different.map(([key]) => key)).toEqual(['checkOut:addAllItemsToBasket', 'discovery:totalForItems']);
});

test('texts that are joined to others begin and end with a blank in both languages', () => {
  const edges = (text: string) => [text.startsWith(' '), text.endsWith(' ')];
  const different = entries.filter(
    ([, english, arabic]) => english !== undefined && String(edges(english)) !== String(edges(arabic)),
  );
  expect(different.map(([key]) => key)).toEqual(['common:billingAddress']);
});

test('a text with a link in it holds the words of the link once', () => {
  const { checkOut, common, myAccount } = translations;
  const links = [
    [checkOut.moreAboutReferrals, checkOut.learnMore],
    [myAccount.goToReferralsPage, myAccount.myReferrals],
    [myAccount.learnMoreAboutOurReturnPolicy, common.learnMore],
    [myAccount.walletInfoText, myAccount.helpCentreLink],
  ] as const;
  for (const [texts, words] of links)
    for (const language of [0, 1] as const) expect(texts[language].split(words[language])).toHaveLength(2);
});
