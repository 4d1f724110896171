import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '#/components/atoms/Button';
import { Text } from '#/components/atoms/Text';
import { Title } from '#/components/atoms/Title';
import { USPTile } from '#/components/molecules/USPTile';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { firstRun } from '../firstRun';
import { openFirstRunStep } from '../openFirstRunStep';
import { readFirstRunFacts } from '../readFirstRunFacts';
import { FirstRunPage } from './FirstRunPage';
import { SlideCarousel } from './SlideCarousel';

const collection = 3;
const pages = [
  [1, 2, collection],
  [4, 5, 6],
] as const;

const readSellingPoints = () =>
  pages.map((page) =>
    page
      .filter((number) => number !== collection || ConfigHelper.hasCollection())
      .map((number) => ({
        title: I18nService.t(`onBoarding:usbTitle${number}`),
        description: I18nService.t(`onBoarding:usbDescribe${number}`),
        image: Images[`uspIcon${number}`],
      })),
  );

async function startShopping(): Promise<void> {
  await openFirstRunStep(firstRun.afterWalkthrough(await readFirstRunFacts()), 'navigate');
  await LocalStorage.set(LocalStorageKeys.USPWalkThroughScreen, true);
}

/** Why to shop here, told by storefronts that do not ask for a department. */
export function USPWalkThroughScreen() {
  const dispatch = useDispatch();
  const [sellingPoints] = useState(readSellingPoints);

  useEffect(() => {
    dispatch(AnalyticsActions.trackScreenName({ ga: 'Onboard > USP', cs: 'Onboard > USP' }));
  }, [dispatch]);

  return (
    <FirstRunPage
      logoStyle={styles.logo}
      buttons={
        <Button
          title={I18nService.t('common:start_shopping')}
          textType="bold"
          onPress={startShopping}
          testIdButton="btnStartShopping"
          testIdTitle="txtStartShopping"
        />
      }
    >
      <Title textType="bold" style={styles.text} {...AutomationUtils.testProps('txtTitle')}>
        {I18nService.t('onBoarding:tutorial_top_title')}
      </Title>
      <Text type="regular" style={[styles.text, styles.detail]} {...AutomationUtils.testProps('txtMessage')}>
        {I18nService.t('onBoarding:tutorial_top_desc')}
      </Text>
      <SlideCarousel
        testId="carouselUsp"
        data={sellingPoints}
        renderItem={({ item: page }) => (
          <View style={styles.slide}>
            {page.map((point, index) => (
              <USPTile
                key={point.title}
                index={index}
                {...point}
                titleType="regular"
                textType="medium"
                imageStyle={styles.icon}
                textContainerStyle={styles.tileTexts}
              />
            ))}
          </View>
        )}
      />
    </FirstRunPage>
  );
}

const { width } = theme.viewport;

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', width: 124, height: 32, marginVertical: PlatformUtils.isAndroid() ? 12 : 20 },
  text: { textAlign: 'center', marginHorizontal: theme.layout.screenPadding },
  detail: { color: theme.colors.mediumGray, marginTop: 8 },
  slide: { width, gap: 16, paddingTop: 40 },
  icon: { width: width * 0.1, height: width * 0.1 },
  tileTexts: { paddingVertical: 0 },
});
