import { aqua, art, disc, emoji, icon, ink, type Picture, picture, rect, write } from './canvas';

/** One thing on a soft disc, with a few sparks around it: the look of every empty page. */
const scene = (size: number, thing: string, ground = '#E8F6FB'): Picture => {
  const unit = size / 120;
  const spark = (x: number, y: number, radius: number, color: string) =>
    disc(x * unit, y * unit, radius * unit, color);
  return picture(
    size,
    size,
    disc(size / 2, size / 2, size * 0.43, ground),
    spark(14, 30, 3.5, '#FED130'),
    spark(108, 44, 2.5, '#F57B7B'),
    spark(100, 16, 4, '#8eab90'),
    spark(18, 96, 2.5, aqua),
    emoji(thing, size * 0.56, size * 0.22, size * 0.2),
  );
};

const face = (eyes: string, color: string) => picture(40, 40, icon(eyes, 40, color));

const tabBar = (isArabic: boolean): Picture => {
  const tabs = ['house', 'storefront', 'basket', 'heart', 'user'];
  const row = isArabic ? [...tabs].reverse() : tabs;
  const active = isArabic ? 4 : 0;
  return picture(
    280,
    280,
    disc(140, 140, 130, '#E8F6FB'),
    rect(78, 30, 124, 220, '#ffffff', 16, `stroke="${ink}" stroke-width="3"`),
    rect(90, 48, 104, 56, '#D8ECF9', 6),
    rect(90, 112, 48, 56, '#FEEBD0', 6),
    rect(146, 112, 48, 56, '#D8F4E3', 6),
    rect(90, 176, 104, 18, '#F4F4F4', 4),
    rect(58, 200, 164, 44, '#ffffff', 12, 'stroke="#D6D8F0" stroke-width="1.5"'),
    ...row.map((name, index) =>
      icon(
        index === active ? `${name}-fill` : name,
        22,
        index === active ? aqua : '#929391',
        67 + index * 31,
        211,
      ),
    ),
  );
};

const frame = (width: number, height: number, ...parts: string[]) =>
  picture(width, height, rect(0, 0, width, height, '#ffffff', 12), ...parts);

