import type { ReactNode } from 'react';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { Page } from '#/components/page/Page';
import { SafeBottom } from '#/components/page/SafeBottom';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { firstLevelTexts } from './firstLevelTexts';

/** The frame of the place picker and of its search. */
export function PickerPage({ isShipping, children }: { isShipping: boolean; children: ReactNode }) {
  const navigation = useAppNavigation();
  return (
    <Page
      header={
        <NavToolbar
          title={I18nService.t(isShipping ? firstLevelTexts().title : 'common:selectCountryState')}
          titleType="regular"
          displayBackArrow={PlatformUtils.isAndroid()}
          leftButtonText={I18nService.t('common:close')}
          onBackPress={navigation.goBack}
        />
      }
    >
      <SafeBottom>{children}</SafeBottom>
    </Page>
  );
}
