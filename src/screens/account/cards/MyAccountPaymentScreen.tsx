import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { AccountButton } from '#/components/account/AccountButton';
import { useModel } from '#/features/modelSelector';
import { UserActions } from '#/features/user/UserActions';
import { UserSelector } from '#/features/user/UserSelector';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { AccountPage } from '../AccountPage';
import { accountEvents } from '../accountEvents';
import { useSavedList } from '../useSavedList';
import { MyAccountPaymentCard } from './MyAccountPaymentCard';

/** The customer's saved cards. */
export function MyAccountPaymentScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation('myAccount');
  const dispatch = useDispatch();
  const cards = useModel(UserSelector.getUserPayments);
  const error = useSelector(UserSelector.getUserPaymentsErrorMessage);
  const isLoading = useSelector(UserSelector.getUserPaymentsLoading);
  const isSettingDefault = useSelector(UserSelector.getSetDefaultPaymentCardLoading);
  const isDeleting = useSelector(UserSelector.getDeletePaymentCardLoading);
  const list = useSavedList({
    fetch: UserActions.fetchUserPayment,
    remove: UserActions.deletePaymentCard,
    opened: accountEvents.cardsOpened,
    addRoute: RouteNames.paymentOptions,
  });

  function addCard(): void {
    dispatch(accountEvents.addCardPressed());
    navigation.navigate(RouteNames.paymentOptions);
  }
  const askToDelete = (id: string) =>
    AlertHelper.showAlert(
      t('deleteCardConfirmation'),
      '',
      { text: t('deleteCard'), onPress: () => list.remove(id) },
      { text: t('nevermind') },
    );

  return (
    <AccountPage
      title={t('screenTitle:payment')}
      isLoading={isLoading}
      isChanging={isSettingDefault || isDeleting}
      error={error}
      onRetry={list.load}
    >
      <AccountButton type="ghost" title={t('addNewCard')} onPress={addCard} testIdButton="btnAddNewCard" />
      {cards.map((card) => (
        <MyAccountPaymentCard
          key={card.id}
          payment={card}
          onSetAsDefaultPress={(id) => dispatch(UserActions.updatePaymentCardStatus(id))}
          onDeletePress={() => askToDelete(card.id)}
        />
      ))}
    </AccountPage>
  );
}
