/*
 * Draws the choice of country and language: two animated logos, a message in both languages, a
 * scrolling list of countries and a button to go on. It keeps no selection of its own. A tap in a
 * row goes up through onCountryPress, and the new selectedValue that comes back moves the mark.
 * Only onSubmitPress acts on the choice.
 */
import { Animated, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Text } from '#/components/atoms/Text';
import type { LocaleRecord } from '#/config/language';
import { I18nService } from '#/i18n/I18nService';
import type { PlainTextKey } from '#/i18n/Translate';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { CountryRow } from './CountryRow';
import { faceOf } from './faceOf';
import { useLogoIntro } from './useLogoIntro';

export interface CountryOption {
  readonly logo: ImageSourcePropType | undefined;
  readonly country: string;
  /**
   * Text for the first of the row's two cells, in whichever language comes first. In a
   * right-to-left app that is Arabic, despite the name.
   */
  readonly en: string;
  readonly ar: string;
}

interface Props {
  /**
   * Decides which cell is marked, and also the language of the button, which changes with the tap
   * while the rest of the screen keeps the app's language.
   */
  selectedValue: LocaleRecord;
  message: { readonly en: string; readonly ar: string };
  countries: readonly CountryOption[];
  /**
   * As with the countries, en heads the first column and ar the second. The message's two texts
   * have fixed typefaces instead.
   */
  titleLanguage: { readonly en: PlainTextKey; readonly ar: PlainTextKey };
  logoEnglish: ImageSourcePropType;
  logoArabic: ImageSourcePropType;
  onCountryPress: (selection: LocaleRecord) => void;
  onSubmitPress: () => void;
}

const { testProps } = AutomationUtils;

/** One tap chooses country and language together. */
export function CountryLanguagePicker({
  selectedValue,
  message,
  countries,
  titleLanguage,
  logoEnglish,
  logoArabic,
  onCountryPress,
  onSubmitPress,
}: Props) {
  const intro = useLogoIntro();
  // The languages of the two columns, the app's own first. Titles and marks both go by this pair,
  // so they have to change together.
  const [first, second] = I18nService.isRTL ? (['ar', 'en'] as const) : (['en', 'ar'] as const);
  // Country and language must both match. With Arabic chosen in a left-to-right app, the second
  // cell of that country is marked; in a right-to-left app it is the first. A selection that is
  // not among the countries marks nothing, yet the button still works.
  const isChosen = (country: string, language: string) =>
    selectedValue.country === country && selectedValue.language === language;

  // The containers are explicitly not accessible: otherwise a screen reader could take each as one
  // element and the logos, cells and button inside could not be reached.
  return (
    <View style={styles.container} {...testProps('vContainer')} accessible={false}>
      <Animated.View style={[styles.logos, intro.bar]} {...testProps('avContainerLogo')} accessible={false}>
        <Animated.Image
          source={logoArabic}
          resizeMode="contain"
          style={intro.arabic}
          {...testProps('iLogoAr')}
        />
        <Animated.Image
          source={logoEnglish}
          resizeMode="contain"
          style={intro.english}
          {...testProps('iLogo_en')}
        />
      </Animated.View>
      <Animated.View
        style={[styles.content, intro.content]}
        {...testProps('avContentContainer')}
        accessible={false}
      >
        <Text type="regular" style={[styles.message, faceOf('ar')]} {...testProps('tMessageAr')}>
          {message.ar}
        </Text>
        <Text type="regular" style={[styles.message, faceOf('en')]} {...testProps('tMessageEn')}>
          {message.en}
        </Text>
        <View style={styles.titles}>
          <Text type="small" style={[styles.title, faceOf(first)]} {...testProps('tTitleEn')}>
            {I18nService.t(titleLanguage.en)}
          </Text>
          <Text type="small" style={[styles.title, faceOf(second)]} {...testProps('tTitleAr')}>
            {I18nService.t(titleLanguage.ar)}
          </Text>
        </View>
        <ScrollView style={styles.list} role="radiogroup">
          {countries.map(({ country, logo, en, ar }, index) => (
            <CountryRow
              key={country}
              index={index}
              logo={logo}
              textLeft={en}
              textRight={ar}
              country={country}
              borderLeft={isChosen(country, first)}
              borderRight={isChosen(country, second)}
              onPress={onCountryPress}
            />
          ))}
        </ScrollView>
        <Button
          title={I18nService.instance.t('common:continue', { lng: selectedValue.language })}
          titleStyle={selectedValue.language === 'ar' && faceOf('ar')}
          onPress={onSubmitPress}
          testIdButton="btnContinue"
          testIdTitle="ttlContinue"
        />
      </Animated.View>
    </View>
  );
}

/**
 * The list takes the height that is left over, so a long one scrolls and the button stays in view
 * below it.
 */
const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  logos: { alignItems: 'center', paddingVertical: 24 },
  content: { flex: 1, paddingHorizontal: theme.layout.screenPadding, paddingBottom: 24 },
  message: { textAlign: 'center' },
  titles: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 32, marginBottom: 8 },
  title: { color: theme.colors.gray },
  list: { flex: 1, marginBottom: 16 },
});
