import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { I18nService } from '#/i18n/I18nService';
import { RouteNames } from '#/navigation/RouteNames';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { openFirstRunStep } from '../openFirstRunStep';
import { FirstRunPage } from './FirstRunPage';
import { NewFeatureTile } from './NewFeatureTile';
import { SlideCarousel } from './SlideCarousel';

const readFeatures = () => [
  {
    image: Images.newFeature[I18nService.isRTL ? 'navTabAr' : 'navTabEn'],
    title: I18nService.t('onBoarding:featureTitle1'),
    subTitle: I18nService.t('onBoarding:featureDescribe1'),
  },
];

async function enterShop(): Promise<void> {
  await openFirstRunStep({ route: RouteNames.app });
  await LocalStorage.set(LocalStorageKeys.IS_FEATURE_ONBOARDING_DONE, true);
}

/** What is new since the last version. */
export function FeatureOnBoardingScreen() {
  const [features] = useState(readFeatures);
  return (
    <FirstRunPage
      buttons={
        <Button
          title={I18nService.t('common:continue')}
          textType="bold"
          onPress={enterShop}
          testIdButton="btnContinue"
          testIdTitle="ttlContinue"
        />
      }
    >
      <SlideCarousel
        testId="carouselNewFeatureOnBoarding"
        data={features}
        renderItem={({ item, index }) => <NewFeatureTile index={index} {...item} style={styles.slide} />}
      />
    </FirstRunPage>
  );
}

const { viewport, layout } = theme;

const styles = StyleSheet.create({
  slide: { width: viewport.width, paddingHorizontal: layout.screenPadding, justifyContent: 'center' },
});
