import { Dimensions, type TextStyle, type ViewStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { fontFaces } from './fontFaces';
import { palette } from './palette';

/** The look that all brands share, settled once for the run: a resized window changes nothing here. */
function buildTheme() {
  const isIOS = PlatformUtils.isIOS();
  const isRTL = I18nService.isRTL;

  const colors = {
    ...palette,
    splashScreenBackgroundColor: palette.white,
    splashScreenIndicatorColor: palette.white,
    screenBackgroundColor: isIOS ? palette.snow : palette.white,
    primaryColor: palette.aqua,
    primaryLightColor: palette.aquaLight,
    errorRed: palette.tomato,
    starRatingActive: palette.yellow,
    screenBackgroundColor2: isIOS ? palette.whiteSmoke : palette.white,
  };

  const english = {
    regular: fontFaces.en.normal,
    medium: fontFaces.en.medium,
    bold: fontFaces.en.bold,
  };
  const arabic = {
    regular: fontFaces.ar.normal[isIOS ? 'ios' : 'android'],
    bold: fontFaces.ar.bold,
  };
  const fontStyle: Readonly<Record<'regular' | 'medium' | 'bold', TextStyle>> = Object.freeze({
    regular: { fontFamily: isRTL ? arabic.regular : english.regular },
    medium: isRTL ? { fontFamily: arabic.regular, fontWeight: '500' } : { fontFamily: english.medium },
    bold: { fontFamily: isRTL ? arabic.bold : english.bold },
  });

  // Text inputs and pickers mirror on no platform, so these name their side.
  const { width, height, fontScale } = Dimensions.get('window');
  const isTight = width / fontScale < 350;
  const textAlign = isRTL ? 'right' : 'left';
  const form = {
    placeholderColor: colors.coolGray,
    formErrorColor: colors.errorRed,
    formLabel: { marginBottom: 4 } as TextStyle,
    input: {
      fontSize: 14,
      height: 48,
      paddingVertical: 4,
      paddingHorizontal: 16,
      borderWidth: 1,
      borderColor: colors.lightGray,
      textAlign,
      borderRadius: 2,
      color: colors.black,
    } as TextStyle,
    inputDisabled: { color: colors.mediumGray, backgroundColor: colors.snow } as TextStyle,
    inputPassword: { paddingEnd: 36 } as TextStyle,
    // A dialling code stands left of its number in Arabic, too.
    inputPrefix: (isRTL ? { paddingEnd: 72, textAlign: 'left' } : { paddingStart: 72 }) as TextStyle,
    dropdownContainer: {
      backgroundColor: 'transparent',
      height: 48,
      borderWidth: 1,
      borderColor: colors.lightgray,
      borderRadius: 2,
      paddingStart: 8,
    } as ViewStyle,
    iosDropdown: {
      height: 48,
      borderWidth: 1,
      paddingHorizontal: isTight ? 8 : 16,
      borderColor: colors.lightgray,
      borderRadius: 2,
      textAlign,
      backgroundColor: 'transparent',
      margin: 0,
    } as TextStyle,
    androidDropdown: { height: 46, textAlign } as TextStyle,
    formError: {
      textAlign: 'center',
      width: '100%',
      color: colors.errorRed,
      fontSize: 16,
      fontWeight: '500',
      marginVertical: 5,
    } as TextStyle,
    fieldError: { borderColor: colors.errorRed } as ViewStyle,
    button: { backgroundColor: colors.primaryColor, borderRadius: 2 } as ViewStyle,
    buttonText: { fontSize: 16, lineHeight: 24 } as TextStyle,
    textInput: {
      fontSize: isRTL ? 14 : 16,
      textAlign,
      fontFamily: isRTL ? arabic.regular : english.regular,
    } as TextStyle,
  };

  const layout = {
    screenPadding: isIOS ? 20 : 16,
    screenPaddingFlex: isIOS ? 10 : 8,
    navToolbarPadding: isIOS ? 20 : 16,
    homeLayoutVerticalMargin: 16,
    navToolbarHeight: isIOS ? 44 : 62,
    itemDividerPadding: 12,
    itemPadding: 20,
    multiRowMargin: 5.5,
    kPaddingLeftiOS: isRTL ? -1 : 1,
    kPaddingLeftAndroid: isRTL ? 1 : 0,
  };

  const viewport = {
    width,
    height,
    /** A small phone, or large letters: what stands in one line elsewhere may not fit. */
    isTight,
    /** Few lines fit on the screen. */
    isLow: height / fontScale < 600,
    /** How far letters may grow in a bar or beside a heading, where they would crowd out the rest. */
    barLetterScale: Math.max(width / 300, 1),
    /** By how much a box of a given size grows with the letters in it. */
    boxScale: Math.min(Math.max(fontScale, 1), 1.5),
    dividerWidth: width - 40,
    dividerHeight: 1,
    dividerWidthNotificationCard: width - 60,
  };

  return {
    colors,
    font: { fontFamilies: { english, arabic }, fontStyle },
    form,
    layout,
    styleConstants: { spaceBetween: 'space-between' as const },
    viewport,
  };
}

export const theme = buildTheme();
