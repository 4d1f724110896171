/*
 * Lets the shopper choose country and language and then enters the shop with them. On mount, open
 * reads the stored locale and the countries on offer and sets a first selection. Each tap goes
 * through select, which shows the choice and stores it. submit then checks the connection and
 * calls enterCountry, with a spinner over the page. The ref isOpening is shared by select and
 * submit, so neither starts while a shop is being opened.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { StorageService } from '#/api/StorageService';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { Page } from '#/components/page/Page';
import { ConfigHelper } from '#/config/ConfigHelper';
import { COUNTRY } from '#/config/countryFacts';
import type { LocaleRecord } from '#/config/language';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { LocaleService } from '#/i18n/LocaleService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { findImage, Images } from '#/theme/Images';
import { logger } from '#/utils/logger';
import { askForConnection } from '../askForConnection';
import { enterCountry } from '../enterCountry';
import { CountryLanguagePicker, type CountryOption } from './CountryLanguagePicker';

/**
 * The code in capitals picks the flag and both texts: "ae" looks up flagAE, countryAE and
 * countryAEAlt. The code itself is passed on unchanged, because selections are compared with it. A
 * text that is not found becomes empty.
 */
function toOption({ code }: { readonly code: string }): CountryOption {
  const key = code.toUpperCase();
  return {
    logo: findImage(`flag${key}`),
    country: code,
    en: I18nService.find(`onBoarding:country${key}`) ?? '',
    ar: I18nService.find(`onBoarding:country${key}Alt`) ?? '',
  };
}

/** The first thing a shopper is asked. */
export function CountryLanguageScreen() {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(UserSelector.isUserLoggedIn);
  const [countries, setCountries] = useState<readonly CountryOption[]>([]);
  // Undefined until open has read the locale, and the picker is not drawn before that.
  const [selected, setSelected] = useState<LocaleRecord>();
  const [isEntering, setEntering] = useState(false);
  /** One shop at a time, also for presses that come before the next draw. */
  const isOpening = useRef(false);
  // The locale as it was when the screen opened, not the shopper's choice. It is a ref because
  // open may call submit within the same draw, where a state would still have its old value.
  const start = useRef<Partial<LocaleRecord>>({});

  // Shows the choice before storing it, so the mark does not wait for the storage.
  const select = async (selection: LocaleRecord) => {
    if (isOpening.current) return;
    setSelected({ ...selection });
    await StorageService.setUserCountryLanguage(selection);
  };

  const submit = async () => {
    if (isOpening.current) return;
    isOpening.current = true;
    setEntering(true);
    // On a restart the lock and the spinner stay on, so that nothing can be pressed until the app
    // has gone.
    let isRestarting = false;
    try {
      // Silent here, as askForConnection has already told the shopper. The finally block still
      // runs and frees the screen.
      if (!(await askForConnection(dispatch))) return;
      const outcome = await enterCountry(start.current, isLoggedIn, dispatch);
      isRestarting = outcome === 'restarts';
      if (!outcome) AlertHelper.error({ title: I18nService.t('common:genericError') });
    } catch (error) {
      logger.error('The country could not be entered', error);
      AlertHelper.error({ title: I18nService.t('common:genericError') });
    } finally {
      if (!isRestarting) {
        isOpening.current = false;
        setEntering(false);
      }
    }
  };

  const open = async () => {
    const offered = ConfigHelper.getSupportedCountries();
    const locale = await LocaleService.getLocale();
    start.current = locale;
    // With India as the only country, and already the stored one, there is nothing to ask. The
    // selection has to come before submit, since select does nothing once a shop is opening.
    if (offered.length === 1 && locale.country === COUNTRY.IN) {
      await select({ country: COUNTRY.IN, language: 'en' });
      return submit();
    }
    setCountries(offered.map(toOption));
    // If only Qatar is on offer, it replaces the stored country but the language is kept: a locale
    // with another country and "ar" becomes Qatar with "ar".
    const isQatarOnly = offered.length === 1 && offered[0].code === COUNTRY.QA;
    await select(isQatarOnly ? { ...locale, country: COUNTRY.QA } : locale);
    dispatch(AnalyticsActions.trackScreenName({ ga: 'Onboard > Country', cs: 'Country Switch' }));
  };
  // Holds the open of the first draw, so the effect runs once although each draw makes a new
  // function.
  const opening = useRef(open);
  useEffect(() => {
    opening.current();
  }, []);

  return (
    <Page cover={<SpinnerOverlay visible={isEntering} />}>
      <SafeAreaView
        edges={['bottom']}
        style={styles.fill}
        {...AutomationUtils.testProps('savContainer')}
        accessible={false}
      >
        {selected && (
          <CountryLanguagePicker
            selectedValue={selected}
            countries={countries}
            titleLanguage={{
              en: 'onBoarding:english_language_title',
              ar: 'onBoarding:arabic_language_title',
            }}
            message={{
              en: I18nService.t('onBoarding:tutorial_one_top_desc'),
              ar: I18nService.t('onBoarding:tutorial_one_top_title'),
            }}
            logoEnglish={Images.logo}
            logoArabic={Images.logoAr}
            onCountryPress={select}
            onSubmitPress={submit}
          />
        )}
      </SafeAreaView>
    </Page>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
