import { StyleSheet } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';

export const mobileLook = StyleSheet.create({
  column: { gap: 16 },
  heading: { gap: 4 },
  grey: { color: theme.colors.mediumGray },
  centered: { textAlign: 'center' },
});

export const buttonTitle = (title: string): string =>
  PlatformUtils.isAndroid() ? title.toUpperCase() : title;

/** In Arabic the plus would stand behind the digits. */
export const shownNumber = (number: string): string =>
  I18nService.isRTL ? StringUtils.getLTRUnicodeEmbededText(number) : number;