const arrow = (path: string) =>
  `<path d="${path}" fill="none" stroke="#F25139" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Where the number stands that an address form asks for. */
const plate = (title: string, digits: string, hint: string, color: string, arabic: boolean): Picture =>
  frame(
    300,
    190,
    rect(60, 26, 180, 96, color, 10),
    rect(66, 32, 168, 84, 'none', 7, 'stroke="#ffffff" stroke-width="1.5"'),
    write(title, 150, 58, { size: 16, color: '#ffffff', arabic }),
    rect(80, 70, 140, 32, '#ffffff', 5),
    write(digits, 150, 92, { size: 19 }),
    rect(76, 66, 148, 40, 'none', 8, 'stroke="#F25139" stroke-width="2.5"'),
    write(hint, 150, 156, { size: arabic ? 12 : 14, weight: 400, color: '#5D5E5C', arabic }),
  );

const makani = '#1d4e89';
const civil = '#2c6e63';

/** The back or the front of a card with the security digits ringed. */
const securityCode = (onFront: boolean): Picture =>
  frame(
    300,
    190,
    rect(50, 24, 200, 124, onFront ? '#5c8fc9' : '#5D5E5C', 12),
    ...(onFront
      ? [
          rect(68, 44, 32, 24, '#fdd166', 4),
          write('3782 822463 10005', 150, 104, { size: 17, color: '#ffffff' }),
          write('1234', 216, 76, { size: 15, color: '#ffffff' }),
          `<ellipse cx="216" cy="71" rx="26" ry="14" fill="none" stroke="#F25139" stroke-width="2.5"/>`,
        ]
      : [
          rect(50, 42, 200, 26, ink),
          rect(66, 84, 122, 24, '#ffffff', 3),
          write('123', 212, 102, { size: 16, color: '#ffffff' }),
          `<ellipse cx="212" cy="97" rx="24" ry="15" fill="none" stroke="#F25139" stroke-width="2.5"/>`,
        ]),
    arrow(onFront ? 'M286 71H248M256 63l-8 8 8 8' : 'M212 174v-56M204 126l8-8 8 8'),
  );

const gold = (id: string, from = '#f6dda8', to = '#c79e59') =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

const banner = (width: number, height: number, logo: string, from: string, to: string): Picture =>
  picture(
    width,
    height,
    gold('ground', from, to),
    rect(0, 0, width, height, 'url(#ground)'),
    disc(width * 0.9, height * 0.15, height * 0.55, '#ffffff', 'opacity=".18"'),
    disc(width * 0.06, height, height * 0.5, '#ffffff', 'opacity=".14"'),
    rect(width * 0.3, height * 0.26, width * 0.4, height * 0.48, '#ffffff', 10),
    art(logo, { x: width * 0.33, y: height * 0.32, width: width * 0.34, height: height * 0.36 }),
  );

const coin = (size: number): Picture =>
  picture(
    size,
    size,
    gold('coin'),
    disc(size / 2, size / 2, size / 2, 'url(#coin)'),
    disc(size / 2, size / 2, size * 0.42, '#fff6e2'),
    art('brands/velora-mark', { x: size * 0.18, y: size * 0.18, width: size * 0.64, height: size * 0.64 }),
  );

const small = (name: string, width: number, height: number): Picture => {
  const size = Math.min(width, height);
  return picture(width, height, icon(name, size, '#b8863b', (width - size) / 2, (height - size) / 2));
};

const walletButton = (...words: string[]): Picture =>
  picture(
    260,
    44,
    rect(0, 0, 260, 44, '#000000', 8),
    ...['#57a5d9', '#f7b23b', '#6cc04a', '#ee5a4b'].map((color, index) =>
      rect(206, 11 + index * 4, 34, 20 - index * 4, color, 3),
    ),
    ...words,
  );

const storeBadge = (logo: string, over: string, store: string, arabic: boolean): Picture =>
  picture(
    150,
    48,
    rect(0.5, 0.5, 149, 47, '#000000', 8, 'stroke="#A6A6A6"'),
    art(logo, {
      x: arabic ? 116 : 10,
      y: 11,
      width: 24,
      height: 26,
      ...(logo.endsWith('apple') && { color: '#FFFFFF' }),
    }),
    write(over, arabic ? 108 : 42, 18, {
      size: arabic ? 8 : 9,
      weight: 400,
      color: '#fff',
      anchor: arabic ? 'end' : 'start',
      arabic,
    }),
    write(store, arabic ? 108 : 42, 36, { size: 16, color: '#fff', anchor: arabic ? 'end' : 'start' }),
  );

export const illustrations: Record<string, Picture> = {
  emptyBasket: scene(140, 'shopping-bags'),
  emptyOffers: scene(100, 'label', '#FEF2D9'),
  pushNotifyImage: scene(240, 'bell'),
  noLocationAccess: scene(280, 'world-map', '#EEF1F6'),
  uspIcon1: scene(72, 'dress', '#FEE4E8'),
  uspIcon2: scene(72, 'delivery-truck'),
  uspIcon3: scene(72, 'department-store', '#D8F4E3'),
  uspIcon4: scene(72, 'package', '#FEF2D9'),
  uspIcon5: scene(72, 'credit-card', '#DFE3EE'),
  uspIcon6: scene(72, 'wrapped-gift', '#FEEBD0'),
  navTabEn: tabBar(false),
  navTabAr: tabBar(true),
  sadEmoji: face('smiley-sad', '#929391'),
  happyEmoji: face('smiley', '#1CAC48'),

  makaniToolTipImage: plate(
    'MAKANI',
    '12345 67890',
    'Ten digits on the plate at your entrance',
    makani,
    false,
  ),
  makaniToolTipImageAr: plate('مكاني', '12345 67890', 'عشرة أرقام على اللوحة عند مدخل المبنى', makani, true),
  paciToolTipImage: plate('PACI', '1234 5678', 'Eight digits on the plate at your entrance', civil, false),
  paciToolTipImageAr: plate(
    'الرقم الآلي',
    '1234 5678',
    'ثمانية أرقام على اللوحة عند مدخل المبنى',
    civil,
    true,
  ),
  cvvCard: securityCode(false),
  amexCard: securityCode(true),

  veloraHeader: banner(360, 109, 'brands/velora-en', '#f2dbb5', '#c19f63'),
  torvaneRewardsHeader: banner(360, 109, 'brands/torvane-rewards', '#96D4F9', '#303AB2'),
  veloraLandingMA: picture(
    320,
    125,
    gold('ground', '#fbeed6', '#e9c98d'),
    rect(0, 0, 320, 125, 'url(#ground)', 12),
    disc(290, 10, 60, '#ffffff', 'opacity=".3"'),
    emoji('wrapped-gift', 74, 24, 26),
    emoji('shopping-bags', 74, 222, 26),
    disc(160, 62, 38, '#ffffff'),
    art('brands/velora-mark', { x: 132, y: 34, width: 56, height: 56 }),
  ),
  veloraCoin: coin(60),
  veloraEarn: small('coins', 35, 35),
  veloraExperience: small('ticket', 26, 44),
  veloraExclusive: small('seal-percent', 35, 36),
  veloraRewards: small('gift', 31, 37),

  appleWalletButton: walletButton(write('Add to Apple Wallet', 108, 28, { size: 16, color: '#ffffff' })),
  appleWalletButtonAR: walletButton(
    write('أضِف إلى محفظة', 182, 28, { size: 13, color: '#ffffff', anchor: 'end', arabic: true }),
    write('Apple', 72, 28, { size: 15, color: '#ffffff', anchor: 'end' }),
  ),
  appstoreEN: storeBadge('payments/apple', 'Download on the', 'App Store', false),
  appstoreAR: storeBadge('payments/apple', 'حمّله من', 'App Store', true),
  playstoreEN: storeBadge('payments/google-play', 'GET IT ON', 'Google Play', false),
  playstoreAR: storeBadge('payments/google-play', 'احصل عليه من', 'Google Play', true),
};
