import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { BackToolbar } from '#/components/page/BackToolbar';
import { FormPage } from '#/components/page/FormPage';
import { UserActions } from '#/features/user/UserActions';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ChangePasswordForm } from './ChangePasswordForm';

export function ChangePasswordScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const [isLoading, setLoading] = useState(false);

  function signInAgain(): void {
    dispatch(UserActions.logoutUser({}));
    // By name: the shopper may have gone back while the answer was on its way.
    navigation.navigate(RouteNames.myAccount);
    navigation.navigate(RouteNames.signIn);
  }

  return (
    <FormPage
      header={<BackToolbar title={I18nService.t('myAccount:accountChangeYourPassword')} />}
      isLoading={isLoading}
    >
      <ChangePasswordForm onLoading={setLoading} onSubmitSuccess={signInAgain} />
    </FormPage>
  );
}
