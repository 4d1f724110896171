import { pictures } from '#/assets/img/pictures';
import type { Brand } from '#/config/brands';

type Load = () => unknown;

/** The pictures that a build has of its own brand; the last ones only some brands have. */
export interface ConceptImages<Picture> {
  readonly logo: Picture;
  readonly logoAr: Picture;
  readonly splashImage: Picture;
  readonly splashImageAr: Picture;
  readonly brandLogo: Picture;
  readonly brandLogoAr: Picture;
  readonly splashScreenImage: Picture;
  readonly onBoardingConceptLogoEN?: Picture;
  readonly onBoardingConceptLogoAR?: Picture;
  readonly headerLogoEn?: Picture;
  readonly headerLogoAr?: Picture;
  readonly placeHolderImageVisualEN?: Picture;
  readonly placeHolderImageVisualAR?: Picture;
  readonly tabLogoSelected?: Picture;
  readonly tabLogoUnSelected?: Picture;
  readonly placeHolderImage?: Picture;
}

const { brands, concepts } = pictures;

const logos = (brand: Brand) => ({
  logo: brands[`${brand}LogoEN`],
  logoAr: brands[`${brand}LogoAR`],
  splashImage: brands[`${brand}LogoEN`],
  splashImageAr: brands[`${brand}LogoAR`],
  brandLogo: concepts[`${brand}MarkEN`],
  brandLogoAr: concepts[`${brand}MarkAR`],
  splashScreenImage: concepts[`${brand}Launch`],
});
const onBoarding = (brand: Brand) => ({
  onBoardingConceptLogoEN: brands[`${brand}EN`],
  onBoardingConceptLogoAR: brands[`${brand}AR`],
});
const header = (brand: Brand) => ({ headerLogoEn: brands[`${brand}EN`], headerLogoAr: brands[`${brand}AR`] });
const visual = (brand: Brand) => ({
  placeHolderImageVisualEN: concepts[`${brand}WaitingEN`],
  placeHolderImageVisualAR: concepts[`${brand}WaitingAR`],
});
const tab = (brand: 'dastrel' | 'vorn' | 'karvel') => ({
  tabLogoSelected: concepts[`${brand}MarkEN`],
  tabLogoUnSelected: concepts[`${brand}TabUnselected`],
});

const usual = (brand: Brand) => ({
  ...logos(brand),
  ...onBoarding(brand),
  ...header(brand),
  ...visual(brand),
});
const large = (brand: 'vorn' | 'karvel') => ({
  ...usual(brand),
  headerLogoEn: brands[`${brand}LogoEN`],
  headerLogoAr: brands[`${brand}LogoAR`],
  ...tab(brand),
  placeHolderImage: concepts[`${brand}Placeholder`],
});

const india = logos('orvella');

const flavours: Readonly<Record<string, ConceptImages<Load>>> = {
  nimbra: usual('nimbra'),
  dastrel: { ...logos('dastrel'), ...onBoarding('dastrel'), ...visual('dastrel'), ...tab('dastrel') },
  quillon: {
    ...logos('quillon'),
    headerLogoEn: concepts.quillonHeader,
    headerLogoAr: concepts.quillonHeader,
    ...visual('quillon'),
  },
  orvellaae: usual('orvella'),
  orvellain: { ...india, logoAr: india.logo, splashImageAr: india.splashImage },
  elphin: usual('elphin'),
  brasko: usual('brasko'),
  tamsik: usual('tamsik'),
  vornae: large('vorn'),
  karvelae: large('karvel'),
};

export const conceptImages = (flavour: string | undefined): ConceptImages<Load> =>
  flavour && Object.hasOwn(flavours, flavour) ? flavours[flavour] : flavours.orvellaae;
