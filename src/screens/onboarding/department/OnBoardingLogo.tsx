import { Image, StyleSheet, View } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { COUNTRY } from '#/config/countryFacts';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { useTheme } from '#/theme/useTheme';

function participatingBrands() {
  const isBahrain = ConfigHelper.getCountryCode() === COUNTRY.BH;
  if (I18nService.isRTL)
    return isBahrain ? Images.participatingBrandsReDesignBahrainAR : Images.participatingBrandsReDesignAR;
  return isBahrain ? Images.participatingBrandsReDesignBahrainEn : Images.participatingBrandsReDesignEn;
}

/** The shop's name, with the brands that it sells where the theme names them. */
export function OnBoardingLogo() {
  const { layout } = useTheme();
  const hasBrands = layout.getComponentLayout({ name: 'partnerBrandsIcon' })?.isEnabled === 'true';
  return (
    <View style={styles.container}>
      <Image
        source={I18nService.isRTL ? Images.onBoardingConceptLogoAR : Images.onBoardingConceptLogoEN}
        resizeMode="contain"
        style={styles.logo}
        {...AutomationUtils.testProps('iLogo')}
      />
      {hasBrands && (
        <Image
          source={participatingBrands()}
          resizeMode="contain"
          style={styles.brands}
          {...AutomationUtils.testProps('iBrandsLogo')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', marginVertical: 16 },
  logo: { width: '60%', height: 52 },
  brands: { width: '90%', height: 16, marginTop: 8 },
});
