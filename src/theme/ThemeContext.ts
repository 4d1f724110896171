import { createContext } from 'react';
import type { LayoutEntry } from './layouts/LayoutTable';
import { type LayoutRequest, ThemeService } from './ThemeService';

/** What a themed component gets: look-ups that follow the configured theme, made once per theme name. */
const createTheme = (themeName: string, setThemeName: (name: string) => void) => ({
  get themes() {
    return ThemeService.themes;
  },
  get theme() {
    return ThemeService.themes;
  },
  setTheme: (name?: string) => setThemeName(name || ThemeService.DEFAULT_THEME),
  themeName,
  layout: {
    getComponentLayout: <Name extends string>(request: LayoutRequest<Name>): LayoutEntry<Name> | undefined =>
      ThemeService.getComponentLayout({ themeName, ...request }),
  },
  style: {
    getAllStyle: ThemeService.getAllStyle,
    get style() {
      return ThemeService.styles;
    },
    get styles() {
      return ThemeService.styles;
    },
  },
  color: {
    getAllColor: ThemeService.getAllColor,
    get color() {
      return ThemeService.colors;
    },
  },
  mergeColorStyle: { getAllStyleColor: ThemeService.getAllStyleColor },
});

export type InjectedTheme = ReturnType<typeof createTheme>;

interface ThemeContextValue {
  readonly themeName: string;
  readonly setThemeName: (name: string) => void;
  readonly theme: InjectedTheme;
}

export const createThemeContextValue = (
  themeName: string,
  setThemeName: (name: string) => void,
): ThemeContextValue => ({ themeName, setThemeName, theme: createTheme(themeName, setThemeName) });

/** Outside the provider components still draw, in the look of the configured theme. */
export const ThemeContext = createContext(createThemeContextValue(ThemeService.DEFAULT_THEME, () => {}));
