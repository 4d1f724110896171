import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { LoyaltyActions } from '#/features/loyalty/LoyaltyActions';
import type { LoyaltyAnswer } from '#/features/loyalty/LoyaltyAnswer';
import { LoyaltySelector } from '#/features/loyalty/LoyaltySelector';
import { useModel } from '#/features/modelSelector';
import { useLocale } from '#/i18n/useLocale';
import { LoyaltyMemberLinkingStatus } from '#/models/LoyaltyMemberLinkingStatus';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { TorvaneRewardsCard } from '../cards/TorvaneRewardsCard';
import { VeloraCard } from '../cards/VeloraCard';
import { useLoyaltyStore } from '../flow/useLoyaltyStore';
import { LoyaltyPage } from '../LoyaltyPage';
import { linkingStates } from '../linkingStates';
import { ContactLine } from './ContactLine';
import { LoyaltyConfirmationView } from './LoyaltyConfirmationView';
import { LoyaltyErrorView } from './LoyaltyErrorView';
import { LoyaltyNoAccountView } from './LoyaltyNoAccountView';
import { refreshRecord } from './refreshRecord';

/** The programme's landing where the hub is switched off, as in India. */
export function LoyaltyScreen({ navigation }: ScreenProps) {
  const { dispatch, record, shouldRefresh } = useLoyaltyStore();
  const locale = useLocale();
  const loyalty = useModel(LoyaltySelector.loyalty);
  const error = useSelector(LoyaltySelector.loyaltyError);
  const [hasFetched, setFetched] = useState(false);
  const [isLinking, setLinking] = useState(false);
  const isLoading = useSelector(LoyaltySelector.loyaltyLoading) || !hasFetched;

  function onLinkAccountSuccess(answer: LoyaltyAnswer): void {
    dispatch(LoyaltyActions.saveLoyaltyToLink(answer));
    if (answer.cardNumber) dispatch(AnalyticsActions.trackLoyaltyID({ value: String(answer.cardNumber) }));
    navigation.navigate(RouteNames.loyaltyOtp);
  }

  const open = useEffectEvent(async () => {
    const outcome = await refreshRecord(dispatch);
    setFetched(true);
    const fetched = outcome?.status && navigation.isFocused() ? record() : undefined;
    if (fetched?.memberLinkingStatus === LoyaltyMemberLinkingStatus.VerificationPending)
      onLinkAccountSuccess(ObjectMapper.serialize(fetched));
  });
  useEffect(() => void open(), []);
  useOnFocus(() => {
    if (hasFetched && shouldRefresh()) dispatch(LoyaltyActions.getLoyalty());
  });

  function content() {
    const view = linkingStates.of(loyalty).older;
    if (error || !loyalty || view === 'error')
      return !isLoading && <LoyaltyErrorView loyalty={error ? undefined : loyalty} locale={locale} />;
    if (view === 'confirmation') return <LoyaltyConfirmationView loyalty={loyalty} locale={locale} />;
    if (view === 'card')
      return (
        <>
          {locale.isRegionGCC ? <VeloraCard loyalty={loyalty} /> : <TorvaneRewardsCard loyalty={loyalty} />}
          <ContactLine testId="txtHelp" />
        </>
      );
    return (
      <LoyaltyNoAccountView
        locale={locale}
        onCreateAccountPress={() => navigation.navigate(RouteNames.loyaltyCreateAccount)}
        onLinkAccountSuccess={onLinkAccountSuccess}
        onLinkAccountError={() => dispatch(LoyaltyActions.getLoyalty())}
        onLoading={setLinking}
      />
    );
  }

  return (
    <LoyaltyPage onBack={navigation.goBack} isLoading={isLoading} isChanging={isLinking}>
      {content()}
    </LoyaltyPage>
  );
}
