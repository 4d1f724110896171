import { useTranslation as useBinding } from 'react-i18next';
import { I18nService } from './I18nService';
import type { Namespace, Translate } from './Translate';

/** The texts for a component: `const { t } = useTranslation('myAccount')`, then `t('signIn')` or `t('common:ok')`. */
export function useTranslation<N extends Namespace = 'common'>(namespace?: N): { t: Translate<N> } {
  const { t } = useBinding(namespace, { i18n: I18nService.instance });
  return { t: t as unknown as Translate<N> };
}
