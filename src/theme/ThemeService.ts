import { StyleSheet, type TextStyle } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { type ColorRecord, type ColorTable, getFallBackColor } from './colors/getFallBackColor';
import { getFallBackTheme } from './layouts/getFallBackTheme';
import type { LayoutEntry, LayoutTable } from './layouts/LayoutTable';
import { getFallBackStyle } from './styles/getFallBackStyle';
import type { ComponentStyles, StyleTable } from './styles/StyleTable';
import { type PerPlatform, ThemeUtils } from './ThemeUtils';
import { type FontLanguage, themeConstants } from './themeConstants';

export interface LayoutRequest<Name extends string> {
  readonly themeName?: string;
  readonly name?: Name;
}

const DEFAULT_THEME = 'legacy';

/** The own member of that name: names come from content too, and "constructor" is no layout. */
const member = <T>(record: object | undefined, name: string): T | undefined =>
  record && Object.hasOwn(record, name) ? (record as Record<string, T>)[name] : undefined;

/** The request's theme name has to be there, yet the configured theme is the one that answers. */
function getComponentLayout<Name extends string>(
  request: LayoutRequest<Name>,
): LayoutEntry<Name> | undefined {
  if (!request.themeName || !request.name) return undefined;
  return member(ThemeService.themes.component, request.name);
}

function componentStyle<Name extends keyof ComponentStyles>(name: Name): ComponentStyles[Name] | undefined {
  return ThemeService.styles.components[name];
}

/** The colours of a class "<group>:<key>". */
function componentColor(className: string): ColorRecord | undefined {
  if (!className?.includes(':')) {
    if (ConfigHelper.isDebugMode) throw new Error('Wrong Format Color className');
    return undefined;
  }
  const [group, key] = className.split(':');
  const colors = member<object>(ThemeService.colors.components, group);
  return member(colors, key);
}

function mergeComponentColorStyle(
  styleName: string,
  colorGroup: string,
): Record<string, unknown> | null | undefined {
  if (!styleName || !colorGroup) return undefined;
  const style = member<unknown>(ThemeService.styles.components, styleName);
  if (typeof style !== 'object') return null;
  return { ...style, ...member<object>(ThemeService.colors.components, colorGroup) };
}

function getFontFamily(weight: string, language: FontLanguage): string {
  const face = member<string | PerPlatform>(ThemeService.styles.typography.fontFamily[language], weight);
  if (face) return ThemeUtils.getValueFromData(face);
  const defaults = themeConstants.defaultFontFamily[language];
  return member<string>(defaults, weight) ?? defaults.normal;
}

/** Nearly every text asks for one of these few, so each is made once. */
const fontStyles = new Map<string, TextStyle>();

function fontStyle(weight: string): TextStyle {
  const isRTL = I18nService.isRTL;
  const fontFamily = getFontFamily(weight, isRTL ? 'ar' : 'en');
  // Arabic has no medium face.
  const isHeavier = isRTL && weight === 'medium';
  const name = `${fontFamily} ${isHeavier}`;
  let style = fontStyles.get(name);
  if (!style) {
    style = StyleSheet.create({ face: isHeavier ? { fontFamily, fontWeight: '500' } : { fontFamily } }).face;
    fontStyles.set(name, style);
  }
  return style;
}

const allStyle = { fontStyle, componentStyle };
const allColor = { componentColor };
const allStyleColor = { componentColor: mergeComponentColorStyle };

/** The look of the brand whose theme the configuration names at the time of the call. */
export const ThemeService = {
  DEFAULT_THEME,
  getTheme: (): LayoutTable => ThemeService.themes,
  getThemeId: (): string => ThemeService.getCurrentThemeName,
  getStyles: (): StyleTable => ThemeService.styles,
  getColors: (): ColorTable => ThemeService.colors,
  getComponentLayout,
  fontStyle,
  getFontFamily,
  getAllStyleByName: () => allStyle,
  getAllColorsByName: () => allColor,
  getAllStylesColorsByName: () => allStyleColor,
  componentStyle,
  componentColor,
  mergeComponentColorStyle,
  get themes(): LayoutTable {
    return getFallBackTheme(ConfigHelper.themeName);
  },
  get styles(): StyleTable {
    return getFallBackStyle(ConfigHelper.themeName);
  },
  get colors(): ColorTable {
    return getFallBackColor(ConfigHelper.themeName);
  },
  getAllStyle: allStyle,
  getAllColor: allColor,
  getAllStyleColor: allStyleColor,
  get getCurrentThemeName(): string {
    return ConfigHelper.themeName || DEFAULT_THEME;
  },
};
