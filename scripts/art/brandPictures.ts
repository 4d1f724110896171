import { art, artRatio, type Picture, picture, rect } from './canvas';

export const brands = [
  'orvella',
  'nimbra',
  'dastrel',
  'quillon',
  'brasko',
  'tamsik',
  'vorn',
  'karvel',
  'elphin',
  'gaddro',
] as const;
type Brand = (typeof brands)[number];
type Language = 'en' | 'ar';

const pale = '#C8C9C6';
const word = (brand: string, language: Language) => `brands/${brand}-${language}`;
const mark = (brand: string, language: Language) => `brands/${brand}-mark-${language}`;

/** As long as the name is: for lists and for frames of any shape. */
function wordMark(brand: string, language: Language): Picture {
  const ratio = artRatio(word(brand, language));
  const height = 36;
  const width = Math.ceil(height * ratio);
  return picture(width, height, art(word(brand, language), { width, height }));
}

/** With room around it: headers fill a frame of 124 by 32 with it. */
const plate = (brand: string, language: Language): Picture =>
  picture(186, 48, art(word(brand, language), { x: 6, y: 3, width: 174, height: 42 }));

const retired = (brand: string, language: Language): Picture =>
  picture(200, 80, art(word(brand, language), { x: 10, y: 10, width: 180, height: 60 }));

const waiting = (brand: string, language: Language, width: number, height: number): Picture =>
  picture(
    width,
    height,
    rect(0, 0, width, height, '#FAFAFA'),
    art(word(brand, language), {
      x: width * 0.2,
      y: height * 0.2,
      width: width * 0.6,
      height: height * 0.6,
      color: pale,
    }),
  );

const greyMark = (brand: string): Picture =>
  picture(28, 28, art(mark(brand, 'en'), { width: 28, height: 28, color: '#929391' }));

/** Names side by side in as many rows as fit, each as wide as its word. */
function together(
  members: readonly Brand[],
  language: Language,
  width: number,
  height: number,
  rows: number,
) {
  const perRow = Math.ceil(members.length / rows);
  const rowHeight = height / rows;
  const parts = members.map((brand, index) => {
    const row = Math.floor(index / perRow);
    const inRow = Math.min(perRow, members.length - row * perRow);
    const cell = width / inRow;
    const place = index - row * perRow;
    return art(word(brand, language), {
      x: (language === 'ar' ? inRow - 1 - place : place) * cell + cell * 0.1,
      y: row * rowHeight + rowHeight * 0.16,
      width: cell * 0.8,
      height: rowHeight * 0.68,
    });
  });
  return picture(width, height, ...parts);
}

const gulf: readonly Brand[] = [
  'orvella',
  'nimbra',
  'dastrel',
  'quillon',
  'brasko',
  'tamsik',
  'vorn',
  'karvel',
];
const bahrain: readonly Brand[] = [
  'orvella',
  'elphin',
  'dastrel',
  'quillon',
  'brasko',
  'tamsik',
  'vorn',
  'karvel',
];
const large: readonly Brand[] = ['dastrel', 'vorn', 'karvel'];

const family = (country: string, members: readonly Brand[], height: number, rows: number) => ({
  [`participatingBrands${country}En`]: together(members, 'en', 292, height, rows),
  [`participatingBrands${country}Ar`]: together(members, 'ar', 292, height, rows),
});

const moved = (from: Brand, language: Language, width: number, height: number): Picture => {
  const before = language === 'ar' ? width * 0.58 : 0;
  const after = language === 'ar' ? 0 : width * 0.58;
  const arrow = language === 'ar' ? 'M6 -6L0 0L6 6M0 0H16' : 'M10 -6L16 0L10 6M16 0H0';
  return picture(
    width,
    height,
    art(word(from, language), { x: before, width: width * 0.42, height }),
    `<path transform="translate(${width / 2 - 8} ${height / 2})" d="${arrow}" fill="none" stroke="#929391" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
    art(word('dastrel', language), { x: after, width: width * 0.42, height }),
  );
};

/** Shared by all builds: other brands' names stand on tiles, in lists and in the loyalty programme. */
export const brandPictures: Record<string, Picture> = {
  ...Object.fromEntries(
    brands.flatMap((brand) => [
      [`${brand}EN`, wordMark(brand, 'en')],
      [`${brand}AR`, wordMark(brand, 'ar')],
      [`${brand}LogoEN`, plate(brand, 'en')],
      [`${brand}LogoAR`, plate(brand, 'ar')],
    ]),
  ),
  ...family('Ae', gulf, 55, 2),
  ...family('Bh', bahrain, 94, 3),
  ...family('Kw', gulf, 94, 3),
  ...family('Qa', large, 55, 1),
  ...family('Eg', ['vorn', 'karvel'], 55, 1),
  participatingBrandsInEn: together(['orvella', 'vorn', 'karvel'], 'en', 292, 24, 1),
  participatingBrandsReDesignEn: together(gulf, 'en', 320, 16, 1),
  participatingBrandsReDesignAR: together(gulf, 'ar', 320, 16, 1),
  participatingBrandsReDesignBahrainEn: together(bahrain, 'en', 320, 16, 1),
  participatingBrandsReDesignBahrainAR: together(bahrain, 'ar', 320, 16, 1),
  orvellaDastrelEN: moved('orvella', 'en', 200, 80),
  orvellaDastrelAR: moved('orvella', 'ar', 200, 80),
  braskoDastrelEN: moved('brasko', 'en', 250, 120),
  braskoDastrelAR: moved('brasko', 'ar', 250, 120),
  orvellaRetiredEN: retired('orvella', 'en'),
  orvellaRetiredAR: retired('orvella', 'ar'),
  braskoRetiredEN: retired('brasko', 'en'),
  braskoRetiredAR: retired('brasko', 'ar'),
};

/** What only a build of the brand itself shows. */
export const conceptPictures: Record<string, Picture> = {
  ...Object.fromEntries(
    brands
      .filter((brand) => brand !== 'gaddro')
      .flatMap((brand) => [
        [`${brand}Launch`, picture(320, 320, art(word(brand, 'en'), { x: 50, width: 220, height: 320 }))],
        [`${brand}MarkEN`, picture(28, 28, art(mark(brand, 'en'), { width: 28, height: 28 }))],
        [`${brand}MarkAR`, picture(28, 28, art(mark(brand, 'ar'), { width: 28, height: 28 }))],
        [`${brand}WaitingEN`, waiting(brand, 'en', 96, 45)],
        [`${brand}WaitingAR`, waiting(brand, 'ar', 96, 45)],
      ]),
  ),
  ...Object.fromEntries(
    ['dastrel', 'vorn', 'karvel'].map((brand) => [`${brand}TabUnselected`, greyMark(brand)]),
  ),
  // Its home page's header has room for a square only.
  quillonHeader: picture(40, 40, art(mark('quillon', 'en'), { width: 40, height: 40 })),
  vornPlaceholder: waiting('vorn', 'en', 200, 200),
  karvelPlaceholder: waiting('karvel', 'en', 200, 200),
};
