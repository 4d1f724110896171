import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useModel } from '#/features/modelSelector';
import { UserActions } from '#/features/user/UserActions';
import { UserSelector } from '#/features/user/UserSelector';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { AccountPage } from '../AccountPage';
import { AccountSettingsCardView } from './AccountSettingsCardView';

/** Who is signed in, and the ways to the profile and the password. */
export function AccountSettingScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation('myAccount');
  const dispatch = useDispatch();
  const profile = useModel(UserSelector.getUserProfile);
  const isLoading = useSelector(UserSelector.getUserProfileLoading);
  const error = useSelector(UserSelector.getUserProfileError);

  const load = useCallback(() => void dispatch(UserActions.fetchUserProfile()), [dispatch]);
  useEffect(load, [load]);

  return (
    <AccountPage title={t('accountSettings')} isLoading={isLoading} error={error} onRetry={load}>
      {profile && (
        <>
          <AccountSettingsCardView
            title={t('accountPersonalInformation')}
            subTextArray={[profile.name, profile.displayUid]}
            btnText={t('accountEditYourInformation')}
            onButtonPress={() => navigation.navigate(RouteNames.editProfileInfo)}
          />
          <AccountSettingsCardView
            title={t('accountPassword')}
            btnText={t('accountChangeYourPassword')}
            onButtonPress={() => navigation.navigate(RouteNames.changePassword)}
          />
        </>
      )}
    </AccountPage>
  );
}
