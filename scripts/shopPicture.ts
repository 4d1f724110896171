/** Takes the README's picture of the shop, `docs/shop.png`: `node --import tsx scripts/shopPicture.ts`. */
import { writeFileSync } from 'node:fs';
import { type Browser, chromium } from '@playwright/test';
import { decode, encode, toRGBA8 } from 'upng-js';
import { openScreen } from '../e2e/support/openScreen';
import { type Owner, settlePhone } from '../e2e/support/phone';
import { shopper } from '../sandbox/customers';
import { SandboxControl } from '../sandbox/SandboxControl';
import { createSandbox } from '../sandbox/server';
import { ensureBrowserBuild, webRoot } from './browserBuild';
import { findChromium } from './findChromium';

interface Walk extends Owner {
  readonly concept: string;
  readonly platform: 'ios' | 'android';
  readonly categoryId: string;
  /** The place of the product that is opened, counted from 0. */
  readonly product: number;
  readonly homeDelivery: string;
}

const walks: readonly Walk[] = [
  {
    concept: 'vorn',
    platform: 'ios',
    language: 'en',
    categoryId: 'women-dresses',
    product: 1,
    homeDelivery: 'Home Delivery',
  },
  {
    concept: 'karvel',
    platform: 'android',
    language: 'ar',
    categoryId: 'furniture-sofas',
    product: 0,
    homeDelivery: 'التوصيل إلى المنزل',
  },
];

/** Home, a listing, a product and the payment step. */
async function picturesOf(walk: Walk, browser: Browser): Promise<string[]> {
  const server = createSandbox({ settings: { CONCEPT: walk.concept }, webRoot });
  const baseURL = await server.listen({ port: 0, host: '127.0.0.1' });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, baseURL });
  await page.addInitScript('globalThis.__name = (named) => named');
  const pictures: string[] = [];
  /** Rails and pictures arrive one after the other: a while of rest shows them all. */
  const take = async () => {
    await page.waitForTimeout(6000);
    pictures.push((await page.screenshot()).toString('base64'));
  };
  const press = (id: string, place = -1) =>
    page.locator(`[data-testid="${id}"], [aria-label="${id}"]`).filter({ visible: true }).nth(place).click();

  await settlePhone(page, baseURL, { ...walk, isCustomer: true });
  await page.goto(`/?platform=${walk.platform}`);
  await take();
  await openScreen(page, 'HomeProductSearch', {
    searchCriteria: { categoryId: walk.categoryId, query: '', facets: [] },
  });
  await take();
  await press('viwProductImage', walk.product);
  await take();
  const site = `${walk.concept}ae`;
  await new SandboxControl(baseURL).call('POST', '/carts/fill', { customer: shopper.email, site, count: 6 });
  await openScreen(page, 'BasketScreen');
  await press('btnProceedToCheckoutButton');
  await page.getByText(walk.homeDelivery, { exact: true }).filter({ visible: true }).last().click();
  await page.waitForTimeout(3000);
  await press('btnIsSubmitButton');
  await take();
  await server.close();
  return pictures;
}

async function main(): Promise<void> {
  ensureBrowserBuild();
  const browser = await chromium.launch({ executablePath: findChromium() });
  const pictures: string[] = [];
  for (const walk of walks) pictures.push(...(await picturesOf(walk, browser)));
  const sheet = await browser.newPage({ viewport: { width: 1688, height: 1752 } });
  await sheet.setContent(
    `<body style="margin: 0; padding: 16px; background: #e9ebee; display: grid; grid-template-columns: repeat(4, 390px); gap: 32px">${pictures
      .map((picture) => `<img src="data:image/png;base64,${picture}" width="390" height="844">`)
      .join('')}</body>`,
  );
  const image = decode(await sheet.screenshot());
  // Few colours keep the file small.
  writeFileSync('docs/shop.png', Buffer.from(encode([toRGBA8(image)[0]], image.width, image.height, 256)));
  await browser.close();
}

main();
