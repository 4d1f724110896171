import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { I18nService } from '#/i18n/I18nService';

/** The phone's spinner, with a name for screen readers. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessible accessibilityLabel={I18nService.t('common:loading')} {...props} />
);
