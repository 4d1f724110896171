import { useContext } from 'react';
import { type InjectedTheme, ThemeContext } from './ThemeContext';

export const useTheme = (): InjectedTheme => useContext(ThemeContext).theme;
