import type { ComponentType } from 'react';
import type { InjectedTheme } from './ThemeContext';
import { useTheme } from './useTheme';

/** Hands a component the current theme. New components call `useTheme` themselves. */
export function withTheme<Props extends { theme?: InjectedTheme }>(Component: ComponentType<Props>) {
  function Themed(props: Omit<Props, 'theme'>) {
    const theme = useTheme();
    return <Component {...(props as Props)} theme={theme} />;
  }
  Themed.displayName = `withTheme(${Component.displayName ?? Component.name})`;
  return Themed;
}
