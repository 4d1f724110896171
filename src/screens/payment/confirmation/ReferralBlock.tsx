import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Text } from '#/components/atoms/Text';
import { AttributedLabel } from '#/components/molecules/AttributedLabel';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { ReferralDescription } from '#/components/referral/ReferralDescription';
import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import { useModel } from '#/features/modelSelector';
import { ReferralActions } from '#/features/referral/ReferralActions';
import { ReferralSelector } from '#/features/referral/ReferralSelector';
import { ReferralUtils } from '#/features/referral/ReferralUtils';
import { UserSelector } from '#/features/user/UserSelector';
import { useTranslation } from '#/i18n/useTranslation';
import { openWebPage } from '#/links/openWebPage';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { confirmationLook as look } from './confirmationLook';

/** Asks a customer to invite a friend, and tells a guest that there is such a thing. */
export function ReferralBlock({ isGuestUser }: { isGuestUser: boolean }) {
  const { t } = useTranslation('checkOut');
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const referral = useSelector(UserSelector.getUserReferrals);
  const discount = useModel(ReferralSelector.getReferralDiscount);
  const referralError = useSelector(UserSelector.getUserReferralError);
  const discountError = useSelector(ReferralSelector.getReferralDiscountError);

  const error = referralError || discountError;
  if (error)
    return (
      <View style={look.section}>
        <ErrorRetryView text={error} onPress={() => dispatch(ReferralActions.fetchReferralDiscount())} />
      </View>
    );
  if (!referral) return null;

  const page = ConfigHelper.getThankYouPageReferralLink();
  const learnMore = () => openWebPage(navigation, new NavigationNode(false, 'STATIC', page, t('learnMore')));
  const forGuests = (
    <>
      <Text isMuted>{t('referralGuestMessage')}</Text>
      {!!page && (
        <AttributedLabel
          attributedString={t('moreAboutReferrals')}
          activeString={t('learnMore')}
          onPressActiveString={learnMore}
          containerStyle={styles.line}
          testId="LearnMore"
        />
      )}
    </>
  );
  return (
    <View style={look.section}>
      <ReferralDescription
        type="icon"
        iconName="referrals"
        iconSize={32}
        iconColor={theme.colors.black}
        topText={t('referAndEarn')}
        bottomText={t('referralMessage')}
        customBottomNode={isGuestUser ? forGuests : undefined}
        showButton={!isGuestUser && !!referral.referralLink}
        onShareClicked={() => ReferralUtils.invite(String(referral.referralLink), discount)}
      />
      {PlatformUtils.isAndroid() && (
        <AttributedLabel
          attributedString={t('myAccount:goToReferralsPage')}
          activeString={t('myAccount:myReferrals')}
          onPressActiveString={() => navigation.navigate(RouteNames.referral)}
          containerStyle={styles.line}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexBasis: 'auto' } });
