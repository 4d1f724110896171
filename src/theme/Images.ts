import type { ImageSourcePropType } from 'react-native';
import { pictures } from '#/assets/img/pictures';
import { packagedPicture } from '#/platform/look/packagedPicture';
import { buildSettings } from '#/platform/settings/buildSettings';
import { type ConceptImages, conceptImages } from './conceptImages';

type Load = () => ImageSourcePropType;

const { interface: controls, payments, illustrations, brands } = pictures;

const flags = {
  bh: controls.flagBH,
  ksa: controls.flagSA,
  uae: controls.flagAE,
  qa: controls.flagQA,
  eg: controls.flagEG,
  om: controls.flagOM,
};

/** Later groups win: the logos of the two retired brands are those of the farewell page. */
const shared = {
  ...controls,
  ...payments,
  ...illustrations,
  ...flags,
  like: controls.iOSTabBarFavourite,
  newFeatureOnBoarding: illustrations.navTabEn,
  kvStoreIcon: controls.blueStoreIcon,
  veloraProfileLogo: payments.veloraIcon,
  widgetVeloraSmalIcon: payments.veloraIcon,
  veloraNewLogo: illustrations.veloraCoin,

  ...brands,
  participatingBrandsOmEn: brands.participatingBrandsQaEn,
  participatingBrandsOmAr: brands.participatingBrandsQaAr,
  orvellaIN: brands.orvellaEN,
  karvelLogo: brands.karvelLogoEN,
  orvellaLogo: brands.orvellaLogoEN,
  vornLogo: brands.vornLogoEN,
  gaddroLogoEN: brands.gaddroEN,
  gaddroLogoAR: brands.gaddroAR,
  dastrelLogoRefreshEN: brands.dastrelLogoEN,
  dastrelLogoRefreshAR: brands.dastrelLogoAR,

  nimbraDsBrandLogoEN: brands.nimbraEN,
  nimbraDsBrandLogoAR: brands.nimbraAR,
  orvellaDsBrandLogoEN: brands.orvellaEN,
  orvellaDsBrandLogoAR: brands.orvellaAR,
  elphinDsBrandLogoEN: brands.elphinEN,
  elphinDsBrandLogoAR: brands.elphinAR,
  braskoDsBrandLogoEN: brands.braskoEN,
  braskoDsBrandLogoAR: brands.braskoAR,
  tamsikDsBrandLogoEN: brands.tamsikEN,
  tamsikDsBrandLogoAR: brands.tamsikAR,
  gaddroDsBrandLogoEN: brands.gaddroEN,
  gaddroDsBrandLogoAR: brands.gaddroAR,

  orvellaLogoEN: brands.orvellaRetiredEN,
  orvellaLogoAR: brands.orvellaRetiredAR,
  braskoLogoEN: brands.braskoRetiredEN,
  braskoLogoAR: brands.braskoRetiredAR,
} satisfies Record<string, Load>;

type Pictures = {
  readonly [Name in keyof typeof shared]: ImageSourcePropType;
} & ConceptImages<ImageSourcePropType> & {
    readonly newFeature: { readonly navTabEn: ImageSourcePropType; readonly navTabAr: ImageSourcePropType };
  };

export type ImageName = Exclude<keyof Pictures, 'newFeature'>;

/** The same object at every read, so that a picture view does not load it anew. */
const once = <T>(load: () => T) => {
  let value: T | undefined;
  return () => {
    value ??= load();
    return value;
  };
};

/** Every picture that ships with the app, the build's own brand among them; each is loaded when first read. */
export const Images = Object.defineProperties(
  {
    get newFeature() {
      return { navTabEn: Images.navTabEn, navTabAr: Images.navTabAr };
    },
  },
  Object.fromEntries(
    Object.entries({ ...shared, ...conceptImages(buildSettings.ENV) }).map(([name, load]) => [
      name,
      { get: once(() => packagedPicture(load())), enumerable: true },
    ]),
  ),
) as Pictures;

/** By a name put together at run time; nothing when there is no such picture. */
export const findImage = (name: string): ImageSourcePropType | undefined =>
  Object.hasOwn(Images, name) ? Images[name as ImageName] : undefined;
