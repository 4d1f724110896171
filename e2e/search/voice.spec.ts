/*
 * Plays a scripted microphone to the shop and checks the listening panel and the search that
 * follows. The script has to be installed before the shop opens; its locale tells the language
 * that is being listened for, and undefined means that listening has ended.
 */
import { scriptMicrophone } from '../support/microphone';
import { openShop } from '../support/openShop';
import { screenInFront } from '../support/screenInFront';
import { searchOn } from '../support/search';
import { expect, test } from '../support/shop';

test.use({ settings: { CONCEPT: 'vorn', REGION: 'gcc' } });

test('Android shows what it hears, closes when the speaker ends, and searches the text that follows', async ({
  page,
  sandbox,
  byId,
}) => {
  const microphone = await scriptMicrophone(page);
  await openShop(page, sandbox.origin);
  await byId('icomic').click();
  await expect.poll(microphone.locale).toBe('en-US');
  await microphone.hearSoFar('dre');
  await expect(page.getByRole('dialog')).toHaveText('dre');

  // As on a busy machine: the panel fades out for longer than the bar waits with its focus.
  await page.addStyleTag({ content: 'div { animation-duration: 1s !important }' });
  await microphone.fallSilent();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect.poll(microphone.locale).toBeUndefined();
  // The final text comes after the panel has closed and must still reach the field, which also has
  // to get the focus despite the slow fade.
  await microphone.hear('dress');
  const { field, rows } = searchOn(page);
  await expect(field).toHaveValue('dress');
  await expect(field).toBeFocused();
  await expect(rows('SeeAllProducts')).toBeVisible();
});

test('an iPhone listens in Arabic, and its panel does not stay over the page that a keyword leads to', async ({
  page,
  sandbox,
  byId,
}) => {
  const microphone = await scriptMicrophone(page);
  await openShop(page, sandbox.origin, { language: 'ar', platform: 'ios' });
  await byId('icomic').click();
  await expect.poll(microphone.locale).toBe('ar-SA');
  // The word heard is a keyword, so its page opens without a further tap, and listening has to end
  // with it.
  await microphone.hear('عروض');
  await screenInFront(page).toMatch(/offers/i);
  await expect.poll(microphone.locale).toBeUndefined();
});
