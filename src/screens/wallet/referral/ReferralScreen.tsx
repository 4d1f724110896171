import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AccountButton } from '#/components/account/AccountButton';
import { Text } from '#/components/atoms/Text';
import { AttributedLabel } from '#/components/molecules/AttributedLabel';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { TitledPage } from '#/components/page/TitledPage';
import { ReferralDescription } from '#/components/referral/ReferralDescription';
import { useModel } from '#/features/modelSelector';
import { ReferralActions } from '#/features/referral/ReferralActions';
import { ReferralSelector } from '#/features/referral/ReferralSelector';
import { ReferralUtils } from '#/features/referral/ReferralUtils';
import { UserSelector } from '#/features/user/UserSelector';
import { useTranslation } from '#/i18n/useTranslation';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { openHelpCentre } from '../openHelpCentre';
import { RuledHeading } from '../RuledHeading';
import { historyOf } from './historyOf';
import { ReferralHistory } from './ReferralHistory';

export function ReferralScreen() {
  const { t } = useTranslation('myAccount');
  const dispatch = useDispatch();
  const [showsAll, setShowsAll] = useState(false);
  const offer = useModel(ReferralSelector.getReferralDiscount);
  const record = useSelector(UserSelector.getUserReferrals);
  const isOfferLoading = useSelector(ReferralSelector.getReferralDiscountLoading);
  const isRecordLoading = useSelector(UserSelector.getUserReferralLoading);
  const offerError = useSelector(ReferralSelector.getReferralDiscountError);
  const recordError = useSelector(UserSelector.getUserReferralError);
  useEffect(() => {
    dispatch(ReferralActions.fetchReferralDiscount());
  }, [dispatch]);

  const isOn = !!offer?.referralEnabled && !isOfferLoading;
  const history = record && historyOf(record, showsAll);
  const share = () => ReferralUtils.invite(String(record?.referralLink), offer);
  const content = (
    <ScrollView contentContainerStyle={styles.content}>
      <Text type="regular" style={styles.message} {...AutomationUtils.testProps('txtReferralMessage')}>
        {isOn
          ? t('myReferralsMessage')
          : t('referralFlagOff', { concept: ConceptUtils.getLocalizedConceptName() })}
      </Text>
      {history && <ReferralHistory history={history} onShowMore={() => setShowsAll(true)} />}
      {record && isOn && <HowItWorks onShare={record.referralLink ? share : undefined} />}
    </ScrollView>
  );
  return (
    <TitledPage title={t('screenTitle:myReferrals')} isLoading={isOfferLoading || isRecordLoading}>
      <ContentStateView
        error={recordError || offerError}
        onErrorPress={() => dispatch(ReferralActions.fetchReferralDiscount())}
        renderComponent={content}
      />
    </TitledPage>
  );
}

function HowItWorks({ onShare }: { onShare?: () => void }) {
  const { t } = useTranslation('myAccount');
  const navigation = useAppNavigation();
  const step = (number: string, topText: string, bottomText: string) => (
    <ReferralDescription
      circularLabelText={number}
      circularLabelSize={28}
      topText={topText}
      bottomText={bottomText}
    />
  );
  return (
    <>
      <RuledHeading title={t('howItWorks')} testId="txtHowItWorksTitle" />
      {step('1', t('referFriend'), t('shareYourReferralCodeSubText'))}
      {onShare && (
        <AccountButton
          title={t('shareNow')}
          icon={PlatformUtils.isAndroid() ? 'refer' : 'share'}
          iconSize={20}
          iconColor={theme.colors.white}
          containerStyle={styles.share}
          onPress={onShare}
          testIdButton="btnReferralShare"
          testIdIcon="icoShareIcon"
          testIdTitle="txtShareNowTitle"
        />
      )}
      {step('2', t('yourFriendEarnsDiscounts'), t('yourFriendEarnsDiscountsSubText'))}
      {step('3', t('youGetShoppingCredit'), t('youGetShoppingCreditSubText'))}
      <AttributedLabel
        attributedString={t('walletInfoText')}
        activeString={t('helpCentreLink')}
        onPressActiveString={() => openHelpCentre(navigation)}
        containerStyle={styles.help}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: theme.layout.screenPadding, paddingVertical: 24 },
  message: { textAlign: 'center' },
  share: { justifyContent: 'center', gap: 8 },
  help: { flexBasis: 'auto', flexGrow: 0 },
});
