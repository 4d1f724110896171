import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AccountButton } from '#/components/account/AccountButton';
import { Divider } from '#/components/atoms/Divider';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { GALabel } from '#/events/GALabel';
import { Pages } from '#/features/recommendations/Pages';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { useTranslation } from '#/i18n/useTranslation';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Copy } from '../Copy';
import { loyaltyLook } from '../loyaltyLook';
import { Picture } from '../Picture';
import { BenefitDetailRow } from './BenefitDetailRow';
import { CamelButton } from './CamelButton';
import { PopUpPage } from './PopUpPage';
import { PopUpPanel } from './PopUpPanel';
import { usePopUp } from './usePopUp';

const benefits = [
  ['earnVeloraText', 'veloraEarn', 35, 35],
  ['experienceVeloraText', 'veloraExperience', 26, 44],
  ['offerVeloraText', 'veloraExclusive', 35, 36],
  ['rewardsVeloraText', 'veloraRewards', 31, 37],
] as const;

export function VeloraPopupBecomeMemberScreen() {
  const { t } = useTranslation('myAccount');
  const dispatch = useDispatch();
  const popUp = usePopUp('Create');
  const { visible } = useSelector(RecommendationSelector.getVeloraPopupCreateExperienceValue);
  const [hasFetchedPopupExp, setFetched] = useState(false);
  useEffect(() => {
    const onCallback = () => setFetched(true);
    dispatch(
      RecommendationActions.fetchVeloraPopupPageExperience({ pageType: Pages.VeloraPopup, onCallback }),
    );
  }, [dispatch]);

  function remindMeLater(): void {
    popUp.close();
    popUp.clicked(GALabel.remindLater);
  }

  const offer = (
    <PopUpPanel popUp={popUp} agreement={t('createVeloraTnC')}>
      <View style={loyaltyLook.centered}>
        <Picture source={Images.veloraNewLogo} width={60} height={60} />
      </View>
      <Copy look="title" isCentered style={styles.title} testId="lblBecomeMemberTitle">
        {t(visible ? 'earnRewardPointsEveryTime' : 'becomeVeloraMember')}
      </Copy>
      <Divider containerStyles={styles.divider} />
      <Copy isCentered testId="lblBecomeMemberDetail">
        {t('becomeVeloraDetail')}
      </Copy>
      <View style={styles.benefits}>
        {benefits.map(([text, picture, width, height]) => (
          <BenefitDetailRow
            key={text}
            detailText={t(text)}
            iconSource={Images[picture]}
            iconWidth={width}
            iconHeight={height}
          />
        ))}
      </View>
      <CamelButton
        title={t(visible ? 'enrollInVeloraForFree' : 'veloraCreateAccountTitle')}
        onPress={popUp.accept.run}
        testIdButton="btnCreateYourVeloraAccount"
        testIdTitle="txtCreateYourVeloraAccount"
      />
      <AccountButton
        type="link"
        title={t('remindMeLater')}
        onPress={remindMeLater}
        testIdButton="btnSignUp"
        testIdTitle="txtSignUp"
      />
    </PopUpPanel>
  );
  return (
    <PopUpPage popUp={popUp} isRuled>
      <ContentStateView loading={!hasFetchedPopupExp} renderComponent={offer} />
    </PopUpPage>
  );
}

const styles = StyleSheet.create({
  title: { color: theme.colors.camel },
  divider: { width: theme.viewport.width * 0.8, alignSelf: 'center' },
  benefits: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, marginVertical: 12 },
});
