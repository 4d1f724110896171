import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { giftCards, promoCodes } from '../cart/offers';
import { shopper } from '../customers';
import { concepts } from '../data/concepts';
import { loyaltyCodes } from '../loyaltyNumbers';
import { oneTimeCodes } from '../oneTimeCodes';
import type { BuildSettings } from '../page';
import { testCards } from '../payment/testCards';

const read = (name: string): string => readFileSync(join(__dirname, name), 'utf8');

const head = `<style>${read('desk.css')}</style><script>${read('phone.js')}${read('mouse.js')}</script></head>`;
const notesLook = read('notes.css');

const inGroups = (digits: string, length: number): string =>
  digits.replace(new RegExp(`.{${length}}(?=.)`, 'g'), '$& ');

/** What the shop asks a visitor for, by heading and label. */
function asked(isIndia: boolean): Readonly<Record<string, Readonly<Record<string, string>>>> {
  // Only India's PINs are longer. The last card holds the most.
  const [giftCard] = giftCards
    .filter(({ pin, isExpired }) => !isExpired && pin.length > 4 === isIndia)
    .slice(-1);
  return {
    'Sign in': { 'E-mail address': shopper.email, Password: shopper.password },
    'Codes by text message': { 'Five digits': oneTimeCodes.right, 'Four digits': loyaltyCodes.right },
    'Pay less': { 'Promo code': [...promoCodes.keys()][0] },
    'Pay by card': { 'Number, with any coming month': inGroups(testCards.approved, 4), CVV: '123' },
    'Pay by gift card': { Number: inGroups(giftCard.number, isIndia ? 4 : 5), PIN: giftCard.pin },
  };
}

const copy = `navigator.clipboard.writeText(this.textContent).then(() => { this.className = 'copied' })`;
const forget = "this.className = ''";

const card = (title: string, values: Readonly<Record<string, string>>): string =>
  `<section><h2>${title}</h2><dl>${Object.entries(values)
    .map(
      ([label, value]) =>
        `<dt>${label}</dt><dd><button onclick="${copy}" onpointerleave="${forget}" onblur="${forget}">${value}</button></dd>`,
    )
    .join('')}</dl></section>`;

/** Stands beside the phone and outside `body`: whoever looks for something in the shop does not find it here. */
function notes({ CONCEPT, REGION }: BuildSettings, query: URLSearchParams): string {
  const { name, colors } = concepts[CONCEPT];
  const face = query.get('platform') === 'ios' ? 'ios' : 'android';
  const shown = query.has('story') ? 'story=' : `platform=${face}`;
  const links = {
    Android: 'platform=android',
    iPhone: 'platform=ios',
    Components: 'story=',
    'Start afresh': `platform=${face}&afresh`,
  };
  return `<aside id="desk" lang="en" style="--strong:${colors[0]};--accent:${colors[2]}">
<template shadowrootmode="closed"><style>${notesLook}</style><main>
<header><h1>${name.en}, as on a phone</h1><p>Click, scroll, and pull rows sideways with the mouse. The browser’s Back is the phone’s.</p></header>
<nav>${Object.entries(links)
    .map(([text, to]) => `<a href="/?${to}"${to === shown ? ' aria-current="page"' : ''}>${text}</a>`)
    .join('')}</nav>
<div>${Object.entries(asked(REGION === 'in'))
    .map(([title, values]) => card(title, values))
    .join('')}
<section><h2>E-mails</h2><p>They are printed in the terminal, such as the link for a new password.</p></section></div>
<footer>Are all ways to pay grey? The customer’s credit covers the whole order. Untick <strong>Use My Credit</strong> to use a card, a gift card or a promo code.</footer>
</main></template></aside>
<script>document.documentElement.append(document.getElementById('desk'))</script></body>`;
}

/** Lets a wide window show the shop as large as a phone, with all beside it that a visitor needs. */
export const atDesk = (page: string, settings: BuildSettings, query: URLSearchParams): string =>
  page.replace('</head>', () => head).replace('</body>', () => notes(settings, query));
