import type { TextStyle, ViewStyle } from 'react-native';
import type { LegacyStyles } from './StyleTable';

const separator = (width: number): ViewStyle => ({ width, borderColor: '#FFFFFF' });

/** All that a shop without a brand theme has. */
export const legacyStyles: LegacyStyles = {
  button: {},
  TVGRotatingBanner: { itemPaddingLeft: 0, itemPaddingRight: 11 },
  'TVGRotatingBanner-LeftMargin': { itemPaddingLeft: 8, itemPaddingRight: 5 },
  badgePositionStyle: {
    paddingVertical: 3,
    paddingHorizontal: 4,
    position: 'absolute',
    minWidth: 53,
    height: 20,
    borderRadius: 2,
  },
  badgeTitle: { flexDirection: 'row', color: '#FFFFFF', alignSelf: 'center' },
  subNavImageWidth: 96,
  subNavImageHeight: 45,
  railsSeparatorAndroid: separator(8),
  railsSeparatoriOS: separator(11),
  railsContentContainerAndroid: { paddingHorizontal: 16, flexGrow: 1 },
  railsContentContaineriOS: { paddingHorizontal: 20, flexGrow: 1 },
  contentContainerFlashRailAndroid: { paddingHorizontal: 16, flexGrow: 1, marginBottom: 12 },
  contentContainerFlashRailiOS: { paddingHorizontal: 20, flexGrow: 1, marginBottom: 12 },
  visualNavImageHeightOffset: 108,
};

/** Rails from edge to edge: no side padding, hardly a gap. */
export const edgeToEdgeRails = {
  railsSeparatorAndroid: separator(1),
  railsSeparatoriOS: separator(1),
  railsContentContainerAndroid: { flexGrow: 1 },
  railsContentContaineriOS: { flexGrow: 1 },
  contentContainerFlashRailAndroid: { flexGrow: 1, marginBottom: 12 },
  contentContainerFlashRailiOS: { flexGrow: 1, marginBottom: 12 },
};

export const roomyBadge: ViewStyle = {
  paddingVertical: 4,
  paddingHorizontal: 8,
  position: 'absolute',
  minWidth: 53,
  height: 24,
  borderRadius: 2,
  margin: 8,
  justifyContent: 'center',
};

export const offerStrip = (color: string): { div: TextStyle; b: TextStyle } => ({
  div: {
    padding: 10,
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    textAlign: 'center',
    fontWeight: 'bold',
    fontSize: 14,
    fontFamily: 'Lato',
    color,
  },
  b: { alignItems: 'center', justifyContent: 'center', fontWeight: 'bold', fontFamily: 'Lato' },
});

export const addToBasket = (accent: string) => ({
  addToBasketButton: { backgroundColor: accent },
  addToBasketOnListingPage: { borderColor: accent },
  addToBasketOnListingPageTextStyle: { color: accent },
});

export const newListing = {
  contentContainerNewPLP: { flex: 1, marginTop: -1 } as ViewStyle,
  starRatingStyleNewPLP: { flexDirection: 'row', alignItems: 'center', marginTop: 2 } as ViewStyle,
  variantItemNewPLP: { marginEnd: 8, borderRadius: 2, overflow: 'hidden' } as ViewStyle,
};

export const searchText = (fontSize: number, fontFamily: string): TextStyle => ({
  fontSize,
  fontFamily,
  paddingHorizontal: 0,
});
