import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { createThemeContextValue, ThemeContext } from './ThemeContext';
import { ThemeService } from './ThemeService';

export function ThemeContextProvider({ children }: { children?: ReactNode }) {
  const [themeName, setThemeName] = useState(ThemeService.DEFAULT_THEME);
  useEffect(() => setThemeName(ThemeService.getThemeId()), []);
  const value = useMemo(() => createThemeContextValue(themeName, setThemeName), [themeName]);
  return <ThemeContext.Provider value={value}>{themeName ? children : null}</ThemeContext.Provider>;
}
