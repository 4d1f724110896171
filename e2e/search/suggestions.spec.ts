/*
 * Types into the search field and checks the suggestions, the listings and pages they lead to, and
 * what is remembered and reported. startSearch gives each test the field and its rows in one
 * variant of the search: A, B or control. Many cases are about timing: holdAnswer keeps back the
 * suggestions for one text, the test goes on typing, searching or changing tabs, and letThrough
 * then delivers the late answer.
 */
import type { Page } from '@playwright/test';
import { holdCalls } from '../support/holdCalls';
import { listingOn, pagesAsked } from '../support/listing';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { appEvents, pressBack, settlePhone, shownScreens, stored } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { startSearch } from '../support/search';
import { expect, test } from '../support/shop';
import { tracked } from '../support/tracked';

test.use({ settings: { CONCEPT: 'vorn', REGION: 'gcc' } });
test.beforeEach(({ page, sandbox }) => settlePhone(page, sandbox.origin));

/**
 * Matches calls that end in /query, with or without parameters, but not those to /queries. Holding
 * the suggestions therefore leaves a listing's own calls alone.
 */
const suggestionCalls = /\/indexes\/[^/]+\/query(\?|$)/;

/** Keeps back the suggestions for one text. */
const holdAnswer = (page: Page, text: string) =>
  holdCalls(page, suggestionCalls, (request) => !!request.postData()?.includes(`"${text}"`));

test('A: the arrow completes the text, the row opens its listing, and the typed letters are remembered', async ({
  page,
  sandbox,
  byId,
}) => {
  const { field, rows } = await startSearch(page, sandbox, 'A');
  await field.fill('  ');
  await field.press('Enter'); // blanks are neither searched nor remembered
  await field.fill('dre');
  const first = rows('QuerySuggestion').first();
  const query = String(await first.textContent());
  await expect(rows('Suggestion')).toHaveCount(0);
  // This tap only fills the field with the suggestion; the row itself, tapped further down, opens
  // the listing.
  await first.getByTestId('imgCategoryThumbnail').click();
  await expect(field).toHaveValue(query);

  await field.fill('dre');
  await rows('QuerySuggestion').filter({ hasText: query }).first().click();
  await expect(byId('tToolbarTitle')).toHaveText(query);
  await expect(listingOn(page).count).toBeVisible();
  await expect.poll(() => tracked(page, 'Search Suggestions')).toContain('Q Only: Query Suggestion');

  await openTab(page, 'home');
  await expect(field).toHaveValue('');
  await expect(rows('RecentSearch')).toContainText(['dre']);
  // A click needs exactly one matching element, so this would also fail if the blanks had been
  // remembered as a search. What was kept is the typed 'dre' and not the suggestion that was
  // tapped.
  await rows('RecentSearch').click();
  await expect(field).toHaveValue('dre');
  await byId('icoclear').click();
  await rows('ClearHistory').click();
  await expect(rows('RecentSearch')).toHaveCount(0);
  // The stored entry itself has to go, and not just the row, or the search would be back after the
  // next start.
  await expect.poll(() => stored(page, '@recentSearches')).toBeNull();
});

test('B: a category narrows the listing, and the next search replaces the listing that is still open', async ({
  page,
  sandbox,
  byId,
}) => {
  const { field, rows } = await startSearch(page, sandbox, 'B');
  await field.fill('s');
  await expect(rows('QuerySuggestion')).toHaveCount(6);
  await expect(rows('Suggestion')).toHaveCount(3);
  await rows('Suggestion').first().click();
  await expect(listingOn(page).count).toBeVisible();
  // The category has to reach the listing's request as a filter; the screen alone would not show
  // that.
  expect(JSON.stringify(await pagesAsked(sandbox))).toContain('allCategories:');
  await expect.poll(() => tracked(page, 'Search Suggestions')).toContain('Q&C: Category Suggestion');

  await openTab(page, 'home');
  await field.fill('dress');
  // The number is read before the tap, while the row is still there. Only the first run of digits
  // counts: a row with 128 in it gives '128', which the listing's count must then equal.
  const total = String((await rows('SeeAllProducts').textContent())?.match(/\d+/));
  await rows('SeeAllProducts').click();
  await expect(byId('tToolbarTitle')).toHaveText('dress');
  await expect(listingOn(page).count).toHaveText(total);
});

