import type { ComponentType } from 'react';
import type { Locale } from './Locale';
import { useLocale } from './useLocale';

/** Hands the `Locale` to a component as the property `locale`; draws nothing before it is known. */
export function withLocale<P extends { locale: Locale }>(
  Component: ComponentType<P>,
): ComponentType<Omit<P, 'locale'> & { locale?: Locale }> {
  return function WithLocale(props) {
    const locale = useLocale();
    return locale ? <Component {...({ locale, ...props } as unknown as P)} /> : null;
  };
}
