import type { ImageStyle, ViewStyle } from 'react-native';
import { palette } from '../palette';
import { boxedTabs, pillTabs, toplinedTabs, underlinedTabs } from './departmentTabs';
import type { BrandStyles } from './StyleTable';
import {
  addToBasket,
  edgeToEdgeRails,
  legacyStyles,
  newListing,
  offerStrip,
  roomyBadge,
  searchText,
} from './sharedStyles';

const wideLogo: ImageStyle = { height: 32, width: 124, resizeMode: 'cover' };

const shared = { ...legacyStyles, ...newListing, ...addToBasket(palette.aqua), navToolbarLogo: wideLogo };

export const dastrel: BrandStyles = {
  ...shared,
  ...underlinedTabs,
  searchBarContainer: { borderRadius: 4, marginTop: 0 },
  searchBarHeaderMarginBottom: {},
  offerStripHtmlView: offerStrip('#000000'),
};

export const nimbra: BrandStyles = {
  ...shared,
  ...pillTabs,
  logoWidth: 120,
  searchIconColor: '#1da0d5',
  placeHolderTextColor: '#929391',
  searchBarContainer: {
    borderRadius: 20,
    marginTop: 0,
    height: 42,
    backgroundColor: '#F4F4F4',
    borderWidth: 0,
    marginBottom: 12,
  },
  searchBarTextStyle: searchText(16, 'Lato-Bold'),
  searchBarHeaderMarginBottom: {},
  offerStripHtmlView: offerStrip('#000000'),
};

const framedSearch: ViewStyle = {
  borderRadius: 4,
  marginTop: 0,
  backgroundColor: '#FAFAFA',
  borderWidth: 1,
  borderColor: '#ecedeb',
  marginStart: 16,
  marginHorizontal: 0,
  height: 42,
};

export const quillon: BrandStyles = {
  ...shared,
  ...toplinedTabs('#d02239'),
  logoWidth: 40,
  searchIconColor: '#242428',
  placeHolderTextColor: '#929391',
  searchBarContainer: framedSearch,
  searchBarTextStyle: searchText(12, 'Lato-Bold'),
  searchBarHeaderMarginBottom: {},
  offerStripHtmlView: offerStrip('#FFFFFF'),
};

export const orvella: BrandStyles = {
  ...shared,
  ...toplinedTabs('#000000'),
  logoWidth: 110,
  searchIconColor: '#242428',
  placeHolderTextColor: '#242428',
  searchBarContainer: { borderRadius: 4, marginTop: 0, height: 42 },
  searchBarTextStyle: searchText(16, 'Lato-Regular'),
  searchBarHeaderMarginBottom: { marginBottom: 16 },
  offerStripHtmlView: offerStrip('#FFFFFF'),
};

export const brasko: BrandStyles = { ...orvella, logoWidth: 130 };

export const tamsik: BrandStyles = {
  ...orvella,
  logoWidth: 90,
  offerStripHtmlView: offerStrip('#fdd166'),
};

export const vorn: BrandStyles = {
  ...shared,
  ...boxedTabs,
  ...edgeToEdgeRails,
  logoWidth: 90,
  placeHolderTextColor: '#c8c9c6',
  searchBarContainer: { borderRadius: 2, marginTop: 0, height: 42, borderColor: '#d6d8f0' },
  searchBarTextStyle: searchText(14, 'Lato-Regular'),
  searchBarHeaderMarginBottom: { marginBottom: 16 },
  navToolbarLogo: { height: 16, width: 80, resizeMode: 'contain' },
  offerStripHtmlView: offerStrip('#FFFFFF'),
  badgePositionStyle: { ...roomyBadge, backgroundColor: '#FFFFFF' },
  badgeTitle: { flexDirection: 'row', alignSelf: 'center', fontWeight: 'bold', fontSize: 10 },
  carouselImageSize: 196,
  subNavImageHeight: 96,
  visualNavImageHeightOffset: 160,
};

export const karvel: BrandStyles = {
  ...shared,
  ...toplinedTabs('#bccf3d'),
  // Not the green of the tabs' line: the two differ by one digit.
  ...addToBasket('#bbcf3d'),
  logoWidth: 40,
  searchIconColor: '#242428',
  placeHolderTextColor: '#929391',
  searchBarContainer: framedSearch,
  searchBarTextStyle: searchText(12, 'Lato-Bold'),
  searchBarHeaderMarginBottom: {},
  offerStripHtmlView: offerStrip('#FFFFFF'),
  badgePositionStyle: roomyBadge,
  badgeTitle: { flexDirection: 'row', alignSelf: 'center' },
};
