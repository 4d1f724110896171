import { aqua, disc, flag, grey, icon, ink, type Picture, picture, rect } from './canvas';

const single = (name: string, size: number, color: string): Picture =>
  picture(size, size, icon(name, size, color));

const orange = '#FF873A';
const kvGreen = '#90a720';

const soft = (y: number) => `<ellipse cx="14" cy="${y}" rx="10" ry="3" fill="#000" opacity=".08"/>`;

const wheel = ['#F25139', '#FED130', '#45A74D', '#1FB9E3', '#303AB2', '#F7435D'].map((color, index) => {
  const point = (turn: number) => `${12 + 11 * Math.cos(turn)} ${12 + 11 * Math.sin(turn)}`;
  const start = (index * Math.PI) / 3;
  return `<path fill="${color}" d="M12 12L${point(start)}A11 11 0 0 1 ${point(start + Math.PI / 3)}Z"/>`;
});

/** A map pin with a sign on its head; the tip stands on the place. */
const pin = (width: number, color: string, sign: string, shadow = true): Picture => {
  const scale = width / 48;
  const parts = [
    shadow ? '<ellipse cx="24" cy="58.5" rx="9" ry="2.6" fill="#000" opacity=".18"/>' : '',
    `<path fill="${color}" stroke="#fff" stroke-width="2" d="M24 58C12 43 4 34 4 23a20 20 0 1 1 40 0c0 11-8 20-20 35Z"/>`,
    icon(sign, 24, '#ffffff', 12, 11),
  ];
  return picture(width, Math.round(62 * scale), `<g transform="scale(${scale})">${parts.join('')}</g>`);
};

/** The same sign on a plain disc, for lists. */
const store = (color: string, sign: string): Picture =>
  picture(24, 24, disc(12, 12, 12, color), icon(sign, 15, '#ffffff', 4.5, 4.5));

export const interfacePictures: Record<string, Picture> = {
  whiteSwatch: picture(20, 20, disc(10, 10, 9.5, 'none', 'stroke="#C8C9C6"')),
  halfStar: picture(24, 24, icon('star-fill', 24, '#DEDEDF'), icon('star-half-fill', 24, '#FED130')),
  blackHeart: single('heart-fill', 24, ink),
  sort: single('arrows-down-up', 24, ink),
  filter: single('sliders-horizontal', 24, ink),
  viewSimilar: single('squares-four', 16, '#5D5E5C'),
  zoomIcon: single('magnifying-glass-plus', 16, '#5D5E5C'),
  social: single('fire-fill', 20, orange),
  promotionFlag: single('seal-percent-fill', 24, '#F25139'),
  blueArrow: single('arrow-right', 16, aqua),
  blueArrowLeft: single('arrow-left', 16, aqua),
  slider: picture(28, 28, soft(25), disc(14, 13, 12, '#ffffff', 'stroke="#DEDEDF"')),
  androidSlider: picture(20, 20, disc(10, 10, 10, aqua)),
  multiColour: picture(24, 24, ...wheel),
  thumbsUp: single('thumbs-up', 24, grey),
  thumbsUpActive: single('thumbs-up-fill', 24, aqua),
  thumbsDown: single('thumbs-down', 24, grey),
  thumbsDownActive: single('thumbs-down-fill', 24, aqua),
  searchCompletion: single('arrow-up-left', 16, grey),
  keyboard: single('keyboard', 32, ink),
  mic: picture(50, 50, disc(25, 25, 25, aqua), icon('microphone-fill', 28, '#ffffff', 11, 11)),
  navigationClose: single('x', 24, ink),
  arrowLeft: single('arrow-left', 24, ink),
  arrowRight: single('arrow-right', 24, ink),
  longArrowRight: picture(
    32,
    16,
    `<path d="M1 8H30M24 2l6 6-6 6" fill="none" stroke="${ink}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  minus: picture(40, 4, rect(0, 0, 40, 4, '#C8C9C6', 2)),
  searchIcon: single('magnifying-glass', 20, ink),
  tick: single('check-circle-fill', 18, '#1CAC48'),
  sortIcon: single('trend-up', 20, ink),
  greenTick: single('check-bold', 24, '#1CAC48'),
  closeIcon: single('x', 20, ink),
  infoIcon: single('info', 16, grey),
  circularCloseIcon: single('x-circle-fill', 20, grey),
  modular: single('squares-four-fill', 24, '#90A720'),
  progressCheckMark: single('check-bold', 16, '#ffffff'),
  oval: picture(4, 4, disc(2, 2, 2, grey)),

  eyeOpen: single('eye', 24, ink),
  eyeClosed: single('eye-slash', 24, ink),
  facebookLogo: single('facebook-logo-fill', 24, '#3B5998'),
  appleLogo: single('apple-logo-fill', 24, '#000000'),
  helpChat: picture(56, 56, disc(28, 28, 28, aqua), icon('chats-circle-fill', 32, '#ffffff', 12, 12)),
  notificationSetting: single('gear-six', 24, ink),
  notificationRead: picture(16, 16, disc(8, 8, 4, '#F25139')),

  iOSTabBarHome: single('house', 24, grey),
  iOSTabBarSearch: single('magnifying-glass', 24, grey),
  iOSTabBarFavourite: single('heart', 24, grey),
  iOSTabBarProfile: single('user', 24, grey),
  iOSTabBarBasket: single('basket', 24, grey),

  clickCollect: single('storefront', 24, ink),
  homeDelivery: single('truck', 24, ink),
  pickupPoint: single('map-pin-area', 24, ink),
  pickupPoints: single('map-trifold', 24, ink),
  payment: single('credit-card', 24, ink),
  location: single('crosshair', 20, aqua),
  rescheduleTruck: picture(22, 15, icon('truck-fill', 22, '#5D5E5C', 0, -3.5)),
  deliveryAssembly: single('wrench-fill', 17, '#5D5E5C'),
  warranty: single('shield-check', 32, aqua),
  freeAssembly: single('wrench', 32, aqua),
  freeAssembly_kv: single('wrench', 32, kvGreen),
  enjoyDelivery: single('truck', 32, aqua),
  paymentInProcess: single('hourglass-medium', 24, orange),

  redMarker: pin(24, '#F25139', 'storefront-fill'),
  primaryMarker: pin(48, aqua, 'storefront-fill'),
  cncStoreIcon: pin(36, aqua, 'handbag-fill'),
  fodelStoreIcon: pin(36, orange, 'package-fill'),
  kvCncStoreIcon: pin(36, kvGreen, 'handbag-fill'),
  blueStoreMapIcon: pin(36, aqua, 'storefront-fill'),
  kvStoreMapIcon: pin(36, kvGreen, 'storefront-fill'),
  cncStoreIconNoShadow: store(aqua, 'handbag-fill'),
  fodelStoreIconNoShadow: store(orange, 'package-fill'),
  kvCncStoreIconNoShadow: store(kvGreen, 'handbag-fill'),
  blueStoreIcon: store(aqua, 'storefront-fill'),

  ...Object.fromEntries(
    ['ae', 'bh', 'kw', 'sa', 'qa', 'eg', 'om'].map((country) => [
      `flag${country.toUpperCase()}`,
      flag(country, 40),
    ]),
  ),
};