test('control: a failed call is tried again, and a top product opens once and is reported with its place', async ({
  page,
  sandbox,
}) => {
  const { field, rows } = await startSearch(page, sandbox, 'control');
  // The sandbox takes its path as text, so the pattern is handed over by its source.
  await sandbox.answer({ path: suggestionCalls.source, status: 400 });
  await field.fill('dress');
  const retry = page.getByText('Retry');
  await expect(retry).toBeVisible();
  // The usual answers must be back before Retry is tapped, or the second call would fail as well.
  await sandbox.answerAsUsual();
  await retry.click();
  await rows('TopResult')
    .nth(1)
    .getByTestId(/^imgTopResultThumbnail/)
    .evaluate((picture: HTMLElement) => {
      // Both clicks come from one script, so no timer or answer can run between them. The second
      // one reaches the page before it has moved on, and still only one product may open.
      picture.click();
      picture.click();
    });
  await screenInFront(page).toBe('HomeProductDetails');
  const clicks = (await appEvents(page)).filter(({ payload }) => payload?.positions);
  // nth(1) is reported as position 2, and the list of one entry proves that the second click was
  // not reported.
  expect(clicks).toMatchObject([{ payload: { positions: [2], queryID: expect.stringMatching(/./) } }]);
  // Opening a product straight from the suggestions does not count as a search to remember.
  await expect.poll(() => stored(page, '@recentSearches')).toBeNull();
});

test('a typed letter redraws no row until its answer is there, and an overtaken answer changes nothing', async ({
  page,
  sandbox,
}) => {
  const { field, rows } = await startSearch(page, sandbox, 'control');
  await field.fill('dres');
  // React keeps an element's inputs on the element, and every redrawing makes them anew.
  const redrawn = await rows('viwSearchList').evaluateHandle((list) => {
    // React ends this key with a random part, so it is found by its beginning.
    const inputsOf = (part: Element) =>
      Object.entries(part).find(([key]) => key.startsWith('__reactProps'))?.[1];
    const parts = [...list.querySelectorAll('[data-testid="txtTopResult"], [data-testid="txtSearchQuery"]')];
    const before = parts.map(inputsOf);
    // True for a row that has left the document or whose inputs are a new object. The comparison
    // is by identity, as even a redrawing with equal values makes a new object. The function stays
    // in the page behind the handle and is called after the next letter.
    return () => parts.map((part, i) => !part.isConnected || inputsOf(part) !== before[i]);
  });
  // holdAnswer looks for the text with its quotes, so 'dress' is held while the answer to 'dres'
  // is not.
  const slow = await holdAnswer(page, 'dress');
  await field.pressSequentially('s');
  await slow.asked;
  // The Set reduces the answers to the different ones. [false] also demands that rows were watched
  // at all, since an empty list would give [].
  expect([...new Set(await redrawn.evaluate((now) => now()))]).toEqual([false]);

  await field.fill('shirt');
  await expect(rows('Suggestion').first()).toContainText('shirt in');
  // The answer for 'dress' arrives after the one for 'shirt' and must not replace its rows.
  await slow.letThrough();
  await expect(rows('TopResult').first()).toContainText(/shirt/i);
});

test('a fast new search is not judged by the answer before it', async ({ page, sandbox }) => {
  const { field } = await startSearch(page, sandbox, 'control');
  await field.fill('zzqq');
  // The last answer now says that nothing was found. The next search is sent off before its own
  // suggestions have arrived, so that old result must not send it to the tips.
  await expect(page.getByText('We found no matches for "zzqq"')).toBeVisible();
  const slow = await holdAnswer(page, 'dress');
  await field.fill('dress');
  await slow.asked;
  await field.press('Enter');
  await expect(listingOn(page).count).toBeVisible();
  // This looks at the screens shown so far, so even a brief detour to the tips would fail.
  expect(await shownScreens(page)).not.toContain('SearchResultSuggestionScreen');
});

