import { aqua, art, icon, type Picture, picture, rect, write } from './canvas';

const logo = (file: string, inset = 3): Picture =>
  picture(40, 40, art(file, { x: inset, y: inset, width: 40 - 2 * inset, height: 40 - 2 * inset }));

const sign = (name: string, color = aqua): Picture => picture(40, 40, icon(name, 32, color, 4, 4));

const cardWidth = 38;
const gap = 8;

/** What a country accepts, as a row of little cards. */
const strip = (...names: string[]): Picture => {
  const cards = names.flatMap((name, index) => {
    const x = index * (cardWidth + gap);
    return [
      rect(x + 0.5, 0.5, cardWidth - 1, 25, '#ffffff', 4, 'stroke="#DEDEDF"'),
      name === 'cash'
        ? icon('money-wavy-fill', 22, '#45A74D', x + 8, 2)
        : art(`payments/${name}`, { x: x + 5, y: 5, width: cardWidth - 10, height: 16 }),
    ];
  });
  return picture(names.length * (cardWidth + gap) - gap, 26, ...cards);
};

export const paymentPictures: Record<string, Picture> = {
  applePay: logo('payments/apple-pay'),
  paymentModeCOD: sign('money-wavy'),
  EMI: sign('calendar-check'),
  tabby: logo('payments/tabby'),
  tabbyAR: logo('payments/tabby-ar'),
  JIO: logo('payments/jio'),
  KNET: logo('payments/knet'),
  WALLET: sign('wallet'),
  master: logo('payments/mastercard'),
  mobiKwik: logo('payments/mobikwik'),
  myCredit: sign('coins'),
  netBanking: sign('bank'),
  paypal: logo('payments/paypal', 6),
  paytm: logo('payments/paytm'),
  rupay: logo('payments/rupay'),
  sadad: logo('payments/sadad'),
  visa: logo('payments/visa'),
  amex: logo('payments/amex', 5),
  giftCard: sign('gift'),
  benefitLogo: logo('payments/benefit'),
  cardCommon: sign('credit-card'),
  fodelCashOnDelivery: picture(24, 24, icon('money-wavy', 24, '#45A74D')),
  comodoLogo: picture(
    100,
    100,
    icon('shield-check-fill', 64, '#45A74D', 18, 6),
    write('SECURE', 50, 84, { size: 14, color: '#45A74D' }),
  ),
  paymentIN: strip('visa', 'mastercard', 'amex', 'rupay', 'paytm', 'mobikwik', 'jio'),
  paymentDefault: strip('visa', 'mastercard', 'amex', 'cash'),
  paymentDefaultIos: strip('apple-pay', 'visa', 'mastercard', 'amex', 'cash'),
  paymentUAE: strip('visa', 'mastercard', 'amex', 'tabby-ar', 'cash'),
  paymentKSA: strip('mada', 'visa', 'mastercard', 'sadad', 'cash'),
  paymentKSAIos: strip('apple-pay', 'mada', 'visa', 'mastercard', 'sadad', 'cash'),
  paymentKw: strip('knet', 'visa', 'mastercard', 'cash'),
  paymentQAEN: strip('visa', 'mastercard', 'amex', 'cash'),
  paymentQAAR: strip('cash', 'amex', 'mastercard', 'visa'),

  veloraIcon: logo('brands/velora-mark', 2),
  torvaneRewardsIcon: logo('brands/torvane-rewards-mark', 2),
  veloraLogo: picture(105, 40, art('brands/velora-en', { width: 105, height: 36, y: 2 })),
  torvaneRewardsLogo: picture(144, 32, art('brands/torvane-rewards', { width: 144, height: 32 })),
  veloraLogoInWidget: picture(126, 33, art('brands/velora-en', { width: 126, height: 33, align: 'start' })),
  veloraLogoInWidgetAR: picture(126, 33, art('brands/velora-ar', { width: 126, height: 33, align: 'end' })),
};
