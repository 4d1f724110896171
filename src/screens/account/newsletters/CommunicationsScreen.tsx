import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { AccountButton } from '#/components/account/AccountButton';
import { Text } from '#/components/atoms/Text';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ask } from '#/features/ask';
import { useModel } from '#/features/modelSelector';
import { SubscriptionActions } from '#/features/subscription/SubscriptionActions';
import { SubscriptionSelector } from '#/features/subscription/SubscriptionSelector';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { AccountCard } from '../AccountCard';
import { AccountPage } from '../AccountPage';
import { BrandChoice } from './BrandChoice';

const { testProps } = AutomationUtils;

/** Which brands may send newsletters. Ticks count once they are sent. */
export function CommunicationsScreen() {
  const { t } = useTranslation('myAccount');
  const dispatch = useDispatch();
  const brands = useModel(SubscriptionSelector.getSubscription)?.conceptSubscriptions;
  const isLoading = useSelector(SubscriptionSelector.getSubscriptionLoading);
  const error = useSelector(SubscriptionSelector.getSubscriptionError);

  const load = useCallback(() => void dispatch(SubscriptionActions.fetchSubscriptions()), [dispatch]);
  useEffect(load, [load]);

  const update = useSingleRun(async () => {
    const communications = brands?.map((brand) => brand.subscriptionPayload) ?? [];
    const outcome = await ask(dispatch, (onCallback) =>
      SubscriptionActions.updateSubscriptions({ communications, onCallback }),
    );
    if (outcome?.status) AlertHelper.success({ message: outcome.message || t('subscriptionsUpdated') });
    else if (outcome) AlertHelper.error({ message: outcome.message || t('subscriptionsUpdateFailed') });
  });

  return (
    <AccountPage
      title={t('screenTitle:communications')}
      isLoading={isLoading}
      isChanging={update.isBusy}
      error={error}
      onRetry={load}
    >
      {brands && (
        <AccountCard>
          <Text type="regular" textType="bold" {...testProps('txtNewsletterPreferencesTitle')}>
            {t('newsletterPreferences')}
          </Text>
          <Text
            type="small"
            isMuted
            style={styles.subtitle}
            {...testProps('txtNewsletterPreferencesSubTitle')}
          >
            {t('selectBrandsYouWantToHearFrom')}
          </Text>
          {brands.map((brand) => (
            <BrandChoice
              key={brand.conceptCode}
              brand={brand}
              onPress={() => dispatch(SubscriptionActions.toggleConceptSubscription(brand))}
            />
          ))}
          <AccountButton
            title={t('updateSubscription')}
            touchableStyle={styles.update}
            onPress={update.run}
            testIdButton="btnUpdateSubscriptions"
            testIdTitle="txtUpdateSubscriptions"
          />
        </AccountCard>
      )}
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginBottom: 8 },
  update: { marginTop: 8 },
});
