import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { PerPlatform } from '../ThemeUtils';
import type { FontFamilies, FontLanguage } from '../themeConstants';

type Platforms<Name extends string, Style> = Readonly<Record<`${Name}iOS` | `${Name}Android`, Style>>;

type DepartmentTabs = Readonly<
  Record<'titleEnSelected' | 'titleArSelected' | 'titleEnUnSelected' | 'titleArUnSelected', TextStyle> &
    Record<'renderDeptSeparator' | 'hasDynamicDeptWidth' | 'boxedStyle', boolean>
> &
  Platforms<
    'deptDivider' | 'deptCarouselContainer' | 'deptMenuItemSelected' | 'deptMenuItemUnSelected',
    ViewStyle
  >;

interface HomeHeader {
  readonly logoWidth?: number;
  readonly searchBarContainer: ViewStyle;
  readonly searchIconColor?: string;
  readonly searchBarTextStyle?: TextStyle;
  readonly placeHolderTextColor?: string;
  readonly searchBarHeaderMarginBottom: ViewStyle;
}

interface BrandOnly extends DepartmentTabs, HomeHeader {
  readonly navToolbarLogo: ImageStyle;
  readonly offerStripHtmlView: { readonly div: TextStyle; readonly b: TextStyle };
  readonly carouselImageSize?: number;
  readonly addToBasketButton: ViewStyle;
  readonly addToBasketOnListingPage: ViewStyle;
  readonly addToBasketOnListingPageTextStyle: TextStyle;
  readonly contentContainerNewPLP: ViewStyle;
  readonly starRatingStyleNewPLP: ViewStyle;
  readonly variantItemNewPLP: ViewStyle;
}

interface BannerPadding {
  readonly itemPaddingLeft: number;
  readonly itemPaddingRight: number;
}

export interface LegacyStyles
  extends Platforms<'railsSeparator' | 'railsContentContainer' | 'contentContainerFlashRail', ViewStyle> {
  readonly button: ViewStyle;
  readonly TVGRotatingBanner: BannerPadding;
  readonly 'TVGRotatingBanner-LeftMargin': BannerPadding;
  readonly badgePositionStyle: ViewStyle;
  readonly badgeTitle: TextStyle;
  readonly subNavImageWidth: number;
  readonly subNavImageHeight: number;
  readonly visualNavImageHeightOffset: number;
}

export type BrandStyles = LegacyStyles & BrandOnly;
/** What a reader may find: the legacy table holds a third of it. */
export type ComponentStyles = LegacyStyles & Partial<BrandOnly>;

export interface StyleTable {
  readonly palette: { readonly common: Readonly<Record<string, string>> };
  readonly shape: { readonly borderRadius: string };
  readonly typography: {
    readonly fontFamily: Readonly<Record<FontLanguage, Readonly<FontFamilies<string | PerPlatform>>>>;
    readonly fontSize: Readonly<Record<FontLanguage, Readonly<Record<string, number>>>>;
  };
  readonly components: ComponentStyles;
}