test('a keyword leads to its page, unless the shopper goes on, also with typing', async ({
  page,
  sandbox,
}) => {
  const { field, rows } = await startSearch(page, sandbox, 'control');
  const slow = await holdAnswer(page, 'Offers');
  await field.fill('Offers');
  await slow.asked;
  // The shopper leaves before the keyword's answer is there, and the late answer must not pull
  // them to its page.
  await openTab(page, 'basket');
  await slow.letThrough();
  expect(await tracked(page, 'Query Redirect')).toEqual([]);

  await openTab(page, 'home');
  // The locator is evaluated anew for each expectation, so this one object can wait for one answer
  // after another.
  const answered = expect(rows('Suggestion').first());
  await field.fill('dress');
  await answered.toContainText('dress in');
  await field.fill('offers');
  // Once this row shows, the keyword's answer has arrived. Typing on right after it must still
  // stop the redirect.
  await answered.toContainText('offers in');
  await field.pressSequentially(' for kids', { delay: 100 });
  expect(await tracked(page, 'Query Redirect')).toEqual([]);
  // The keyword now stays untouched, so its page opens. The single entry below also confirms that
  // none of the earlier attempts led there.
  await field.fill('offers');
  await screenInFront(page).toMatch(/offers/i);
  await expect.poll(() => tracked(page, 'Query Redirect')).toEqual(['Redirected Keyword: offers']);

  await pressBack(page);
  await field.press('Enter');
  await screenInFront(page).toMatch(/offers/i);
});

test('who searches a keyword before its answer is there reaches its page too, once back at the search', async ({
  page,
  sandbox,
}) => {
  const { field } = await startSearch(page, sandbox, 'control');
  // Here the listing's calls are held, not the suggestions, so the search gets to its listing
  // before the keyword is known.
  const slow = await holdCalls(page, /\/queries/);
  await field.fill('offers');
  await field.press('Enter');
  await screenInFront(page).toBe('ProductSearch');
  await openTab(page, 'basket');
  // The answer comes while the basket is in front; the keyword's page may open only once the shop
  // tab is shown again.
  await slow.letThrough();
  await openTab(page, 'shop');
  await screenInFront(page).toBe('Offers');
  // Two kinds of events are read together, so the single entry also proves that no empty search
  // was reported.
  expect(await tracked(page, 'Query Redirect', 'EmptySearch')).toEqual(['Redirected Keyword: offers']);
  await pressBack(page);
  // The step back passes over the listing; landing on it could send the shopper to the keyword's
  // page again.
  await screenInFront(page).toBe('shopScreen');

  // A link's listing stays one, or the keyword's page could lead to itself.
  await openScreen(page, 'ProductSearch', { searchCriteria: { query: 'offers', facets: [] } });
  await screenInFront(page).toBe('SearchResultSuggestionScreen');
});

test('any text can be searched', async ({ page, sandbox, byId }) => {
  const { field, rows } = await startSearch(page, sandbox, 'B');
  // Quotes and a percent sign, an open bracket with a backslash, an emoji, mixed writing
  // directions, template placeholders, and a text of 2000 letters: each could break a query, a
  // pattern or a translation if used unescaped.
  for (const text of [
    '"zq" & \'qz\' 100%',
    '(zq[+\\',
    '👗 zq',
    'zq فستان qz',
    '{{zq}} $t(x)',
    'zq'.repeat(1000),
  ]) {
    await field.fill(text);
    // A list of one text demands exactly one row, so the search has to offer the typed text
    // itself, unchanged but for its case.
    await expect(rows('QuerySuggestion')).toHaveText([text], { ignoreCase: true });
  }
  // The field still holds the 2000 letters, so the message that quotes them must not push the tips
  // out of view or hide the header.
  await field.press('Enter');
  await screenInFront(page).toBe('SearchResultSuggestionScreen');
  await expect(page.getByText('Can’t find it online?')).toBeInViewport();
  await expect(byId('viwHeader')).toBeVisible();
});

test('a department opens from the empty search, also with a tap on its picture', async ({
  page,
  sandbox,
}) => {
  const { rows } = await startSearch(page, sandbox, 'B');
  await rows('Department')
    .first()
    .getByTestId(/^imgDepartmentThumbnail/)
    .click();
  await screenInFront(page).toMatch(/Department/);
  // The pattern wants at least one character after the arrow, so a report without the department's
  // name fails.
  expect((await appEvents(page)).map(({ payload }) => payload?.ga)).toContainEqual(
    expect.stringMatching(/^Department > ./),
  );
});
