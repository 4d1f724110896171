import { useState } from 'react';
import { useStore } from 'react-redux';
import { signOut } from '#/boot/signOut';
import { BackToolbar } from '#/components/page/BackToolbar';
import { FormPage } from '#/components/page/FormPage';
import type { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ChangePasswordForm } from './ChangePasswordForm';

export function ChangePasswordScreen({ navigation }: ScreenProps) {
  const store = useStore<Parameters<typeof UserSelector.getToken>[0]>();
  const [isLoading, setLoading] = useState(false);

  function signInAgain(): void {
    signOut(store, 'myAccount:resetPasswordSuccessMessage');
    navigation.navigate(RouteNames.myAccount);
    navigation.navigate(RouteNames.signIn);
  }

  return (
    <FormPage
      header={<BackToolbar title={I18nService.t('myAccount:accountChangeYourPassword')} />}
      isChanging={isLoading}
    >
      <ChangePasswordForm onLoading={setLoading} onSubmitSuccess={signInAgain} />
    </FormPage>
  );
}
