/*
 * Says goodbye on behalf of a brand whose app has closed, and sends its shoppers to the group's
 * app. `farewell` picks the brand's pictures and texts from the configuration, `badge` picks the
 * store's picture, and the screen puts them together. The badge does not depend on the brand, so
 * the way to the store remains even when no farewell is found. Both helpers run on every render
 * and keep nothing between renders.
 */
import { Image, type ImageSourcePropType, type ImageStyle, ScrollView, StyleSheet } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Text } from '#/components/atoms/Text';
import { Title } from '#/components/atoms/Title';
import { Touchable } from '#/components/atoms/Touchable';
import { Page } from '#/components/page/Page';
import { SafeBottom } from '#/components/page/SafeBottom';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import type { PlainTextKey } from '#/i18n/Translate';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { AppStoreUtils } from './AppStoreUtils';

/**
 * Everything in which the brands' pages differ; what is the same for all, such as the closing wish
 * and the badge, stands in the screen itself.
 */
interface Farewell {
  readonly logo: ImageSourcePropType | undefined;
  /**
   * Each logo has its own proportions, so its box is set per brand and `contain` fits the picture
   * inside without cropping.
   */
  readonly logoSize: ImageStyle;
  readonly together: ImageSourcePropType | undefined;
  readonly togetherSize: ImageStyle;
  /** Texts with their test identifiers. */
  readonly heading: readonly [PlainTextKey, string];
  readonly paragraph: readonly [PlainTextKey, string];
  /**
   * Adds a button and the discount message above the joint picture. The badge leads to the same
   * place with or without them.
   */
  readonly hasInvitation: boolean;
}

/**
 * The brands are tried in order and the first match wins. Another brand needs its own branch here,
 * or its shoppers see the badge alone.
 */
function farewell(): Farewell | undefined {
  // Chooses by reading direction, so right-to-left gets the Arabic picture. The comma in `<T,>`
  // keeps TSX from reading the type parameter as a tag.
  const pick = <T,>(arabic: T, english: T) => (I18nService.isRTL ? arabic : english);
  if (ConfigHelper.isConceptBrasko())
    return {
      logo: pick(Images.braskoLogoAR, Images.braskoLogoEN),
      logoSize: { width: 200, height: 80 },
      together: pick(Images.braskoDastrelAR, Images.braskoDastrelEN),
      togetherSize: { width: 250, height: 120 },
      heading: ['onBoarding:newBeginning', 'newBeginningText'],
      paragraph: ['onBoarding:decommissioningTextBR', 'decommissioningTextBR'],
      hasInvitation: false,
    };
  if (ConfigHelper.isConceptOrvella())
    return {
      logo: pick(Images.orvellaLogoAR, Images.orvellaLogoEN),
      logoSize: { width: 200, height: 120 },
      together: pick(Images.orvellaDastrelAR, Images.orvellaDastrelEN),
      togetherSize: { width: 200, height: 80 },
      heading: ['onBoarding:helloTextOrvella', 'helloTextOrvella'],
      paragraph: ['onBoarding:dcommissioningTextOV', 'dcommissioningTextOV'],
      hasInvitation: true,
    };
  // The screen checks for this and leaves out the logo, the texts and the joint picture.
  return undefined;
}

/**
 * Platform first, then language: an Android phone set to Arabic gets `playstoreAR`, an iPhone in
 * English gets `appstoreEN`.
 */
function badge(): ImageSourcePropType {
  if (PlatformUtils.isIOS()) return I18nService.isRTL ? Images.appstoreAR : Images.appstoreEN;
  return I18nService.isRTL ? Images.playstoreAR : Images.playstoreEN;
}

/** The brand has given up its app: its shoppers find it in the group's own one. */
export function DecommissionScreen() {
  const { t } = I18nService;
  const { testProps } = AutomationUtils;
  const brand = farewell();
  // The badge is a picture, so its link carries a label for screen readers, the same text that the
  // invitation's button shows.
  return (
    <Page>
      <SafeBottom>
        <ScrollView contentContainerStyle={styles.content}>
          {brand && (
            <>
              <Image source={brand.logo} resizeMode="contain" style={brand.logoSize} />
              <Title type="small" textType="bold" style={styles.text} {...testProps(brand.heading[1])}>
                {t(brand.heading[0])}
              </Title>
              <Text type="regular" style={styles.text} {...testProps(brand.paragraph[1])}>
                {t(brand.paragraph[0])}
              </Text>
              <Text type="large" textType="medium" style={styles.text} {...testProps('happyShoppingText')}>
                {t('onBoarding:happyShopping')}
              </Text>
              {brand.hasInvitation && (
                <>
                  <Button
                    title={t('onBoarding:joinDS')}
                    containerStyle={styles.invitation}
                    onPress={AppStoreUtils.openDastrelApp}
                    testIdButton="joinDS"
                  />
                  <Text type="regular" style={styles.text}>
                    {ConfigHelper.getDecommissionDiscountMessage}
                  </Text>
                </>
              )}
              <Image source={brand.together} resizeMode="contain" style={brand.togetherSize} />
            </>
          )}
          <Touchable
            accessibilityRole="link"
            accessibilityLabel={t('onBoarding:joinDS')}
            onPress={AppStoreUtils.openDastrelApp}
          >
            <Image source={badge()} resizeMode="contain" style={styles.badge} />
          </Touchable>
        </ScrollView>
      </SafeBottom>
    </Page>
  );
}

/**
 * `flexGrow` lets the content fill the page, so that a short farewell is centred while a long one
 * can still scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  text: { textAlign: 'center' },
  invitation: { width: 220, height: 40 },
  badge: { width: 150, height: 80 },
});
